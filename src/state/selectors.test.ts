import type { RootState } from './getQelStore'
import * as client from './clientApp/selectors'
import { initialState } from './clientApp/reducer'
import * as user from './users/selectors'

const stateOf = (connected: object, clientRecord: object = {}) =>
  ({
    users: { connected },
    clientApp: { ...initialState, ...clientRecord },
  }) as unknown as RootState

const inGroup = (group: object) => ({ _id: 'a1', groups: [{ group }] })

test('a switch of the group wins over the company, and that one over the client', () => {
  const features = { userMetaForm: {}, splitTesting: { landing: 'a' }, context: {} }
  const groupParent = { _id: 'b1', features: { splitTesting: { button: 'b' } } }
  const state = stateOf(inGroup({ groupParent, features: { rewardConfig: {} } }), {
    features,
  })
  expect(user.getFeatures(state)).toEqual({
    ...features,
    splitTesting: { button: 'b' },
    rewardConfig: {},
  })
  expect(user.getSplitTesting(state)).toEqual({ button: 'b' })
  expect(user.getFeatures(stateOf({ _id: 'a1', groups: [] }, { features }))).toBe(features)
})

test('nobody signed in has the defaults', () => {
  const state = stateOf({})
  expect(user.getUserLanguage(state)).toBeNull()
  expect(user.userHasGroup(state)).toBe(false)
  expect(user.getUserParentGroupId(state)).toBeUndefined()
  expect(user.getUserMessagePushStatus(state)).toBe(true)
  expect(user.getUserMeasurementSystem(state)).toBe('metric')
  expect(user.isCurrentUser({})(state)).toBe(true)
})

test('a group without a company stands in for it by its id alone', () => {
  const state = stateOf(inGroup({ _id: 'b2' }))
  expect(user.getUserParentGroupId(state)).toBe('b2')
  expect(user.getUserParentGroup(state)).toBeUndefined()
})

test('what a client left out is the same empty record each time', () => {
  const { getMoreFeatureSelector: _, ...selectors } = client
  const state = stateOf({}, { features: undefined, crm: undefined })
  for (const select of Object.values(selectors)) expect(select(state)).toBe(select(state))
})

test('the entries of the More menu are found by section and name', () => {
  const features = [{ type: 'Languages' }]
  const entries = [{ type: 'Settings', params: { features } }, { type: 'Help' }]
  const state = stateOf(
    {},
    { features: { app: { moreFeatures: [{ title: 'more.myAccount', features: entries }] } } },
  )
  expect(client.getMoreFeatureSelector('more.myAccount', 'Settings')(state)).toBe(features)
  expect(client.getMoreFeatureSelector('more.myAccount', 'Help')(state)).toBeUndefined()
  expect(client.getMoreFeatureSelector('more.title', 'Settings')(state)).toBeUndefined()
})
