import { StyleSheet, View, type TextProps, type ViewProps } from 'react-native'
import { BoldText } from '@/shell/ui'
import { textOn, useTheme } from '@/theme'

export const CartridgeTitle = (props: TextProps) => (
  <BoldText numberOfLines={1} {...props} style={styles.title} />
)

export const CartridgeStatus = (props: ViewProps) => <View {...props} style={styles.status} />

export const CartridgeObjective = ({
  isInfiniteChallenge,
  ...props
}: TextProps & { isInfiniteChallenge?: boolean }) => {
  const { grey80, primaryText, white } = useTheme().colors
  const color = isInfiniteChallenge ? primaryText : textOn(white, grey80)
  return <BoldText color={color} numberOfLines={1} size={12} {...props} style={styles.objective} />
}

export const CartridgeTimeStatus = (props: TextProps & { color?: string }) => (
  <BoldText color={useTheme().colors.disabled} size={12} {...props} />
)

const styles = StyleSheet.create({
  title: { flex: 1 },
  // `maxWidth` instead of a fixed width: a short label leaves more space to the title.
  status: { alignItems: 'flex-end', marginLeft: 8, maxWidth: 100 },
  objective: { flex: 1, paddingRight: 8 },
})
