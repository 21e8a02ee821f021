import { KivoBrandDefs } from 'kivo-components/brand.tsx'
import {
  KivoNavigationProvider,
  KivoServicesProvider,
  type KivoNavigation,
  type KivoServices,
} from 'kivo-components/host-contexts.tsx'
import { useMemo, type ReactNode } from 'react'
import { useNavigate } from 'react-router'
import { Link, usePathname } from './lib/navigation/navigation.tsx'
import { isFullPageHref, toFullPageUrl, toSpaPath } from './lib/navigation/site-paths.ts'
import { subscribeRequester } from './lib/requests/requesters.ts'
import { confirmNavigationIfGuarded } from './stores/navigation-guard-store.ts'
import { useUserStore } from './stores/user-store.ts'

const services: KivoServices = {
  requesters: { subscribeRequester },
  getUserId: () => useUserStore.getState().userid || undefined,
  getTeamInfo: () => useUserStore.getState().teamInfo,
}

interface KivoEnvProviderProps {
  children: ReactNode
}

/** Gives the component kit its links, its navigation and its services. */
export function KivoEnvProvider({ children }: KivoEnvProviderProps) {
  const navigate = useNavigate()
  const navigation = useMemo<KivoNavigation>(
    () => ({
      Link,
      usePathname,
      navigate(href) {
        if (!confirmNavigationIfGuarded()) return
        if (isFullPageHref(href)) window.location.assign(toFullPageUrl(href))
        else void navigate(toSpaPath(href))
      },
    }),
    [navigate],
  )
  return (
    <KivoNavigationProvider value={navigation}>
      <KivoServicesProvider value={services}>
        <KivoBrandDefs />
        {children}
      </KivoServicesProvider>
    </KivoNavigationProvider>
  )
}
