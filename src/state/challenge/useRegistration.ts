import { useCallback, useEffect, useRef, useState } from 'react'
import { useQelStore } from '../storeHooks'
import { followSession } from '../users/session'
import {
  runRegistration,
  type Outcome,
  type RegistrationError,
  type RegistrationInputs,
} from './runRegistration'

export interface RegistrationOptions {
  /** The `_id`, not a slug. Without one `register` does nothing. */
  challengeId: string | undefined
  onSuccess?: () => void
  onFailure?: (error: RegistrationError) => void
}

/**
 * The registration that a screen has started itself: the store's flags may tell of anybody's. Finds out
 * a lost answer, logs the event of a success and resets the lists that it changes.
 */
export const useRegistration = (options: RegistrationOptions) => {
  const { challengeId } = options
  const store = useQelStore()
  const [last, setLast] = useState<{ challengeId: string; outcome: Outcome | 'running' }>()
  const running = useRef<{ challengeId: string }>(undefined)
  const caller = useRef<RegistrationOptions>(undefined)
  useEffect(() => {
    caller.current = options
    return () => {
      caller.current = undefined
    }
  })

  const start = useCallback(
    (run: (id: string) => Promise<Outcome>) => {
      if (!challengeId || running.current?.challengeId === challengeId) return
      const request = { challengeId }
      running.current = request
      setLast({ challengeId, outcome: 'running' })
      run(challengeId).then(outcome => {
        if (running.current !== request) return
        running.current = undefined
        setLast({ challengeId, outcome })
        if (caller.current?.challengeId !== challengeId) return
        if (outcome === 'succeeded') caller.current.onSuccess?.()
        else if (outcome !== 'dropped') caller.current.onFailure?.(outcome.error)
      })
    },
    [challengeId],
  )
  const register = useCallback(
    (inputs: RegistrationInputs = {}) => start(id => runRegistration(store, id, inputs)),
    [start, store],
  )
  const registerAfter = (step: () => Promise<boolean>) =>
    start(async id => {
      const isOfThisSession = followSession()
      const goesOn = (await step()) && isOfThisSession()
      return goesOn ? runRegistration(store, id, {}, { isLate: true }) : 'dropped'
    })

  const outcome = last?.challengeId === challengeId ? last?.outcome : undefined
  return {
    register,
    /**
     * Registers once the step, which never rejects, has answered true: also when the screen has gone
     * by then and another challenge is open. `isRunning` covers both.
     */
    registerAfter,
    isRunning: outcome === 'running',
    hasSucceeded: outcome === 'succeeded',
    error: typeof outcome === 'object' ? outcome.error : null,
  }
}
