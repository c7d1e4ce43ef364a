import { useCallback } from 'react'
import { ScreenNames } from '@/config/routes'
import type { Challenge } from '@/engine/utils/records'
import { useOpenScreen } from '@/shell/navigation'

type Opened = Pick<Challenge, '_id' | 'display'>

/**
 * Returns a function that opens a challenge's page from any tab. With `returnsHome`, the page's
 * back button leads to the home tab.
 */
export const useOpenChallenge = ({ returnsHome = false } = {}) => {
  const open = useOpenScreen()
  return useCallback(
    (challenge: Opened) => {
      const backAction = () => {
        // Leaves the page first: the challenges tab must not keep a page whose back button leads to
        // another tab.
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

/**
 * Returns the route parameters of a challenge's page, which shows `challengePreview` until the
 * challenge is loaded.
 */
export const getPageParams = ({ _id, display }: Opened) => {
  const { badge, cover, indexCover, title } = display ?? {}
  return { id: _id, showTabBar: false, challengePreview: { badge, cover, indexCover, title } }
}
