export const AuthType = {
  Phone: 0,
  Apple: 1,
  Google: 2,
  Email: 3,
} as const
export type AuthType = (typeof AuthType)[keyof typeof AuthType]

/** The kinds of quota. */
export const BalanceType = {
  AsrDurationAsyncCredit: 0,
  AsrDurationRealtimeCredit: 2,
  DocumentExtractionTimes: 10,
  OcrTimes: 20,
  YouTubeTimes: 30,
  SummaryTimes: 40,
  Translation: 50,
  ChatTimes: 60,
  FlashcardTimes: 70,
  TotalTraitTimes: 80,
} as const
export type BalanceType = (typeof BalanceType)[keyof typeof BalanceType]

/** The entry point that opened a pricing dialog or started a subscription. */
export const PriceSource = {
  NewUser: '1',
  PricePage: '2',
  Recording: '3',
  UploadFile: '4',
  Upgrade: '5',
  Privileges: '6',
  Meeting: '7',
  YouTube: '8',
  EveryDayPrice: '9',
  ThreeDayFreeTrial: '10',
  Limited: '13',
  PrivilegeThreeDayTrial: '14',
  Retention: '15',
  AdsOnboarding: '16',
  AdsOnboardingClinical: '17',
  PcClient: '18',
} as const
export type PriceSource = (typeof PriceSource)[keyof typeof PriceSource]

/** The entry point of a credit-pack dialog. */
export const QuotaDialogSource = {
  RealtimeAsrEndDialog: '1',
  RealtimeAsrFloating: '2',
  NoteInsufficient: '3',
  PrivilegeGetMoreTeam: '4',
  PrivilegeGetMorePersonal: '5',
} as const
export type QuotaDialogSource = (typeof QuotaDialogSource)[keyof typeof QuotaDialogSource]

export const PaymentChannel = {
  Stripe: 'STRIPE',
  Airwallex: 'AIRWALLEX',
  Payment: 'PAYMENT',
} as const
export type PaymentChannel = (typeof PaymentChannel)[keyof typeof PaymentChannel]

export const OrderPaymentStatus = {
  Failed: 0,
  Pending: 1,
  Paid: 2,
} as const
export type OrderPaymentStatus = (typeof OrderPaymentStatus)[keyof typeof OrderPaymentStatus]

export const PlanStyleType = {
  WebUiStyle1: 'web_ui_style_1',
  WebUiStyle2: 'web_ui_style_2',
  WebUiStyle3: 'web_ui_style_3',
} as const
export type PlanStyleType = (typeof PlanStyleType)[keyof typeof PlanStyleType]

export const SeatUserStatus = {
  Unregistered: 0,
  Normal: 1,
  accountClosed: 2,
} as const
export type SeatUserStatus = (typeof SeatUserStatus)[keyof typeof SeatUserStatus]

export const PricingAnchor = {
  Team: 1,
} as const
export type PricingAnchor = (typeof PricingAnchor)[keyof typeof PricingAnchor]

export const ConfigurablePageType = {
  firstScreen: '1',
  functionsIntro: '2',
  whyKivo: '3',
  kivoRight: '4',
  comments: '5',
  download: '6',
  faq: '7',
  pricePage: '8',
  compare: '9',
  compareComments: '10',
} as const
export type ConfigurablePageType = (typeof ConfigurablePageType)[keyof typeof ConfigurablePageType]

/** Where the feedback dialog was opened. */
export const FeedbackScene = {
  AsrResult: 'ASR_RESULT',
  WebDashboard: 'WEB_DASHBOARD',
  WebFooter: 'WEB_FOOTER',
  CancelSubscriptionCancel: 'CANCEL_SUBSCRIPTION_CANCEL',
  CancelSubscriptionFeedback: 'CANCEL_SUBSCRIPTION_FEEDBACK',
  ChangeSubscription: 'CHANGE_SUBSCRIPTION',
  TalkToSales: 'TALK_TO_SALES',
} as const
export type FeedbackScene = (typeof FeedbackScene)[keyof typeof FeedbackScene]

export const FeedbackType = {
  FunctionConsultation: '1',
  FunctionSuggestion: '2',
  BugFeedback: '3',
  PackageConsultation: '4',
  Subscription: '5',
} as const
export type FeedbackType = (typeof FeedbackType)[keyof typeof FeedbackType]

/** The field of work that the user chose at the first start. */
export const CareerTypeEnum = {
  MEDICAL: 1,
  BUSINESS_SALES_PM: 2,
  RELIGION: 3,
  STUDY: 4,
  GENERAL: 5,
  FINANCE_ACCOUNTING: 6,
  MANUFACTURING_SUPPLY_CHAIN: 7,
  REAL_ESTATE_CONSTRUCTION: 8,
  EDUCATION_TRAINING: 9,
  PROJECT_MANAGEMENT: 10,
  SALES: 11,
  MEETING_OTHER: 12,
  SENSE_OTHER: 13,
} as const
export type CareerTypeEnum = (typeof CareerTypeEnum)[keyof typeof CareerTypeEnum]

export const OS = {
  Windows: 0,
  Linux: 1,
  MacOS: 2,
  IOS: 3,
  IPad: 4,
  Android: 5,
  Others: 6,
} as const
export type OS = (typeof OS)[keyof typeof OS]

export const Browser = {
  Chrome: 0,
  Safari: 1,
  Edge: 2,
  Firefox: 3,
  Others: 4,
} as const
export type Browser = (typeof Browser)[keyof typeof Browser]
