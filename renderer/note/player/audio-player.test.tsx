import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { I18nProvider } from '../../i18n/i18n-provider.tsx'
import type { AllMessages } from '../../i18n/message-key.ts'
import { AudioPlayer } from './audio-player.tsx'

test('in a sound of unknown length, the slider doesn’t lead to the start', () => {
  const sound = document.createElement('audio')
  vi.stubGlobal('Audio', function Audio() {
    return sound
  })
  render(
    <I18nProvider locale="en" messages={{} as AllMessages}>
      <AudioPlayer src="https://kivo.example/a.webm" />
    </I18nProvider>,
  )
  const slider = screen.getByRole('slider')
  fireEvent.keyDown(slider, { key: 'ArrowRight' })
  fireEvent.keyDown(slider, { key: 'End' })
  expect(sound.currentTime).toBe(5)
  vi.unstubAllGlobals()
})
