import { click } from './event.ts'

/** "Get started" pressed. */
export const AC2026102201 = () => click('AC2026102201', '启动页', 'get started')
