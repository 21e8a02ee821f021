import { RadioGroupItem } from 'kivo-components/radio-group.tsx'
import { useId } from 'react'

interface RadioRowProps {
  value: string
  name: string
  description: string
  disabled?: boolean
}

/** One choice of a `RadioGroup` that needs explaining; the whole row can be pressed. */
export function RadioRow({ value, name, description, disabled }: RadioRowProps) {
  const id = useId()
  return (
    <label
      htmlFor={id}
      className="flex cursor-pointer items-center gap-3 rounded-xl border px-4 py-3 pressable-row select-none has-disabled:cursor-default has-disabled:opacity-50 has-data-[state=checked]:border-brand has-data-[state=checked]:bg-brand-tint"
    >
      <span className="min-w-0 flex-1">
        <span id={`${id}-name`} className="block type-title-14">
          {name}
        </span>
        <span id={`${id}-description`} className="block type-caption-12 text-ink-muted">
          {description}
        </span>
      </span>
      <RadioGroupItem
        id={id}
        value={value}
        size={20}
        disabled={disabled}
        aria-labelledby={`${id}-name`}
        aria-describedby={`${id}-description`}
      />
    </label>
  )
}
