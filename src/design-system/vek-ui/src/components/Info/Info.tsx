import type { ReactNode } from 'react'
import { View, type FlexAlignType } from 'react-native'
import { Text, toPoints, useTheme } from '@/theme'

type Size = number | string

interface InfoProps {
  title: string
  value: string
  titleColor?: string
  titleFontSize?: Size
  valueColor?: string
  valueFontSize?: Size
  alignItems?: FlexAlignType
  /** Unlimited by default. */
  valueNumberOfLines?: number
}

/** A value under its title. */
export const Info = ({
  title,
  value,
  titleColor,
  titleFontSize,
  valueColor,
  valueFontSize,
  alignItems = 'flex-start',
  valueNumberOfLines,
}: InfoProps) => (
  <Item alignItems={alignItems}>
    <Title color={titleColor} fontSize={titleFontSize}>
      {title}
    </Title>
    <Value color={valueColor} fontSize={valueFontSize} numberOfLines={valueNumberOfLines}>
      {value}
    </Value>
  </Item>
)

interface TextPieceProps {
  color?: string
  fontSize?: Size
  numberOfLines?: number
  children?: ReactNode
}

export const Item = ({
  alignItems,
  children,
}: {
  alignItems?: FlexAlignType
  children?: ReactNode
}) => <View style={{ justifyContent: 'center', alignItems }}>{children}</View>

// An empty `color` and a `fontSize` of 0 count as missing.

export const Title = ({ color, fontSize, ...rest }: TextPieceProps) => {
  const { colors, info } = useTheme()
  return (
    <Text
      {...rest}
      style={{
        color: color || colors.black100,
        fontFamily: info.titleFontFamily || 'sans-serif',
        fontSize: toPoints(fontSize || info.titleFontSize || 14)[0],
        fontWeight: info.titleFontWeight || 'normal',
        marginBottom: info.marginBottom || 4,
      }}
    />
  )
}

export const Value = ({ color, fontSize, ...rest }: TextPieceProps) => {
  const { info } = useTheme()
  return (
    <Text
      {...rest}
      style={{
        color: color || info.valueColor || '#ff5630',
        fontFamily: info.valueFontFamily || 'sans-serif',
        fontSize: toPoints(fontSize || info.valueFontSize || 16)[0],
        fontWeight: info.valueFontWeight || 'normal',
      }}
    />
  )
}
