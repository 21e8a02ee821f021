import { cleanup, render, screen, within } from '@testing-library/react'
import { BalanceType, QuotaDialogSource } from 'kivo-shared/account-enums.ts'
import { afterEach, expect, test, vi } from 'vitest'
import { MemoryRouter } from 'react-router'
import { I18nProvider } from '../../i18n/i18n-provider.tsx'
import type { AllMessages } from '../../i18n/message-key.ts'
import { getQuotaList } from '../../lib/calls/billing.ts'
import { QuotaDialog } from './quota-dialog.tsx'
import { useQuotaStore } from './store.ts'

vi.mock('../../lib/calls/billing.ts')
afterEach(cleanup)

const { AsrDurationRealtimeCredit, OcrTimes, YouTubeTimes, ChatTimes } = BalanceType
const pack = (goodsId: number, discountRate: number, ...balanceTypeList: BalanceType[]) => ({
  goodsId,
  goodsName: '',
  title: `Pack ${goodsId}`,
  subTitle: '',
  price: 8,
  discountRate,
  balanceTypeList,
})

test.each([
  ['everything but videos', [], ['2', '20'], '$8'],
  ['what has run out', [OcrTimes], ['20'], '$8$10.00'],
  ['nothing, where nothing is sold', [ChatTimes], [], undefined],
])('shows %s', async (_, insufficient, tabs, price) => {
  vi.mocked(getQuotaList).mockResolvedValue({
    purchaseGoodsList: [pack(1, 0, AsrDurationRealtimeCredit), pack(2, 80, OcrTimes, YouTubeTimes)],
    purchaseGoodsTabs: [YouTubeTimes, AsrDurationRealtimeCredit, OcrTimes].map((balanceType) => ({
      balanceType,
      name: String(balanceType),
    })),
  })
  render(
    <MemoryRouter>
      <I18nProvider locale="en" messages={{} as AllMessages}>
        <QuotaDialog
          open
          onOpenChange={() => {}}
          insufficientBalanceTypes={insufficient}
          source={QuotaDialogSource.NoteInsufficient}
        />
      </I18nProvider>
    </MemoryRouter>,
  )
  await expect.poll(() => useQuotaStore.getState().quotaGoodsTabList.length).toBe(3)
  expect(screen.queryAllByRole('tab').map((tab) => tab.textContent)).toEqual(tabs)
  const card = screen.queryByRole('listitem')
  expect(card && within(card).getByText(/^\$8/).parentElement?.textContent).toBe(price ?? null)
})
