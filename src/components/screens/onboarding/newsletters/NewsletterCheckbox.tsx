import { Pressable, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { constColors, getThemeToken, makeStyles, Text, textOn, toPoints } from '@/theme'

interface NewsletterCheckboxProps {
  label: string
  value: boolean
  onChange?: (value: boolean) => void
  marginTop?: number
  /** The background colour behind the label. */
  ground: string
}

export const NewsletterCheckbox = ({
  ground,
  label,
  marginTop,
  onChange,
  value,
}: NewsletterCheckboxProps) => {
  const styles = useStyles()
  return (
    <Pressable
      aria-checked={value}
      hitSlop={8}
      onPress={() => onChange?.(!value)}
      role="checkbox"
      style={[styles.row, marginTop !== undefined && { marginTop }]}
    >
      <View style={[styles.box, value && styles.ticked]}>
        {value && (
          <Svg height="100%" viewBox="4 3 16 16" width="100%">
            <Path
              d="M6 11.5l4 4l8-8.5"
              fill="none"
              stroke={constColors.constWhite}
              strokeLinecap="round"
              strokeLinejoin="round"
              strokeWidth={2.5}
            />
          </Svg>
        )}
      </View>
      <Text style={[styles.label, { color: textOn(ground, styles.label.color) }]}>{label}</Text>
    </Pressable>
  )
}

const useStyles = makeStyles(theme => {
  const token = (key: string, usual: string) => getThemeToken(theme, `checkbox.${key}`, usual)
  const points = (key: string, usual: number) => toPoints(token(key, String(usual)))[0]
  const side = points('size', 24)
  return {
    row: { alignItems: 'center', flexDirection: 'row', gap: 16, marginTop: points('marginTop', 0) },
    box: {
      backgroundColor: token('backgroundColor', '#fff'),
      borderColor: token('borderColor', '#E0E6E9'),
      borderRadius: 4,
      borderWidth: 2,
      height: side,
      padding: side / 12,
      width: side,
    },
    ticked: { backgroundColor: token('checkedColor', '#7ed321') },
    label: {
      color: token('label.color', '#000'),
      flexShrink: 1,
      fontFamily: token('label.fontFamily', 'System'),
      fontSize: points('label.size', 14),
      lineHeight: 28,
    },
  }
})
