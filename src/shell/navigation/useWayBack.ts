import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { onBackButton } from '@/device/backButton'
import { canRefuse, isByBrowser } from '@/device/pageAddress'
import { useLatest } from '@/utils/hooks'

/**
 * Calls `handle`, while there is one, in place of leaving the screen by Android's back button, the
 * swipe of iOS or the browser's back button. Links still open other screens.
 *
 * The menu of the browser's back button can lead over several screens at once. That still leaves this
 * one, unless `includesJumps` is true.
 */
export const useWayBack = (handle: (() => void) | undefined, includesJumps = false) => {
  const navigation = useNavigation()
  const latest = useLatest(handle)
  const isTaken = Boolean(handle)
  const handledAt = useRef(0)

  // Android's back button may also lead to another tab, which removes no screen.
  useFocusEffect(
    useCallback(
      () => (isTaken ? onBackButton(() => latest.current?.()) : undefined),
      [isTaken, latest],
    ),
  )
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        const { type } = event.data.action
        const isRepeated = type === 'POP' && Date.now() - handledAt.current < SWIPE_END
        // `NestedStack` may turn the browser's way back into POP_TO_TOP.
        const isWayBack =
          ['GO_BACK', 'POP'].includes(type) ||
          (isByBrowser() && (type === 'POP_TO_TOP' || includesJumps))
        const isOurs = isRepeated || (latest.current && isWayBack)
        if (!isOurs || event.defaultPrevented) return
        // Going back over several screens also removes those below the one in front.
        if (!navigation.isFocused() || !canRefuse()) return
        event.preventDefault()
        if (isRepeated) return
        handledAt.current = Date.now()
        latest.current?.()
      }),
    [includesJumps, latest, navigation],
  )
}

/**
 * React Navigation removes the screen as the finger lifts, and once more if a fast swipe has moved
 * it out of the window by then. Within these milliseconds, both count as one way back.
 */
const SWIPE_END = 500
