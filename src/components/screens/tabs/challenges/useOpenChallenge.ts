import { useCallback } from 'react'
import { ScreenNames } from '@/config/routes'
import type { Challenge } from '@/engine/utils/records'
import { useOpenScreen } from '@/shell/navigation'

type Opened = Pick<Challenge, '_id' | 'display'>

/** Opens the page of a challenge, from any tab. With `returnsHome` its back button leads to the home tab. */
export const useOpenChallenge = ({ returnsHome = false } = {}) => {
  const open = useOpenScreen()
  return useCallback(
    (challenge: Opened) => {
      const backAction = () => {
        // The challenges tab must not keep a page whose way back leads elsewhere.
        open(ScreenNames.CHALLENGES_LIST)
        open(ScreenNames.TAB_DASHBOARD)
      }
      open(ScreenNames.CHALLENGE_DETAILS, {
        ...getPageParams(challenge),
        ...(returnsHome && { backAction }),
      })
    },
    [open, returnsHome],
  )
}

/** The preview is what the page shows until its record has come. */
export const getPageParams = ({ _id, display }: Opened) => {
  const { badge, cover, indexCover, title } = display ?? {}
  return { id: _id, showTabBar: false, challengePreview: { badge, cover, indexCover, title } }
}
