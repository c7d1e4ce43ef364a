/** What a display block can hold. */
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
  /** The member's own. */
  language?: string
  /** The client's: it fills the gaps of the member's. */
  defaultLanguage?: string
}

interface Lookup extends Languages {
  display: object | null | undefined
  /** The record that holds the block; its own values count too. */
  rootObject?: object | null
}

/**
 * The value in the member's language, else in the client's, else the plain one. 0 and false are
 * values. A block holds whatever the organiser put there, so the caller names the type.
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

/** A copy of the block with its plain values in the member's language. Fails without a block. */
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
