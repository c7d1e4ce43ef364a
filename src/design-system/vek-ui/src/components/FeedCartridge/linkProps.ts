import type { GestureResponderEvent } from 'react-native'

/** In a browser `href` makes a pressable a real link. Its handler then acts in the link's place. */
export const linkProps = (href?: string, onPress?: () => void) => ({
  ...(href && { href }),
  onPress:
    onPress &&
    ((event?: GestureResponderEvent) => {
      event?.preventDefault()
      onPress()
    }),
})
