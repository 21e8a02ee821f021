import { Fragment } from 'react'
import { twoDigits } from '../../lib/format/durations.ts'

const units = ['mins', 'secs', 'ms']

/** Minutes, seconds and hundredths of a second, each with at least two digits. */
export function countdownUnits(remainingMs: number): string[] {
  const hundredths = Math.floor(remainingMs / 10)
  return [hundredths / 6000, (hundredths / 100) % 60, hundredths % 100].map((unit) =>
    twoDigits(Math.floor(unit)),
  )
}

export function CountdownDisplay({ remainingMs }: { remainingMs: number }) {
  return (
    <div
      role="timer"
      className="flex w-[290px] items-start justify-center gap-2.5 rounded-2xl border bg-surface px-4 py-3 shadow-glow"
    >
      {countdownUnits(remainingMs).map((value, index) => (
        <Fragment key={index}>
          {index > 0 && (
            <span className="flex h-11 flex-col justify-center gap-1.5" aria-hidden="true">
              <span className="size-1 rounded-full bg-navy" />
              <span className="size-1 rounded-full bg-navy" />
            </span>
          )}
          <span className="flex flex-1 flex-col items-center gap-1">
            <span className="flex h-11 w-full items-center justify-center rounded-lg bg-brand-tint type-title-28-700 text-navy tabular-nums">
              {value}
            </span>
            <span className="type-caption-12 text-ink-muted">{units[index]}</span>
          </span>
        </Fragment>
      ))}
    </div>
  )
}
