/** The translation service's `t`: the text of a key, with its {{placeholders}} filled. */
export type Translate = (key: string, values?: Record<string, unknown>) => string

/** One figure of a card: the number stands apart from its words. */
export interface LabelledValue<Value = number | string> {
  label: string
  value: Value
}
