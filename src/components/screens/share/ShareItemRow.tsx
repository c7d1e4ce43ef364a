import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { RegularText } from '@/shell/ui'
import { getThemeToken, useTheme, useThemeContext } from '@/theme'
import { SocialIcons, type SocialIconName } from './SocialIcons'

interface ShareItemRowProps {
  title: string
  onPressShare: () => void
  customIcon?: ReactNode
  iconName?: SocialIconName
  iconParams?: { color?: string }
}

export const ShareItemRow = ({
  customIcon,
  iconName,
  iconParams,
  onPressShare,
  title,
}: ShareItemRowProps) => {
  const theme = useTheme()
  const { isDark } = useThemeContext()
  const token = <Value,>(key: string, usual: Value) =>
    getThemeToken(theme, `share.modal.itemRow.${key}`, usual)
  const side = token('iconSize', 16)
  const box = { height: side, width: side }
  const backgroundColor = token('backgroundColor', '#ffffff')
  const Icon = iconName && SocialIcons[iconName]
  return (
    <Pressable
      onPress={onPressShare}
      role="button"
      style={({ pressed }) => [styles.row, { backgroundColor }, pressed && styles.pressed]}
    >
      {customIcon ? <View style={box}>{customIcon}</View> : null}
      {Icon && (
        <View style={box}>
          <Icon {...iconParams} {...(isDark && { color: theme.colors.black })} />
        </View>
      )}
      <RegularText
        color={isDark ? theme.colors.grey100 : token('titleFontColor', '#404754')}
        size={token('titleFontSize', 14)}
        style={styles.title}
      >
        {title}
      </RegularText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', minHeight: 60, paddingHorizontal: 24 },
  pressed: { opacity: 0.5 },
  title: { flexShrink: 1, marginLeft: 20 },
})
