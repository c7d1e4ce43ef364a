import { useCallback, useEffect, useState } from 'react'

type Read<Value> = () => Promise<Value | undefined>

/**
 * Runs a read that gives nothing when it fails. Each new function is a new question: from then on
 * the answers to earlier ones are void, whenever they come.
 */
export const useRead = <Value>(read: Read<Value>) => {
  const [answer, setAnswer] = useState<{ read: Read<Value>; value?: Value }>()
  const own = answer?.read === read ? answer : undefined
  const isAnswered = Boolean(own)
  useEffect(() => {
    if (isAnswered) return
    let isWanted = true
    read().then(value => isWanted && setAnswer({ read, value }))
    return () => {
      isWanted = false
    }
  }, [isAnswered, read])
  const retry = useCallback(() => setAnswer(held => (held?.value ? held : undefined)), [])
  return { value: own?.value, hasFailed: isAnswered && !own?.value, retry }
}
