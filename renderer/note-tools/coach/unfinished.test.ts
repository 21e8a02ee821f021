import { expect, test } from 'vitest'
import { closeBold } from './unfinished.ts'

test.each([
  ['Live by *', 'Live by'],
  ['Live by **', 'Live by'],
  ['Live by **18', 'Live by **18**'],
  ['Live by **18 ', 'Live by **18**'],
  ['Live by **18*', 'Live by **18**'],
  ['Live by **18**', 'Live by **18**'],
  ['Live by **18**.\n- **Who', 'Live by **18**.\n- **Who**'],
  ['Powers are `2 ** 3` here', 'Powers are `2 ** 3` here'],
  ['```py\nx = 2 ** 3', '```py\nx = 2 ** 3'],
  ['```py\nx = 2 ** 3\n```\n**So', '```py\nx = 2 ** 3\n```\n**So**'],
])('%j reads as %j while it is written', (text, shown) => {
  expect(closeBold(text)).toBe(shown)
})
