/** The translation service's `t`: the text of a key, with its {{placeholders}} filled. */
export type Translate = (key: string, values?: Record<string, unknown>) => string

/** A figure on a card, with its number and its words apart. */
export interface LabelledValue<Value = number | string> {
  label: string
  value: Value
}
