import { Pressable, StyleSheet } from 'react-native'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'
import { Text, useTheme } from '@/theme'

interface FilterItemProps {
  title: string
  onPress: () => void
  /** Only for screen readers: callers style the selected tab themselves. */
  isSelected?: boolean
  titleStyle?: StyleProp<TextStyle>
  buttonStyle?: StyleProp<ViewStyle>
}

/** A tab that shares its row equally with the others. */
export const FilterItem = ({
  title,
  onPress,
  isSelected,
  titleStyle,
  buttonStyle,
}: FilterItemProps) => {
  const { fontBold, fontColor } = useTheme()
  return (
    <Pressable
      role="tab"
      aria-selected={isSelected}
      onPress={onPress}
      style={[styles.tab, buttonStyle]}
    >
      <Text
        numberOfLines={1}
        style={[fontBold, styles.title, { color: fontColor.primary }, titleStyle]}
      >
        {title}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  tab: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: 14, textAlign: 'center' },
})
