import { Suspense, useEffect } from 'react'
import { lateView } from '../../components/late-view.tsx'
import { useAICoachStore } from './store.ts'

const AICoach = lateView(() => import('./ai-coach.tsx'), 'AICoach')

/** The place of the coach beside a note; in a narrow window it lies over the note. */
export function CoachColumn() {
  const isShown = useAICoachStore((state) => state.isShowAICoach)
  useEffect(() => () => useAICoachStore.getState().resetAICoach(), [])

  if (!isShown) return null
  return (
    <div className="absolute inset-0 z-10 bg-surface lg:static lg:w-2/7 lg:min-w-80 lg:shrink-0 lg:border-s">
      <Suspense>
        <AICoach />
      </Suspense>
    </div>
  )
}
