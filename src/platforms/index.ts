import { fennrowTheme } from './fennrow/theme'

/** The records of every edition, each under the edition's key and the kind of record. */
export const EditionTable = {
  fennrowTheme,
}
