import { Tabs, TabsContent, TabsList, TabsTrigger } from 'kivo-components/tabs.tsx'
import type { ReactNode } from 'react'
import { useIntl } from '../../i18n/i18n-provider.tsx'

/** Team plans are only sold by the year. */
export function YearlyTabs({ children }: { children: ReactNode }) {
  const { t } = useIntl()
  return (
    <Tabs value="YEARLY" className="flex flex-col items-center">
      <TabsList>
        <TabsTrigger value="WEEKLY" disabled>
          {t('kivo_fe_repo_weekly')}
        </TabsTrigger>
        <TabsTrigger value="YEARLY">{t('kivo_fe_repo_yearly')}</TabsTrigger>
      </TabsList>
      <TabsContent value="YEARLY" className="mt-8 flex w-full justify-center">
        {children}
      </TabsContent>
    </Tabs>
  )
}
