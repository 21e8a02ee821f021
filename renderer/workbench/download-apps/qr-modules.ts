/** How many bytes each size holds at the lowest level of correction, and how many more correct them. */
const SIZES = [
  { data: 19, correction: 7 },
  { data: 34, correction: 10 },
  { data: 55, correction: 15 },
  { data: 80, correction: 20 },
  { data: 108, correction: 26 },
] as const

/** "Lowest level of correction, first mask", with the bits that protect it. */
const FORMAT = 0x77c4

type Grid = (boolean | undefined)[][]

/**
 * The dark and light modules of a QR code, row by row. Small codes are all that a link needs; they
 * have their bytes in one piece.
 */
export function qrModules(text: string): readonly (readonly boolean[])[] {
  const bytes = new TextEncoder().encode(text)
  const index = SIZES.findIndex(({ data }) => bytes.length + 2 <= data)
  const size = SIZES[index]
  if (!size) throw new Error(`Too long for a small QR code: ${text}`)

  const grid = drawPatterns(21 + 4 * index)
  const data = withPadding(bytes, size.data)
  const bits = [...data, ...correctionOf(data, size.correction)].flatMap((byte) => bitsOf(byte, 8))
  freeModules(grid).forEach(([x, y], position) => {
    const isInverted = (x + y) % 2 === 0
    grid[y]![x] = (bits[position] ?? false) !== isInverted
  })
  return grid as boolean[][]
}

/** From the highest bit down. */
function bitsOf(value: number, count: number): boolean[] {
  return Array.from({ length: count }, (_, index) => ((value >> (count - 1 - index)) & 1) === 1)
}

/** "Bytes follow" is half a byte, and so is the end; how many there are stands between. */
function withPadding(bytes: Uint8Array, length: number): number[] {
  const digits = [bytes.length, ...bytes].map((byte) => byte.toString(16).padStart(2, '0'))
  const pairs = `4${digits.join('')}0`.match(/../g) ?? []
  const data = pairs.map((pair) => parseInt(pair, 16))
  for (let pad = 0xec; data.length < length; pad ^= 0xec ^ 0x11) data.push(pad)
  return data
}

/** The Reed-Solomon remainder of the data. */
function correctionOf(data: readonly number[], length: number): number[] {
  let divisor = [1]
  for (let root = 1, degree = 0; degree < length; degree += 1, root = multiply(root, 2)) {
    const shifted = [...divisor, 0]
    divisor = shifted.map((factor, index) => factor ^ multiply(divisor[index - 1] ?? 0, root))
  }

  const rest = [...data, ...Array<number>(length).fill(0)]
  for (let start = 0; start < data.length; start += 1) {
    const factor = rest[start]!
    divisor.forEach((value, index) => (rest[start + index]! ^= multiply(value, factor)))
  }
  return rest.slice(data.length)
}

/** In the field of 256 elements that QR codes use. */
function multiply(a: number, b: number): number {
  let product = 0
  for (let left = a, right = b; right > 0; right >>= 1) {
    if (right & 1) product ^= left
    left = (left << 1) ^ (left & 0x80 ? 0x11d : 0)
  }
  return product
}

/** What readers find a code by, and its format. */
function drawPatterns(size: number): Grid {
  const grid: Grid = Array.from({ length: size }, () =>
    Array<boolean | undefined>(size).fill(undefined),
  )
  const end = size - 1
  const set = (x: number, y: number, isDark: boolean) => {
    if (x >= 0 && y >= 0 && x <= end && y <= end) grid[y]![x] = isDark
  }
  const drawSquares = (
    centreX: number,
    centreY: number,
    radius: number,
    light: readonly number[],
  ) => {
    for (let y = -radius; y <= radius; y += 1) {
      for (let x = -radius; x <= radius; x += 1) {
        set(centreX + x, centreY + y, !light.includes(Math.max(Math.abs(x), Math.abs(y))))
      }
    }
  }

  for (let along = 8; along < size - 8; along += 1) {
    set(along, 6, along % 2 === 0)
    set(6, along, along % 2 === 0)
  }
  drawSquares(3, 3, 4, [2, 4])
  drawSquares(end - 3, 3, 4, [2, 4])
  drawSquares(3, end - 3, 4, [2, 4])
  if (size > 21) drawSquares(end - 6, end - 6, 2, [1])

  bitsOf(FORMAT, 15).forEach((isDark, index) => {
    // Both copies go around a corner, and the first one around the dotted lines.
    if (index < 7) {
      set(index < 6 ? index : 7, 8, isDark)
      set(8, end - index, isDark)
    } else {
      set(8, index < 9 ? 15 - index : 14 - index, isDark)
      set(end - 14 + index, 8, isDark)
    }
  })
  set(8, end - 7, true)
  return grid
}

/** What the patterns leave free, in the order of the data: in pairs of columns, up and down. */
function freeModules(grid: Grid): [x: number, y: number][] {
  const rows = grid.map((_, y) => y)
  const free: [number, number][] = []
  let isUpwards = true
  for (let right = grid.length - 1; right > 0; right -= 2) {
    // The dotted line has a column for itself.
    if (right === 6) right -= 1
    for (const y of isUpwards ? rows.toReversed() : rows) {
      for (const x of [right, right - 1]) if (grid[y]![x] === undefined) free.push([x, y])
    }
    isUpwards = !isUpwards
  }
  return free
}
