import { useEffect, useState } from 'react'
import { Keyboard, KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native'
import { isAndroid } from '@/config/platform'

/** Ends above the keyboard, which Android too lays over the application. */
export const KeyboardRoom = ({
  enabled = true,
  ...props
}: Omit<KeyboardAvoidingViewProps, 'behavior'>) => {
  const isOpen = useIsKeyboardOpen()
  return (
    <KeyboardAvoidingView
      {...props}
      behavior="padding"
      // By itself the view would keep a part of the room on Android once the keyboard has gone.
      enabled={enabled && (isOpen || !isAndroid)}
    />
  )
}

const useIsKeyboardOpen = () => {
  const [isOpen, setIsOpen] = useState(() => Keyboard.isVisible())
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setIsOpen(true)),
      Keyboard.addListener('keyboardDidHide', () => setIsOpen(false)),
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [])
  return isOpen
}
