import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'

const LEAVING_TIME = 400

/** Puts a navigation off until a modal has left, and drops it if the screen is no longer in front then. */
export const useAfterModal = () => {
  const navigation = useNavigation()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  return (navigate: () => void) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => navigation.isFocused() && navigate(), LEAVING_TIME)
  }
}
