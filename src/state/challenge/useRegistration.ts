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
 * Registers the member, and returns the state of this screen's registration, since the store's
 * flags may belong to another screen's. If the response is lost, looks up whether the registration
 * succeeded.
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
     * Runs `step`, which must never reject, and registers the member if it resolves with true. This
     * also works if the screen has unmounted or another challenge is open by then. `isRunning` is
     * true during both.
     */
    registerAfter,
    isRunning: outcome === 'running',
    hasSucceeded: outcome === 'succeeded',
    error: typeof outcome === 'object' ? outcome.error : null,
  }
}
