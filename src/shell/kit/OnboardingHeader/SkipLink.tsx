import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { useTranslation } from '@/i18n'
import { BoldText } from '@/shell/ui'

interface SkipLinkProps {
  color: string
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** The link that skips a page of the onboarding. */
export const SkipLink = ({ color, onPress, style }: SkipLinkProps) => {
  const t = useTranslation()
  return (
    <Pressable hitSlop={12} onPress={() => onPress?.()} role="button" style={style}>
      <BoldText color={color} size={12} style={styles.text}>
        {t('global.button.skip')}
      </BoldText>
    </Pressable>
  )
}

const styles = StyleSheet.create({ text: { lineHeight: 20, textTransform: 'uppercase' } })
