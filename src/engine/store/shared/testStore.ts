import { idOf } from '../../../../local-services/data/sample'
import { tokenOf } from '../../../../local-services/requests'
import { runLocalServices } from '../../../../local-services/testServer'

export { idOf, tokenOf }

export type Engine = typeof import('..')
export type State = ReturnType<ReturnType<typeof openStore>['getState']>

// Importing this file starts the local services and signs in Ann, whose sample data is complete.
export const services = runLocalServices()
export let engine: Engine

export const clientId = idOf('c', 1)
export const userId = idOf('a', 1)

beforeAll(async () => {
  // Loaded only here, since the engine reads the URL of the local services when it loads.
  engine = require('..')
  await signIn(userId)
})

export const signIn = (id: string) => {
  const { setCredentials } = require('@/utils/credentials') as typeof import('@/utils/credentials')
  return setCredentials({ id, token: tokenOf({ _id: id }) })
}

/** The payload of challenge actions. */
export const sampleChallenge = (number: number) => ({ challengeId: idOf('d', number), clientId })

/** The slices that the application's store lacks, under the keys that their selectors read. */
export const unmountedReducers = () => ({
  blog: engine.blogReducer,
  collections: engine.collectionsReducer,
  coupons: engine.couponsReducer,
  rewards: engine.rewardsReducer,
  segments: engine.segmentsReducer,
})

/** A store that records the types of its actions. */
export const openStore = () => {
  const { createQelStore } = require('../createQelStore') as typeof import('../createQelStore')
  const types: string[] = []
  const store = createQelStore({
    log: (state: null = null, { type }: { type: string }) => {
      types.push(type)
      return state
    },
  })
  /** Resolves with the value of a selector as soon as it is truthy. */
  const eventually = <Value>(select: (state: ReturnType<typeof store.getState>) => Value) =>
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

type Given<Value> = Exclude<Value, null | undefined | false | '' | 0>
