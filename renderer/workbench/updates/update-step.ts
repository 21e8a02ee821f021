import type { UpdateState } from '../../../bridge/api.ts'

/** What can be done about updates, or what is being done. */
export type UpdateStep = 'check' | 'checking' | 'upgrade' | 'downloading' | 'restart' | 'installing'

const steps: Record<UpdateState['status'], UpdateStep> = {
  idle: 'check',
  checking: 'checking',
  available: 'upgrade',
  downloading: 'downloading',
  ready: 'restart',
  installing: 'installing',
  error: 'check',
}

/** For the badge, which only tells of a release that is on its way; null without one. */
export function resolveBadgeStep({
  status,
}: UpdateState): Exclude<UpdateStep, 'check' | 'checking'> | null {
  const step = steps[status]
  return step === 'check' || step === 'checking' ? null : step
}

/** For "About Kivo", where the user can also look for a release. */
export function resolveAboutStep({ status }: UpdateState, manualChecking: boolean): UpdateStep {
  const step = steps[status]
  return step === 'check' && manualChecking ? 'checking' : step
}

/** For a release that has to go on: what failed is tried again. */
export function resolveReleaseStep({ status, error }: UpdateState): UpdateStep {
  if (status !== 'error') return steps[status]
  return error?.stage === 'download' ? 'upgrade' : 'restart'
}

/** In whole percent, never more than there is. */
export function formatProgressPercent({ progress }: UpdateState): string | null {
  return progress ? `${Math.floor(progress.percent)}%` : null
}
