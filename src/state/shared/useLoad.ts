import { useCallback, useEffect, useMemo, useState } from 'react'
import { useLatest } from '@/utils/hooks'

/**
 * Runs a load when it becomes due, and again when its subject changes. `load` tells whether it has
 * worked. An outcome counts only for the attempt that asked for it.
 */
export const useLoad = (isDue: boolean, subject: unknown, load: () => Promise<boolean>) => {
  const [retries, setRetries] = useState(0)
  const attempt = useMemo(() => ({ isDue, retries, subject }), [isDue, retries, subject])
  const [outcome, setOutcome] = useState<{ attempt: object; hasWorked: boolean }>()
  const latest = useLatest(load)
  useEffect(() => {
    if (!attempt.isDue) return
    let counts = true
    void latest.current().then(hasWorked => counts && setOutcome({ attempt, hasWorked }))
    return () => {
      counts = false
    }
  }, [attempt, latest])

  const hasEnded = outcome?.attempt === attempt
  return {
    isAwaited: isDue && !hasEnded,
    hasFailed: hasEnded && !outcome.hasWorked,
    retry: useCallback(() => setRetries(count => count + 1), []),
  }
}
