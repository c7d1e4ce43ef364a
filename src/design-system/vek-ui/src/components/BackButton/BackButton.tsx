import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { memo } from 'react'
import { useTranslation } from '@/i18n'
import { LeftArrow } from '@/icons'

interface BackButtonProps {
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

/** A round, half-transparent back button for use on a picture. */
export const BackButton = memo(({ onPress, style }: BackButtonProps) => {
  const t = useTranslation()
  return (
    <Pressable
      role="button"
      accessibilityLabel={t('global.button.back')}
      hitSlop={7}
      onPress={onPress}
      style={({ pressed }) => [styles.container, style, pressed && { opacity: 0.8 }]}
    >
      <LeftArrow />
    </Pressable>
  )
})
BackButton.displayName = 'BackButton'

const styles = StyleSheet.create({
  container: {
    width: 30,
    height: 30,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#2e9989b3',
  },
})
