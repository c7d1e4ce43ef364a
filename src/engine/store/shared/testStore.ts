import { idOf } from '../../../../local-services/data/sample'
import { tokenOf } from '../../../../local-services/requests'
import { startLocalServices } from '../../../../local-services/testServer'

export { idOf, tokenOf }

export const clientId = idOf('c', 1)

type Given<Value> = Exclude<Value, null | undefined | false | '' | 0>

/** The real services on a port of their own, and as many stores on them as a test wants. */
export const startServices = async () => {
  const services = await startLocalServices()
  process.env.LOCAL_SERVICES_URL = services.url
  // Only now may anything be loaded that reads the address.
  const engine = require('..') as typeof import('..')
  const { createQelStore } = require('../createQelStore') as typeof import('../createQelStore')
  const { setCredentials } = require('@/utils/credentials') as typeof import('@/utils/credentials')

  const signIn = (userId: string) => setCredentials({ id: userId, token: tokenOf({ _id: userId }) })

  /** A store that notes the types of its actions. */
  const openStore = () => {
    const types: string[] = []
    const store = createQelStore({
      log: (state: null = null, { type }: { type: string }) => {
        types.push(type)
        return state
      },
    })
    type State = ReturnType<typeof store.getState>

    /** What a selector gives, as soon as it gives something. */
    const eventually = <Value>(select: (state: State) => Value) =>
      new Promise<Given<Value>>((resolve, reject) => {
        const check = () => {
          const value = select(store.getState())
          if (!value) return
          clearTimeout(timer)
          unsubscribe()
          resolve(value as Given<Value>)
        }
        const timer = setTimeout(() => {
          unsubscribe()
          reject(new Error(`Nothing came after:\n${types.join('\n')}`))
        }, 4000)
        const unsubscribe = store.subscribe(check)
        check()
      })

    return { ...store, types, eventually }
  }

  return { ...services, engine, signIn, openStore }
}

export type TestServices = Awaited<ReturnType<typeof startServices>>
export type Engine = TestServices['engine']
export type State = ReturnType<ReturnType<TestServices['openStore']>['getState']>
