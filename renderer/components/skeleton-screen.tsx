import { Skeleton } from 'kivo-components/skeleton.tsx'
import { cn } from 'kivo-design/cn.ts'

interface SkeletonScreenProps {
  count: number
  itemClassName?: string
  className?: string
}

/** Blocks in the place of a list's rows. */
export function SkeletonScreen({ count, itemClassName, className }: SkeletonScreenProps) {
  return (
    <div className={cn('flex flex-col gap-5', className)}>
      {Array.from({ length: count }, (_, index) => (
        <Skeleton key={index} className={cn('h-25 w-full rounded-2xl', itemClassName)} />
      ))}
    </div>
  )
}
