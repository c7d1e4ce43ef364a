import type { GestureResponderEvent } from 'react-native'

/** In a browser, `href` turns a `Pressable` into a link. Its `onPress` then replaces the navigation. */
export const linkProps = (href?: string, onPress?: () => void) => ({
  ...(href && { href }),
  onPress:
    onPress &&
    ((event?: GestureResponderEvent) => {
      event?.preventDefault()
      onPress()
    }),
})
