import type { ReactElement } from 'react'
import type { StyleProp, TextProps, TextStyle } from 'react-native'
import { Text } from '@/theme'

interface Span {
  /** In place of what the catalogue holds there. */
  text?: string
  /** The same for a drawing of a fixed size. */
  drawing?: ReactElement
  style?: StyleProp<TextStyle>
  onPress?: () => void
}

interface RichTextProps extends TextProps {
  /** A text of the catalogue with numbered marks: "Read our <0>terms</0>." */
  text: string
  /** The look of each marked part, by its number. */
  spans: Partial<Record<number, Span>>
}

/** A translated text in which parts look different or can be pressed. */
export const RichText = ({ spans, text, ...props }: RichTextProps) => (
  <Text {...props}>
    {text.split(/(<\d+>.*?<\/\d+>)/s).map((part, position) => {
      const [, number, marked] = /^<(\d+)>(.*)<\/\1>$/s.exec(part) ?? []
      if (marked === undefined) return part
      const { drawing, onPress, style, text: own = marked } = spans[Number(number)] ?? {}
      return (
        <Text key={position} onPress={onPress} role={onPress && 'link'} style={style}>
          {drawing ?? own}
        </Text>
      )
    })}
  </Text>
)
