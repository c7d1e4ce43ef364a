import {
  AnimalPrint,
  AppleFruit,
  Car,
  Flag,
  LightBulb,
  Smiley,
  SoccerBall,
} from '@/design-system/vek-icons'
import { loadEmojiTable } from './loadEmojiTable'

export interface Emoji {
  /** Code points in hexadecimal, joined by "-". */
  unified: string
  short_names: string[]
  category: string
  sort_order: number
  obsoleted_by?: string
}

/** The categories in the order of their tabs. `name` is the category's key in `emojiTable.json`. */
export const Categories = {
  emotion: { symbol: '😀', name: 'Smileys & Emotion', component: Smiley },
  nature: { symbol: '🦄', name: 'Animals & Nature', component: AnimalPrint },
  food: { symbol: '🍔', name: 'Food & Drink', component: AppleFruit },
  activities: { symbol: '⚾️', name: 'Activities', component: SoccerBall },
  places: { symbol: '✈️', name: 'Travel & Places', component: Car },
  objects: { symbol: '💡', name: 'Objects', component: LightBulb },
  flags: { symbol: '🏳️‍🌈', name: 'Flags', component: Flag },
}

export type Category = (typeof Categories)[keyof typeof Categories]

let loaded: Emoji[] | undefined

/** Loads all emojis, sorted by `sort_order`. */
export const loadEmojis = async () =>
  (loaded ??= Object.entries(await loadEmojiTable())
    .flatMap(([category, rows]) =>
      rows.map(([unified, names, sort_order, obsoleted_by]) => ({
        unified,
        short_names: names.split(' '),
        category,
        sort_order,
        obsoleted_by,
      })),
    )
    .sort((one, other) => one.sort_order - other.sort_order))

/**
 * Returns the emojis of a category or, with a search text, all that match it. A search also finds
 * emojis that no tab shows.
 */
export const selectEmojis = (emojis: Emoji[], { name }: Category, search: string) =>
  search
    ? emojis.filter(({ short_names }) =>
        short_names.some(each => each.includes(search.toLowerCase())),
      )
    : emojis.filter(({ category, obsoleted_by }) => category === name && !obsoleted_by)

export const getEmojiText = ({ unified }: Emoji) =>
  String.fromCodePoint(...unified.split('-').map(point => parseInt(point, 16)))
