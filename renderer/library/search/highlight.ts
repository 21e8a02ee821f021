export interface HighlightPart {
  text: string
  isMatch: boolean
}

/**
 * The service's markup as texts alone, some of them marked by `em`. Whatever else it holds, such as
 * what a stranger once said in a meeting, is never more than its characters.
 */
export function parseHighlight(html: string): readonly HighlightPart[] {
  // A document of its own: nothing in it runs or loads.
  const { body } = new DOMParser().parseFromString(html, 'text/html')
  return partsOf(body, false)
}

export const stripSearchHighlight = (html: string) =>
  parseHighlight(html)
    .map(({ text }) => text)
    .join('')

function partsOf(node: Node, isMatch: boolean): HighlightPart[] {
  if (node instanceof Text) return [{ text: node.data, isMatch }]
  return Array.from(node.childNodes).flatMap((child) =>
    partsOf(child, isMatch || child.nodeName === 'EM'),
  )
}
