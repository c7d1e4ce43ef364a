import { getEnvironment, getPlatform } from '@/config/build'
import { editionKeys, getEditionRecord, toEditionKey } from '@/platforms'

/** Returns the records of the edition that the build names. Throws if there is none. */
export const getEdition = () => {
  const platform = getPlatform()
  const key = toEditionKey(platform ?? '')
  const theme = getEditionRecord(key, 'Theme')
  const contexts = getEditionRecord(key, 'Contexts')
  const assets = getEditionRecord(key, 'Assets')
  const navigator = getEditionRecord(key, 'Navigator')
  if (theme && contexts && assets && navigator) return { theme, contexts, assets, navigator }
  const problem =
    `PLATFORM is "${platform}", which names no edition. ` +
    `Known editions: ${editionKeys.join(', ')}.`
  // The page's URL may name an unknown edition. The page shows the error, since few people would
  // open the console.
  if (__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) {
    globalThis.document?.body.replaceChildren(problem)
  }
  throw new Error(problem)
}

export const checkEnvironment = () => {
  const environment: string | undefined = getEnvironment()
  if (environment !== 'stage' && environment !== 'production') {
    throw new Error(`ENVIRONMENT is "${environment}": it must be "stage" or "production".`)
  }
}
