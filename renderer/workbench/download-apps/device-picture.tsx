const pictures = {
  computer:
    'M10 9h28a3 3 0 0 1 3 3v18a3 3 0 0 1-3 3H10a3 3 0 0 1-3-3V12a3 3 0 0 1 3-3ZM24 33v7M16 40h16',
  // A phone before a tablet.
  apple:
    'M22 41H12a3 3 0 0 1-3-3V10a3 3 0 0 1 3-3h20a3 3 0 0 1 3 3v3M28 18h9a3 3 0 0 1 3 3v17a3 3 0 0 1-3 3h-9a3 3 0 0 1-3-3V21a3 3 0 0 1 3-3ZM31 36h3',
  // A robot's head.
  android: 'M7 34a17 17 0 0 1 34 0ZM14 13l4 6M34 13l-4 6M17 27v1M31 27v1',
  globe: 'M24 7a17 17 0 1 1 0 34a17 17 0 1 1 0-34ZM7 24h34M24 7c-9 9-9 25 0 34M24 7c9 9 9 25 0 34',
} as const
export type Device = keyof typeof pictures

export function DevicePicture({ device }: { device: Device }) {
  return (
    <svg
      aria-hidden="true"
      className="size-12"
      viewBox="0 0 48 48"
      fill="none"
      stroke="currentColor"
      strokeWidth="3"
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <path d={pictures[device]} />
    </svg>
  )
}
