import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { expect, test } from 'vitest'
import { KivoIntlProvider, type KivoIntl } from './host-contexts.tsx'
import { LanguageSelect } from './language-select.tsx'

const intl = { t: (key: string) => key, tHTML: (key: string) => key, locale: 'en' } as KivoIntl
const languages = [
  { lc: 'en', l: 'English' },
  { lc: 'de', l: 'German' },
]

test('shows the selected language again on closing, also when it changed from outside', async () => {
  const user = userEvent.setup()
  const view = (value: string, offered = languages) => (
    <KivoIntlProvider value={intl}>
      <LanguageSelect languages={offered} value={value} />
    </KivoIntlProvider>
  )
  const { rerender } = render(view('en'))
  const field = screen.getByRole<HTMLInputElement>('combobox')
  await user.click(field)
  await user.click(screen.getByRole('option', { name: /German/ }))

  rerender(view('de'))
  await user.click(field)
  await user.clear(field)
  await user.type(field, 'Eng')
  rerender(view('en', [{ lc: 'en', l: 'English (UK)' }]))
  await user.keyboard('{Escape}')
  await expect.poll(() => field.value).toBe('English (UK)')
})
