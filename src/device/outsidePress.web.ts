import type { View } from 'react-native'

export const watchOutsidePress = (getView: () => View | null, onPress: () => void) => {
  const listener = ({ target }: PointerEvent) => {
    if (!(getView() as unknown as Node | null)?.contains(target as Node)) onPress()
  }
  document.addEventListener('pointerdown', listener)
  return () => document.removeEventListener('pointerdown', listener)
}
