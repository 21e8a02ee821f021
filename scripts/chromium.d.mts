export function findChromium(): string | null
export function chromiumProgram(): string
