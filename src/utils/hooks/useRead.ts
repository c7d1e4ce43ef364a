import { useCallback, useEffect, useState } from 'react'

type Read<Value> = () => Promise<Value | undefined>

/**
 * Calls `read`, which resolves to `undefined` when it fails. A new `read` function is called again,
 * and the results of earlier ones are dropped, whenever they arrive.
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
