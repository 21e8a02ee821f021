import { cn } from './cn.ts'

interface LoadingProps {
  className?: string
}

/** The turning arc of buttons and small controls, in the colour of the text around it. */
export function Loading({ className }: LoadingProps) {
  return (
    <svg
      aria-hidden="true"
      className={cn('size-[42px] animate-loading', className)}
      fill="none"
      viewBox="0 0 42 42"
    >
      <circle
        cx="21"
        cy="21"
        r="18.5"
        stroke="currentColor"
        strokeDasharray="87 116.24"
        strokeLinecap="round"
        strokeWidth="4.2"
      />
    </svg>
  )
}
