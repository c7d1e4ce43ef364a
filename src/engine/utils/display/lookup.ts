/** The keys that a record's `display` block can contain. */
export const DISPLAY_ATTRIBUTES = [
  'badge',
  'color',
  'content',
  'cover',
  'description',
  'excerpt',
  'finishers',
  'goal',
  'hashtag',
  'highlight',
  'highlightBackgroundImage',
  'highlightCta',
  'indexCover',
  'moneyMultiplier',
  'objective',
  'participants',
  'rewardConditions',
  'rewardCover',
  'rewardName',
  'slug',
  'title',
  'type',
] as const

/** The languages in which a member reads. */
export interface Languages {
  /** The member's language. */
  language?: string
  /** The client's language, for values that are missing in the member's. */
  defaultLanguage?: string
}

interface Lookup extends Languages {
  display: object | null | undefined
  /** The record that contains `display`. Its own values count too. */
  rootObject?: object | null
}

/**
 * The value in the member's language, otherwise in the client's, otherwise the untranslated one. 0
 * and false count as values. Organisers can enter any type, so the caller names it.
 */
export function getOneDisplayValue<Value = string>({
  key,
  display,
  language,
  defaultLanguage,
  rootObject,
}: Lookup & { key: string }): Value | '' {
  if (!display) return ''
  const records = [display, rootObject] as Block[]
  const languageBlocks = [language, defaultLanguage].flatMap(code =>
    code ? records.map(record => record?.[code] as Block) : [],
  )
  const value = [...languageBlocks, ...records].map(block => block?.[key]).find(isPresent)
  return (value ?? '') as Value | ''
}

export const getDisplayValues = ({ keys, ...lookup }: Lookup & { keys: readonly string[] }) =>
  keys.map(key => getOneDisplayValue({ ...lookup, key }))

/** A copy of `display` with each value in the member's language. Throws without a `display`. */
export const getDisplayObjectValues = <Held extends object>({
  display,
  ...languages
}: Languages & { display: Held | undefined }): Held =>
  Object.fromEntries(
    Object.keys(display as Held).map(key => [
      key,
      getOneDisplayValue({ ...languages, key, display, rootObject: display }),
    ]),
  ) as Held

type Block = Record<string, unknown> | null | undefined

const isPresent = (value: unknown) => value !== undefined && value !== null && value !== ''
