import { initAnalytics } from 'kivo-shared/analytics/marketing.ts'
import { env } from '../env.ts'

/** Hands this environment's switches and ids to the marketing trackers. */
export const initKivoAnalytics = () => initAnalytics(env)
