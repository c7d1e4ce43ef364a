import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'

const LEAVING_TIME = 400

/**
 * Returns a function that delays a navigation until a modal has slid out, and drops it if the
 * screen is no longer focused by then.
 */
export const useAfterModal = () => {
  const navigation = useNavigation()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  return (navigate: () => void) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => navigation.isFocused() && navigate(), LEAVING_TIME)
  }
}
