import { getEnvironment, getPlatform } from '@/config/build'
import { editionKeys, getEditionRecord, toEditionKey } from '@/platforms'

/** The records of the edition that the build names. Without them the application cannot start. */
export const getEdition = () => {
  const platform = getPlatform()
  const key = toEditionKey(platform ?? '')
  const theme = getEditionRecord(key, 'Theme')
  const contexts = getEditionRecord(key, 'Contexts')
  const assets = getEditionRecord(key, 'Assets')
  const navigator = getEditionRecord(key, 'Navigator')
  if (theme && contexts && assets && navigator) return { theme, contexts, assets, navigator }
  throw new Error(
    `PLATFORM is "${platform}", which names no edition that can start. ` +
      `Known editions: ${editionKeys.filter(isComplete).join(', ')}.`,
  )
}

const isComplete = (key: string) => getEditionRecord(key, 'Navigator') !== undefined

export const checkEnvironment = () => {
  const environment: string | undefined = getEnvironment()
  if (environment !== 'stage' && environment !== 'production') {
    throw new Error(`ENVIRONMENT is "${environment}": it must be "stage" or "production".`)
  }
}
