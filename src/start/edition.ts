import { getEnvironment, getPlatform } from '@/config/build'
import { EditionTable } from '@/platforms'
import type { EditionTheme } from '@/theme'

const records: Record<string, unknown> = EditionTable
const kind = /Theme$/

/** The records of the edition that the build names. Without one the application cannot start. */
export const getEdition = () => {
  const platform = getPlatform()
  const key = platform?.replace(/-([a-z])/g, (_, letter: string) => letter.toUpperCase())
  const theme = records[`${key}Theme`]
  if (!theme) {
    const known = Object.keys(records).filter(name => kind.test(name))
    throw new Error(
      `PLATFORM is "${platform}", which names no edition. ` +
        `Known editions: ${known.map(name => name.replace(kind, '')).join(', ')}.`,
    )
  }
  return { theme: theme as EditionTheme }
}

export const checkEnvironment = () => {
  const environment: string | undefined = getEnvironment()
  if (environment !== 'stage' && environment !== 'production') {
    throw new Error(`ENVIRONMENT is "${environment}": it must be "stage" or "production".`)
  }
}
