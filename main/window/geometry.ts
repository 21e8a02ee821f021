import type { Rectangle } from 'electron'

export interface Size {
  width: number
  height: number
}

/** How much of a window has to be seen for it to come back where it was. */
const MIN_VISIBLE_PX = 100

/** The overlap in each direction; negative when the two lie apart. */
function intersectionSize(bounds: Rectangle, workArea: Rectangle) {
  const overlap = (start: number, size: number, areaStart: number, areaSize: number) =>
    Math.min(start + size, areaStart + areaSize) - Math.max(start, areaStart)
  return {
    visibleX: overlap(bounds.x, bounds.width, workArea.x, workArea.width),
    visibleY: overlap(bounds.y, bounds.height, workArea.y, workArea.height),
  }
}

/** The work area that shows most of the window, if it shows enough of it. */
export function findVisibleWorkArea(bounds: Rectangle, workAreas: Rectangle[]): Rectangle | null {
  let host: Rectangle | null = null
  let largest = 0
  for (const workArea of workAreas) {
    const { visibleX, visibleY } = intersectionSize(bounds, workArea)
    const area = Math.max(0, visibleX) * Math.max(0, visibleY)
    if (area > largest) [host, largest] = [workArea, area]
  }
  if (!host) return null
  const { visibleX, visibleY } = intersectionSize(bounds, host)
  const isSeen =
    visibleX >= Math.min(MIN_VISIBLE_PX, bounds.width) &&
    visibleY >= Math.min(MIN_VISIBLE_PX, bounds.height)
  return isSeen ? host : null
}

/** Saved bounds made to fit: on their display where they were, else in the primary one's middle. */
export function clampWorkbenchBounds(
  bounds: Rectangle,
  hostWorkArea: Rectangle | null,
  primaryWorkArea: Rectangle,
  minSize: Size,
): Rectangle {
  const target = hostWorkArea ?? primaryWorkArea
  const size = {
    width: Math.min(Math.max(Math.round(bounds.width), minSize.width), target.width),
    height: Math.min(Math.max(Math.round(bounds.height), minSize.height), target.height),
  }
  if (!hostWorkArea) return centerIn(primaryWorkArea, size)
  // With its title bar above the display, as after one above it has gone, nobody could move it.
  return { x: Math.round(bounds.x), y: Math.max(Math.round(bounds.y), hostWorkArea.y), ...size }
}

export function centerIn(area: Rectangle, { width, height }: Size): Rectangle {
  return {
    x: Math.round(area.x + (area.width - width) / 2),
    y: Math.round(area.y + (area.height - height) / 2),
    width,
    height,
  }
}
