import { useCallback, useEffect, useMemo, useState } from 'react'
import { useLatest } from '@/utils/hooks'

/**
 * Runs `load` when `isDue` becomes true, and again when `subject` changes. `load` returns whether
 * it worked. The results of outdated attempts are ignored.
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
