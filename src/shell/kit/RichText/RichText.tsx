import type { ReactElement } from 'react'
import type { StyleProp, TextProps, TextStyle } from 'react-native'
import { Text } from '@/theme'

interface Span {
  /** Replaces the marked text. */
  text?: string
  /** Replaces the marked text with an element of a fixed size, such as an icon. */
  drawing?: ReactElement
  style?: StyleProp<TextStyle>
  onPress?: () => void
}

interface RichTextProps extends TextProps {
  /** A translated text with numbered tags: "Read our <0>terms</0>." `<0/>` is an empty tag. */
  text: string
  /** The style, content and `onPress` of each tag, by its number. */
  spans: Partial<Record<number, Span>>
}

/** A translated text in which single parts have their own style or can be pressed. */
export const RichText = ({ spans, text, ...props }: RichTextProps) => (
  <Text {...props}>
    {text.split(/(<\d+>.*?<\/\d+>|<\d+\s*\/>)/s).map((part, position) => {
      const [, number, marked = ''] = /^<(\d+)(?:>(.*)<\/\1|\s*\/)>$/s.exec(part) ?? []
      if (number === undefined) return part
      const { drawing, onPress, style, text: own = marked } = spans[Number(number)] ?? {}
      return (
        <Text key={position} onPress={onPress} role={onPress && 'link'} style={style}>
          {drawing ?? own}
        </Text>
      )
    })}
  </Text>
)
