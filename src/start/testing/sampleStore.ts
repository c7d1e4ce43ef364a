import Constants from 'expo-constants'
import { env } from '@/config/build'
import { storage } from '@/device/storage'
import { getAppLanguage, getUserLanguage } from '@/i18n'
import { getQelStore, login, setClient, setStore, type QelStore, type RootState } from '@/state'
import { removeCredentials } from '@/utils/credentials'
import { idOf } from '../../../local-services/data/sample'
import { tokenOf } from '../../../local-services/requests'
import { runLocalServices } from '../../../local-services/testServer'

export { idOf }

/** Tests that import this have the local services, with fresh sample data before each of them. */
export const services = runLocalServices()

// The build values were read when the test's imports loaded, before the services had a port.
beforeAll(() => {
  const { host } = new URL(services.url)
  const tables: Record<string, string>[] = [
    Constants.expoConfig?.extra?.build.values,
    ...Object.values(env),
  ]
  for (const table of tables) {
    for (const [key, value] of Object.entries(table)) {
      table[key] = value.replaceAll('localhost:4400', host)
    }
  }
})

// Responses arrive at any time, so React must not expect each update within an `act`.
beforeEach(() => void Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false }))

beforeEach(async () => {
  await services.post('/dev/reset')
  await removeCredentials()
  await storage.removeItem('appLanguage')
})

/** Returns a new store with the client, its texts, and that member of the sample club signed in. */
export const startStore = async (member?: number): Promise<QelStore> => {
  const store = getQelStore()
  await store.dispatch(setStore())
  await store.dispatch(setClient())
  await until(store, state => state.language.isI18nLoaded)
  if (member) {
    const id = idOf('a', member)
    await store.dispatch(login({ id, token: tokenOf({ _id: id }) }))
    await until(store, state => [null, getAppLanguage(state)].includes(getUserLanguage(state)))
  }
  return store
}

const until = (store: QelStore, holds: (state: RootState) => boolean) =>
  new Promise<void>(resolve => {
    const check = () => holds(store.getState()) && resolve()
    store.subscribe(check)
    check()
  })
