import { useState } from 'react'
import { challengeSelectors } from '@/engine/store'
import type { RootState } from '../getQelStore'
import { useQelStore } from '../storeHooks'
import { getOwnChallenge } from './openChallenge'
import { useOwnChallenge } from './useOwnChallenge'

/**
 * `useOwnChallenge` for a screen without a challenge in its route. It uses the one that is open
 * when the screen mounts.
 */
export const useOpenedChallenge = () => {
  const store = useQelStore()
  const [id] = useState(() => getOpenChallengeId(store.getState()))
  const own = useOwnChallenge(id)
  const [wasLost, setWasLost] = useState(false)
  if (!own.challenge && !wasLost) setWasLost(true)
  return {
    ...own,
    /** Undefined if a link or a reload has opened the screen without a challenge. */
    id,
    /** Whether the store has dropped the data of this challenge since the screen mounted. */
    wasLost,
  }
}

export const getOpenChallengeId = (state: RootState) =>
  getOwnChallenge(state, challengeSelectors.getChallengeDetailsDataSelector(state)?._id)?._id
