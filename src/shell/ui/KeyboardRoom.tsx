import { useEffect, useState } from 'react'
import { Keyboard, KeyboardAvoidingView, type KeyboardAvoidingViewProps } from 'react-native'
import { isAndroid } from '@/config/platform'

/** A view that ends above the keyboard, which covers the application on Android too. */
export const KeyboardRoom = ({
  enabled = true,
  ...props
}: Omit<KeyboardAvoidingViewProps, 'behavior'>) => {
  const isOpen = useIsKeyboardOpen()
  return (
    <KeyboardAvoidingView
      {...props}
      behavior="padding"
      // Otherwise `KeyboardAvoidingView` keeps some padding on Android after the keyboard has
      // closed.
      enabled={enabled && (isOpen || !isAndroid)}
    />
  )
}

/** Always false in a browser, which does not report its keyboard. */
export const useIsKeyboardOpen = () => {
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
