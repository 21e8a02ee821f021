import type {
  AddSeatsReply,
  AddSeatsRequest,
  ApproveUrlReply,
  BalanceDetail,
  OrderStatusReply,
  OrderStatusRequest,
  PlanList,
  PurchaseQuotaRequest,
  QuotaListReply,
  SubscribeRequest,
  SubscribeTeamRequest,
  TeamPlanConfig,
  UserSubscribeInfo,
} from 'kivo-shared/api/billing.ts'
import { businessRequester, subscribeRequester } from '../requests/requesters.ts'

// Plan and balance are asked for again and again, so they stay silent while there is no network.

export const getBalanceDetail = () =>
  businessRequester.get<BalanceDetail>('/api/balance/detail', { disableNetworkErrorToast: true })

export const userSubscribeStatus = () =>
  subscribeRequester.get<UserSubscribeInfo>('/api/subscribe/status', {
    disableNetworkErrorToast: true,
  })

export const cancelSubscribe = () => businessRequester.post<void>('/api/subscribe/cancel')

export const getPersonalPlan = () => subscribeRequester.get<PlanList>('/api/plan/list/v2')

export const getTeamPlan = () => subscribeRequester.get<TeamPlanConfig>('/api/plan/teamConfig')

export const subscribe = (request: SubscribeRequest) =>
  subscribeRequester.post<ApproveUrlReply>('/api/subscribe', request)

export const subscribeTeam = (request: SubscribeTeamRequest) =>
  subscribeRequester.post<ApproveUrlReply>('/api/team/subscribe', request)

export const addTeamSeats = (request: AddSeatsRequest) =>
  subscribeRequester.post<AddSeatsReply>('/api/team/addSeats', request)

export const getOrderStatus = ({ orderId }: OrderStatusRequest) =>
  subscribeRequester.get<OrderStatusReply>('/api/team/addSeats/status', {
    params: { orderId },
    disableNetworkErrorToast: true,
  })

export const getQuotaList = () => subscribeRequester.get<QuotaListReply>('/api/purchase/goods/list')

export const purchaseQuota = (request: PurchaseQuotaRequest) =>
  subscribeRequester.post<ApproveUrlReply>('/api/purchase/preorder', request)
