import type { ReactNode } from 'react'
import { Pressable, View, type TextStyle, type ViewStyle } from 'react-native'
import { capitalize } from '@/engine/utils/chars'
import { Text, toPoints, useTheme } from '@/theme'

/** A number, or a text that may end in "px". */
type Size = number | string

interface PillProps {
  bgColor?: string
  borderColor?: string
  borderRadius?: Size
  /** Blurs what lies behind the pill, in browsers. */
  blurValue?: number
}

interface PillTextProps {
  color?: string
  fontFamily?: string
  fontSize?: Size
  fontWeight?: TextStyle['fontWeight']
  /** One value, or one for each side: "8px 16px". */
  padding?: Size
  lineHeight?: Size
  letterSpacing?: Size
  textTransform?: TextStyle['textTransform']
}

interface TagProps extends PillProps, PillTextProps {
  text: string
  onPress?: () => void
  /** Set for one of several choices: whether it is the chosen one. */
  isChosen?: boolean
}

/** A label in the shape of a pill. */
export const Tag = ({
  text,
  bgColor,
  borderColor,
  borderRadius,
  blurValue,
  textTransform = 'capitalize',
  onPress,
  isChosen,
  ...textProps
}: TagProps) => {
  const pill = (
    <Item {...{ bgColor, borderColor, borderRadius, blurValue }}>
      <ItemText {...textProps} textTransform={textTransform}>
        {textTransform === 'capitalize' ? capitalize(text) : text}
      </ItemText>
    </Item>
  )
  const isChoice = isChosen !== undefined
  if (!onPress && !isChoice) return pill
  return (
    <Pressable aria-checked={isChosen} onPress={onPress} role={isChoice ? 'radio' : 'button'}>
      {pill}
    </Pressable>
  )
}

export const Item = ({
  bgColor,
  borderColor,
  borderRadius,
  blurValue,
  children,
}: PillProps & { children?: ReactNode }) => {
  const { tag } = useTheme()
  return (
    <View
      style={[
        {
          backgroundColor: bgColor || tag.backgroundColor || '#ffffff',
          borderRadius: pointsOf(borderRadius) || 50,
        },
        borderColor ? { borderWidth: 2, borderStyle: 'solid', borderColor } : null,
        blurValue ? ({ backdropFilter: `blur(${blurValue}px)` } as ViewStyle) : null,
      ]}
    >
      {children}
    </View>
  )
}

export const ItemText = ({
  color,
  fontFamily,
  fontSize,
  fontWeight,
  padding,
  lineHeight,
  letterSpacing,
  textTransform,
  children,
}: PillTextProps & { children?: ReactNode }) => {
  const { fonts, tag } = useTheme()
  const [paddingTop, paddingRight, paddingBottom, paddingLeft] = toPoints(padding ?? '8px 16px')
  return (
    <Text
      style={{
        color: color || tag.color || '#ffffff',
        fontFamily: fontFamily || fonts.primary.light,
        fontSize: pointsOf(fontSize) || pointsOf(tag.fontSize) || 14,
        fontWeight: fontWeight || tag.fontWeight || '300',
        paddingTop,
        paddingRight,
        paddingBottom,
        paddingLeft,
        textAlign: 'center',
        textTransform: textTransform === 'uppercase' ? 'uppercase' : 'none',
        ...(lineHeight !== undefined && { lineHeight: pointsOf(lineHeight) }),
        ...(letterSpacing !== undefined && { letterSpacing: pointsOf(letterSpacing) }),
      }}
    >
      {children}
    </Text>
  )
}

const pointsOf = (size?: Size) => toPoints(size)[0]
