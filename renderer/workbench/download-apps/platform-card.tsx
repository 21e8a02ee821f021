import { TextAnchor } from 'kivo-components/text-anchor.tsx'
import { Iconfonts } from 'kivo-design/iconfonts.ts'
import { Tiq } from 'kivo-design/tiq.tsx'
import { AC2025022706 } from 'kivo-shared/analytics/workbench-events.ts'
import { useIntl } from '../../i18n/i18n-provider.tsx'
import { env } from '../../lib/env.ts'
import {
  ANDROID_DOWNLOAD_LINK,
  APPLE_DOWNLOAD_LINK,
  DOWNLOAD_KIVO_ANDROID_APP_LINK,
  DOWNLOAD_KIVO_QR_LINK,
} from '../../lib/navigation/links.ts'
import { Card, CARD_ACTION_CLASS, CircleActionFace } from './card.tsx'
import type { Device } from './device-picture.tsx'
import { QrCode } from './qr-code.tsx'

export function IosCard() {
  const { t } = useIntl()
  return (
    <PhoneCard
      device="apple"
      name={t('kivo_fe_repo_ios')}
      deviceName="iPhone/iPad/Watch"
      link={DOWNLOAD_KIVO_QR_LINK}
      storeLink={APPLE_DOWNLOAD_LINK}
      report={() => AC2025022706('苹果')}
    />
  )
}

export function AndroidCard() {
  const { t } = useIntl()
  return (
    <PhoneCard
      device="android"
      name={t('kivo_fe_repo_android')}
      deviceName={t('kivo_fe_repo_android')}
      link={DOWNLOAD_KIVO_ANDROID_APP_LINK}
      storeLink={ANDROID_DOWNLOAD_LINK}
      report={() => AC2025022706('安卓')}
    />
  )
}

export function WebCard() {
  const { t } = useIntl()
  return (
    <Card
      device="globe"
      name="Web"
      deviceName="Link"
      action={<CardLink name="Web" href={env.loginPageUrl} onClick={() => AC2025022706('Web')} />}
      hoverFace={
        <CircleActionFace glyph={Iconfonts.ArrowRight} text={t('kivo_fe_repo_get_started')} />
      }
    />
  )
}

interface PhoneCardProps {
  device: Device
  name: string
  deviceName: string
  /** Opened on a phone, this link leads to the phone's own store. */
  link: string
  storeLink: string
  report: () => void
}

function PhoneCard({ device, name, deviceName, link, storeLink, report }: PhoneCardProps) {
  const { t } = useIntl()
  return (
    <Card
      device={device}
      name={name}
      deviceName={deviceName}
      action={<CardLink name={name} href={link} onClick={report} />}
      hoverFace={
        <>
          <QrCode link={link} size={130} />
          <span className="flex items-center gap-1.5 type-caption-14">
            <Tiq size={16}>{Iconfonts.Scan}</Tiq>
            <span>
              {t(
                'kivo_fe_repo_scan',
                <TextAnchor
                  href={storeLink}
                  target="_blank"
                  rel="noopener noreferrer"
                  className="pointer-events-auto"
                  onClick={report}
                >
                  {t('kivo_fe_repo_download_kivo')}
                </TextAnchor>,
              )}
            </span>
          </span>
        </>
      }
    />
  )
}

interface CardLinkProps {
  name: string
  href: string
  onClick: () => void
}

function CardLink({ name, href, onClick }: CardLinkProps) {
  return (
    <a
      href={href}
      target="_blank"
      rel="nofollow noopener noreferrer"
      className={CARD_ACTION_CLASS}
      onClick={onClick}
    >
      <span className="sr-only">{name}</span>
    </a>
  )
}
