import { useCallback } from 'react'
import { ScreenNames } from '@/config/routes'
import type { Challenge } from '@/engine/utils/records'
import { useOpenScreen } from '@/shell/navigation'

interface Options {
  /** What the page's back button does in place of going back. */
  backAction?: () => void
}

/** Opens the page of a challenge, from any tab, with what it shows until its record has come. */
export const useOpenChallenge = () => {
  const open = useOpenScreen()
  return useCallback(
    ({ _id, display }: Pick<Challenge, '_id' | 'display'>, options?: Options) => {
      const { badge, cover, indexCover, title } = display ?? {}
      open(ScreenNames.CHALLENGE_DETAILS, {
        id: _id,
        showTabBar: false,
        challengePreview: { badge, cover, indexCover, title },
        ...options,
      })
    },
    [open],
  )
}
