import { render } from '@testing-library/react'
import { expect, test } from 'vitest'
import { ServiceMarkup } from './service-markup.tsx'

test.each([
  ['<b>$1.92</b> / week', '<b>$1.92</b> / week'],
  ['<b onclick="x()" style="position:fixed">Now</b><br>1 &lt; 2', '<b>Now</b><br>1 &lt; 2'],
  ['<a href="javascript:x()">Buy</a><img src=x onerror=x()><script>x()</script>', 'Buy'],
  ['<form><button>Pay</button></form><style>b { color: red }</style>', 'Pay'],
])('%s is drawn as %s', (markup, drawn) => {
  const { container } = render(<ServiceMarkup>{markup}</ServiceMarkup>)
  expect(container.innerHTML).toBe(drawn)
})
