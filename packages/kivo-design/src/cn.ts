import { clsx, type ClassValue } from 'clsx'
import { extendTailwindMerge } from 'tailwind-merge'

// What the merger can't know of the tokens; without it, it takes `text-anchor` for a colour.
const merge = extendTailwindMerge<'type' | 'anchor'>({
  extend: {
    theme: { shadow: ['float', 'glow'] },
    classGroups: {
      type: [{ type: [(value: string) => /^(caption|body|title|display)-\d/.test(value)] }],
      anchor: ['text-anchor'],
      'bg-image': ['bg-first-screen', 'bg-unlimited'],
    },
    conflictingClassGroups: { type: ['font-size', 'leading', 'font-weight'] },
  },
})

/** Joins class names; of two that set the same property, the later wins. */
export function cn(...classes: ClassValue[]) {
  return merge(clsx(classes))
}
