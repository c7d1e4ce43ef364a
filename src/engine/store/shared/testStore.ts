import { idOf } from '../../../../local-services/data/sample'
import { tokenOf } from '../../../../local-services/requests'
import { runLocalServices } from '../../../../local-services/testServer'

export { idOf, tokenOf }

export type Engine = typeof import('..')
export type State = ReturnType<ReturnType<typeof openStore>['getState']>

// Tests that import this have the local services, and Ann, who has everything, is signed in.
export const services = runLocalServices()
export let engine: Engine

export const clientId = idOf('c', 1)
export const userId = idOf('a', 1)

beforeAll(async () => {
  // Only now may anything be loaded that reads the address.
  engine = require('..')
  await signIn(userId)
})

export const signIn = (id: string) => {
  const { setCredentials } = require('@/utils/credentials') as typeof import('@/utils/credentials')
  return setCredentials({ id, token: tokenOf({ _id: id }) })
}

/** What the actions of a challenge take. */
export const sampleChallenge = (number: number) => ({ challengeId: idOf('d', number), clientId })

/** The slices that the application's store does not hold, under the keys that their selectors read. */
export const unmountedReducers = () => ({
  blog: engine.blogReducer,
  collections: engine.collectionsReducer,
  coupons: engine.couponsReducer,
  rewards: engine.rewardsReducer,
  segments: engine.segmentsReducer,
})

/** A store that notes the types of its actions. */
export const openStore = () => {
  const { createQelStore } = require('../createQelStore') as typeof import('../createQelStore')
  const types: string[] = []
  const store = createQelStore({
    log: (state: null = null, { type }: { type: string }) => {
      types.push(type)
      return state
    },
  })
  /** What a selector gives, as soon as it gives something. */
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
