import type { ComponentType } from 'react'
import type { TextProps } from 'react-native'
import { Text } from '@/theme'
import { withI18n, type WithI18n } from './injectors'

interface TranslateProps extends TextProps, Pick<WithI18n, 't'> {
  tKey: string
  tParams?: Record<string, unknown>
  /** The component to render instead of a `Text`. */
  as?: ComponentType<TextProps>
}

const Translated = ({ as: Element = Text, t, tKey, tParams, ...rest }: TranslateProps) => {
  // In a browser, these become the attributes "data-t-key" and "data-t-params".
  const dataSet = { tKey, ...(tParams && { tParams: JSON.stringify(tParams) }) }
  return (
    <Element {...{ dataSet }} {...rest}>
      {rest.children ?? t(tKey, tParams)}
    </Element>
  )
}

/** Renders the translation of a key. */
export const Translate = withI18n(Translated)
