import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { useTranslation } from '@/i18n'
import { LeftArrow } from '@/icons'
import { useIsKept } from '@/shell/navigation'
import { useRegisteredTheme } from '@/theme'
import { getJoinTextColor } from './joinStyles'

interface BackButtonProps {
  onPress: () => unknown
  /** The page's background, when it is not the theme's secondary colour. */
  ground?: string
  /** Shown in place of the arrow. */
  children?: ReactNode
}

export const BackButton = ({ children, ground, onPress }: BackButtonProps) => {
  const t = useTranslation()
  const isKept = useIsKept()
  const color = getJoinTextColor(useRegisteredTheme(), ground)
  return (
    <Pressable
      aria-label={t('global.button.back')}
      disabled={isKept}
      onPress={() => void onPress()}
      role="button"
      style={[styles.button, isKept && styles.disabled]}
    >
      {children ?? <LeftArrow color={color} scale={2} />}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    alignSelf: 'flex-start',
    height: 62,
    justifyContent: 'center',
    width: 62,
  },
  disabled: { opacity: 0.5 },
})
