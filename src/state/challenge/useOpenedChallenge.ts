import { useState } from 'react'
import { challengeSelectors } from '@/engine/store'
import type { RootState } from '../getQelStore'
import { useQelStore } from '../storeHooks'
import { getOwnChallenge } from './openChallenge'
import { useOwnChallenge } from './useOwnChallenge'

/** `useOwnChallenge` for a screen whose route names none: it keeps to the one that was open when it came. */
export const useOpenedChallenge = () => {
  const store = useQelStore()
  const [id] = useState(() => getOpenChallengeId(store.getState()))
  const own = useOwnChallenge(id)
  const [wasLost, setWasLost] = useState(false)
  if (!own.challenge && !wasLost) setWasLost(true)
  return {
    ...own,
    /** Absent when a link or a reload has opened the screen without a challenge. */
    id,
    /** The store has forgotten meanwhile what had been loaded for this challenge. */
    wasLost,
  }
}

export const getOpenChallengeId = (state: RootState) =>
  getOwnChallenge(state, challengeSelectors.getChallengeDetailsDataSelector(state)?._id)?._id
