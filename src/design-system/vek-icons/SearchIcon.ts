import { drawing } from './drawing'

/** A magnifying glass. */
export const SearchIcon = drawing(
  'SearchIcon',
  'M10 1a9 9 0 1 0 5.2 16.3l5.7 5.7l2.1-2.1l-5.7-5.7a9 9 0 0 0-7.3-14.2zM10 4a6 6 0 1 1 0 12a6 6 0 0 1 0-12z',
)
