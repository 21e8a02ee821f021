import type { Calls } from './calls.ts'

export function addPlanCalls(calls: Calls) {
  calls.get('/api/subscribe/status', null, ({ account }) => account.subscription, { open: true })
  calls.get('/api/balance/detail', null, ({ account }) => account.balance)
  calls.get('/api/team/info', null, ({ account }) => account.team)
}
