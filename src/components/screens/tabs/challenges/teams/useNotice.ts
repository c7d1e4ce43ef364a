import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { showSnackBar, useQelDispatch } from '@/state'

/** Returns a function that shows a snack bar, unless the member has left the screen. */
export const useNotice = (duration = 3000) => {
  const dispatch = useQelDispatch()
  const navigation = useNavigation()
  return useCallback(
    (type: 'success' | 'error', title: string) => {
      if (navigation.isFocused())
        dispatch(showSnackBar({ duration, title, type, withTabBar: true }))
    },
    [dispatch, duration, navigation],
  )
}
