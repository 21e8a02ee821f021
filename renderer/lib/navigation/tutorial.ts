import { env } from '../env.ts'

const TUTORIAL_BASE_URL = (env.tutorialBaseUrl || `${env.mainSiteUrl}/tutorial`).replace(/\/+$/, '')

/** The page of a chapter, or the start page. */
export function getTutorialLink(slug?: string): string {
  return slug ? `${TUTORIAL_BASE_URL}/#/${slug}` : `${TUTORIAL_BASE_URL}/`
}

export function openTutorial(slug?: string): void {
  window.open(getTutorialLink(slug), '_blank', 'noopener,noreferrer')
}
