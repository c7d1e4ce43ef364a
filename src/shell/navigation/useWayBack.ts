import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { onBackButton } from '@/device/backButton'
import { isByBrowser } from '@/device/pageAddress'
import { useLatest } from '@/utils/hooks'

/**
 * Calls `handle`, while there is one, in place of leaving the screen by Android's back button, the
 * swipe of iOS or the browser's back button. Links still open other screens.
 */
export const useWayBack = (handle: (() => void) | undefined) => {
  const navigation = useNavigation()
  const latest = useLatest(handle)
  const isTaken = Boolean(handle)

  // Android's back button may also lead to another tab, which removes no screen.
  useFocusEffect(
    useCallback(
      () => (isTaken ? onBackButton(() => latest.current?.()) : undefined),
      [isTaken, latest],
    ),
  )
  useEffect(() => {
    if (!isTaken) return
    return navigation.addListener('beforeRemove', event => {
      const isWayBack = ['GO_BACK', 'POP'].includes(event.data.action.type) || isByBrowser()
      if (!isWayBack || event.defaultPrevented) return
      event.preventDefault()
      latest.current?.()
    })
  }, [isTaken, latest, navigation])
}
