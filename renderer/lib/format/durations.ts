import type { AppIntl } from '../../i18n/i18n-provider.tsx'

/** A recording's length: "03:07", or "1:03:07" from one hour on. */
export function formatNoteDuration(seconds: number): string {
  const { hours, rest } = clock(seconds)
  return hours > 0 ? `${hours}:${rest}` : rest
}

/** A moment within a recording: "03:07", or "01:03:07" from one hour on. */
export function formatMsToHHMmSs(milliseconds: number): string {
  const { hours, rest } = clock(milliseconds / 1000)
  return hours > 0 ? `${twoDigits(hours)}:${rest}` : rest
}

/** The length of a recording that is being made: "03:07", "60:00" for an hour. */
export function formatMsToMmSs(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / 1000)
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}

function clock(duration: number) {
  const seconds = Math.floor(duration)
  const minutes = Math.floor(seconds / 60)
  return {
    hours: Math.floor(minutes / 60),
    rest: `${twoDigits(minutes % 60)}:${twoDigits(seconds % 60)}`,
  }
}

export const twoDigits = (value: number) => String(value).padStart(2, '0')

const units = [
  {
    size: 3600,
    one: 'kivo_dashboard_0_1_0_unit_hour',
    many: 'kivo_dashboard_0_1_0_unit_hours',
  },
  {
    size: 60,
    one: 'kivo_dashboard_0_1_0_unit_min',
    many: 'kivo_dashboard_0_1_0_unit_mins',
  },
  {
    size: 1,
    one: 'kivo_dashboard_0_1_0_unit_sec',
    many: 'kivo_dashboard_0_1_0_unit_secs',
  },
] as const

/** A length in words, in the largest unit that it fills: "2 hours", "1 min". */
export function formatDurationToLargestUnit(seconds: number, t: AppIntl['t']): string {
  const unit = units.find(({ size }) => seconds >= size) ?? units[2]
  const count = Math.round(seconds / unit.size)
  return `${count} ${t(count === 1 ? unit.one : unit.many)}`
}
