import { applyMiddleware, combineReducers, legacy_createStore, type Action } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { all } from 'redux-saga/effects'
import { getType } from './shared/requestState'
import {
  clientId,
  engine,
  idOf,
  openStore,
  services,
  unmountedReducers,
  userId,
} from './shared/testStore'

const member = { userId: 'u', clientId: 'c' }
const ofUser = { id: 'u', clientId: 'c' }
const record = { _id: 'r' }
const page = { data: [record], meta: { skip: 0 } }
const settings = { language: 'fr' }
const form = { data: 'form', clientId: 'c' }

/**
 * Action creator and its argument; API operation, its expected argument and its response; selector
 * and its expected value.
 */
type Row = [string, unknown, string, unknown, unknown, string, unknown]

// prettier-ignore
const rows: Record<string, Row[]> = {
  userInfo: [
    ['loadUserInfo', member, 'getUser', { ...ofUser, withGroup: false }, record, 'loadUserInfoSelector', record],
    ['editUserInfo', { ...member, profile: record }, 'editUserProfile', { ...ofUser, profile: record }, {}, 'editedUserInfoIdSelector', 'u'],
    ['editUserClient', { ...member, settings }, 'editUserClient', { ...ofUser, settings }, {}, 'editUserClientSuccessSelector', true],
    ['deleteUserInfoGroup', { ...member, groupId: 'g' }, 'deleteUserGroup', { ...member, groupId: 'g' }, {}, 'deletedUserInfoGroupIdSelector', 'g'],
    ['deleteUserInfoClient', member, 'deleteUserClient', member, {}, 'deletedUserInfoClientIdSelector', 'c'],
    ['deleteUser', member, 'deleteUser', 'u', {}, 'deletedUserIdSelector', 'u'],
  ],
  userApps: [
    ['loadUserApps', 'u', 'getUserApps', { userId: 'u' }, page, 'loadUserAppsDataSelector', [record]],
    ['pullUserApps', { userId: 'u', appName: 'a', startAt: 's' }, 'pullAppsByUserId', { userId: 'u', appName: 'a', startAt: 's' }, {}, 'pullUserAppsSuccessSelector', true],
    ['deleteUserApp', { userId: 'u', appName: 'a' }, 'deleteUserApp', { userId: 'u', appName: 'a' }, {}, 'deletedUserAppNameSelector', 'a'],
  ],
  userActivities: [
    ['loadUserActivities', member, 'getActivities', { ...member, skip: 0, limit: 20 }, page, 'loadUserActivitiesDataSelector', [record]],
    ['replayUserActivity', { activityId: 'a' }, 'replayActivity', { activityId: 'a' }, {}, 'replayedUserActivityIdSelector', 'a'],
    ['createUserActivity', { ...member, activity: record }, 'createActivity', { ...member, activity: record }, record, 'createdUserActivitySelector', true],
    ['editUserActivity', { ...member, activity: record }, 'editActivity', { userId: 'u', activity: record }, {}, 'editedUserActivityIdSelector', 'r'],
    ['deleteUserActivity', { ...member, activityId: 'a' }, 'deleteActivity', { userId: 'u', activityId: 'a' }, {}, 'deletedUserActivityIdSelector', 'a'],
  ],
  userClients: [
    ['loadUserClients', member, 'getUserClients', ofUser, page, 'userClientsSelector', [record]],
    ['loadOneUserClient', member, 'getOneUserClient', ofUser, record, 'getCurrentUserClientSelector', record],
    ['updateUserClientSettings', { ...member, settings }, 'editUserSettings', { ...ofUser, settings }, {}, 'getCurrentUserClientSettingsSelector', settings],
  ],
  userFeed: [
    ['loadUserFeed', { ...member, next: 'n', apiVersion: 6 }, 'getFeedByUserId', { ...member, next: 'n', apiVersion: 6 }, { data: page }, 'userFeedDataSelector', [record]],
  ],
  userCore: [
    ['uploadProfilePicture', { ...member, formData: 'f' }, 'uploadProfilePicture', { ...member, formData: 'f' }, {}, 'profilePictureHasBeenUploadedSelector', true],
  ],
  userRewards: [
    ['deleteUserRedeemReward', { userId: 'u', rewardId: 'r' }, 'deleteUserRedeemFromReward', { userId: 'u', rewardId: 'r' }, {}, 'deletedUserIdRedeemRewardSelector', 'u'],
  ],
  coupons: [
    ['loadCoupon', { couponId: 'k', clientId: 'c' }, 'getCoupon', { couponId: 'k', clientId: 'c' }, record, 'couponDataSelector', record],
    ['loadCoupons', { clientId: 'c', sort: 's', isAvailable: false }, 'getCoupons', { clientId: 'c', sort: 's', isAvailable: false }, page, 'couponsMetadataSelector', page.meta],
    ['loadUsersCoupon', { couponId: 'k', next: 'n' }, 'getCouponUsers', { couponId: 'k', next: 'n' }, page, 'usersCouponDataSelector', [record]],
    ['createCoupon', { code: 'X' }, 'createCoupon', { payload: { code: 'X' } }, record, 'couponDataSelector', record],
    ['updateCoupon', { _id: 'k', code: 'X' }, 'updateCoupon', { couponId: 'k', payload: { code: 'X' } }, record, 'couponDataSelector', record],
  ],
  segments: [
    ['loadSegments', { clientId: 'c', skip: 20 }, 'getSegments', { clientId: 'c', skip: 20 }, page, 'segmentsDataSelector', [record]],
    ['createSegment', { clientId: 'c' }, 'createSegment', { payload: { clientId: 'c' } }, {}, 'segmentHasBeenCreatedSelector', true],
    ['deleteSegment', { segmentId: 's', clientId: 'c' }, 'deleteSegment', { segmentId: 's', clientId: 'c' }, {}, 'segmentHasBeenDeletedSelector', true],
  ],
  rewards: [
    ['loadRewards', {}, 'getRewardsByQuery', { query: '', index: 'rewards', searchOptions: { hitsPerPage: 20, page: 0, filters: 'available AND NOT challenge AND NOT charity', facetFilters: [] } }, { hits: [record], page: 0, nbPages: 3 }, 'loadRewardsHasMoreDataSelector', true],
    ['loadReward', { rewardId: 'r' }, 'getReward', { rewardId: 'r', noCache: false }, record, 'loadRewardDataFormatedSelector', record],
    ['loadRewardRedeemedUsers', { rewardId: 'r' }, 'getRewardRedeemedUsers', { rewardId: 'r', skip: 0, limit: 20 }, page, 'loadRewardRedeemedUsersDataSelector', [record]],
    ['createReward', form, 'createReward', form, record, 'createdRewardIdSelector', 'r'],
    ['deleteReward', { rewardId: 'r', clientId: 'c' }, 'deleteReward', { rewardId: 'r', clientId: 'c' }, {}, 'hasBeenDeletedSelector', true],
    ['editReward', { ...form, rewardId: 'e' }, 'editReward', { ...form, rewardId: 'e' }, record, 'editedRewardIdSelector', 'e'],
    ['extractReward', 'r', 'extractReward', { rewardId: 'r' }, 'a;b', 'extractRewardDataSelector', 'a;b'],
  ],
  collections: [
    ['loadCollections', { groupFilter: false }, 'getCollections', { skip: 0, limit: 20, onlineFilter: true, groupFilter: false }, page, 'loadCollectionsDataSelector', [record]],
    ['loadCollection', 'k', 'getCollection', { collectionId: 'k' }, record, 'loadCollectionDataSelector', record],
    ['createCollection', { data: record }, 'createCollection', { data: record }, {}, 'createdCollectionSuccessSelector', true],
    ['deleteCollection', 'k', 'deleteCollection', { collectionId: 'k' }, {}, 'deleteCollectionSuccessSelector', true],
    ['editCollection', { data: record, collectionId: 'k' }, 'editCollection', { data: record, collectionId: 'k' }, {}, 'editedCollectionSuccessSelector', true],
  ],
  blog: [
    ['loadPosts', { id: 7 }, 'getPosts', { id: 7, perPage: 10 }, { id: 7 }, 'loadPostsDataSelector', [{ id: 7 }]],
  ],
}

const cases = Object.entries(rows).flatMap(([slice, list]) =>
  list.map(row => [slice, ...row] as const),
)

type Named<Result> = Record<string, (argument?: unknown) => Result>
const partOf = <Part>(name: string) => (engine as Record<string, unknown>)[name] as Part
const settle = () => new Promise(resolve => setTimeout(resolve))

/** A store with all twelve slices that runs the sagas of one, on a service the test controls. */
const openSlice = (slice: string) => {
  const calls: {
    name: string
    given: unknown
    answer: (body: unknown) => void
    refuse: (reason: unknown) => void
  }[] = []
  const call = (name: string) => (given: unknown) => {
    const request = new Promise((answer, refuse) => calls.push({ name, given, answer, refuse }))
    // As with real request handles, ignoring a failure causes no unhandled rejection.
    request.catch(() => {})
    return ['getReward', 'getRewardsByQuery'].includes(name)
      ? request
      : Promise.resolve({ request })
  }
  const service = Object.fromEntries(rows[slice]!.map(([, , name]) => [name, call(name)]))
  const effects = createSagaMiddleware()
  const reducer = combineReducers({ ...unmountedReducers(), user: engine.userReducer })
  const store = legacy_createStore(reducer, applyMiddleware(effects))
  effects.run(function* () {
    yield all(partOf<(given: object) => unknown[]>(`${slice}Sagas`)(service))
  })
  const selectors = partOf<Named<unknown>>(`${slice}Selectors`)
  const read = (name: string) => selectors[name]!(store.getState())
  return {
    ...store,
    calls,
    read,
    send: (name: string, argument?: unknown) =>
      store.dispatch(partOf<Named<Action>>(`${slice}Actions`)[name]!(argument)),
    /** The truthy values of all selectors in the slice whose names match `ending`. */
    readAll: (ending: RegExp) =>
      Object.keys(selectors)
        .filter(name => ending.test(name))
        .map(read)
        .filter(Boolean),
  }
}

describe.each(cases)(
  '%s: %s',
  (slice, creator, argument, operation, given, answer, selector, stored) => {
    test('calls its service, and stores only the outcome of the later of two requests', async () => {
      const { calls, read, readAll, send } = openSlice(slice)
      send(creator, argument)
      send(creator, argument)
      await settle()
      expect(calls.map(call => [call.name, call.given])).toEqual([
        [operation, given],
        [operation, given],
      ])
      calls[1]!.answer(answer)
      await settle()
      calls[0]!.refuse('too late')
      await settle()
      expect(read(selector)).toEqual(stored)
      expect(readAll(/(Error|isLoading)Selector$/i)).toEqual([])
    })

    test('stores a failure, and works again after it and after an action without payload', async () => {
      const { calls, dispatch, read, readAll, send } = openSlice(slice)
      const { type } = send(creator, argument)
      await settle()
      calls[0]!.refuse('refused')
      await settle()
      const hidesReason = slice === 'userClients' || slice === 'userFeed'
      expect(readAll(/(Error|isLoading)Selector$/i)).toEqual([hidesReason || 'refused'])

      dispatch({ type })
      await settle()
      send(creator, argument)
      await settle()
      calls.at(-1)!.answer(answer)
      await settle()
      expect(read(selector)).toEqual(stored)
    })

    test('forgets everything at a sign-out, the late answer too', async () => {
      const { calls, dispatch, getState, send } = openSlice(slice)
      const initial = getState()
      send(creator, argument)
      await settle()
      calls[0]!.answer(answer)
      await settle()
      send(creator, argument)
      await settle()
      dispatch({ type: 'LOGOUT_USER_SUCCESS' })
      calls[1]!.answer(answer)
      await settle()
      expect(getState()).toEqual(initial)
    })
  },
)

test.each([
  ['userActivities', 'loadUserActivities', 'metadata'],
  ['rewards', 'loadRewardRedeemedUsers', 'meta'],
  ['collections', 'loadCollections', 'meta'],
])('%s: the skip of the answer decides between appending and replacing', (slice, name, block) => {
  const { read, send } = openSlice(slice)
  const receive = (item: number, skip?: number) => {
    send(`${name}Success`, { data: [item], [block]: skip === undefined ? undefined : { skip } })
    return read(`${name}DataSelector`)
  }
  expect([receive(1, 20), receive(2, 40), receive(3, 0), receive(4)]).toEqual([
    [1],
    [1, 2],
    [3],
    [4],
  ])
})

test('a failure after a success does not read as a success', () => {
  const { read, send } = openSlice('collections')
  send('editCollectionSuccess')
  send('editCollection', {})
  send('editCollectionError', 'refused')
  expect(read('editedCollectionSuccessSelector')).toBeNull()
})

test('an upload forgets the one before, a deletion of a redemption does not', () => {
  const { dispatch, getState } = openSlice('userCore')
  dispatch(engine.userCoreActions.uploadProfilePictureSuccess())
  dispatch(engine.userCoreActions.uploadProfilePictureError('refused'))
  dispatch(engine.userRewardsActions.deleteUserRedeemRewardSuccess('u'))
  dispatch(engine.userRewardsActions.deleteUserRedeemRewardError('refused'))
  expect(getState().user.core.uploadProfilePicture.hasBeenUploaded).toBe(false)
  expect(getState().user.rewards.deleteUserRedeemReward.userIdRedeemDeleted).toBe('u')
})

test.each(['c', { _id: 'c' }])('the current membership may name its client as %j', client => {
  const { read, send } = openSlice('userClients')
  send('loadUserClientsSuccess', [{}, { client: 'other' }, { client }])
  expect(read('currentUserClientSelector')).toBeUndefined()
  send('setCurrentUserClientId', 'c')
  expect(read('currentUserClientSelector')).toEqual({ client })
})

test('no action type stands twice in the engine', () => {
  const types = Object.entries(engine)
    .filter(([name]) => name.endsWith('Actions'))
    .flatMap(([, group]) => Object.values(group as Named<Action>).map(getType))
  expect(types.filter((type, position) => types.indexOf(type) !== position)).toEqual([])
})

test("the application's store runs the operations on the member's record, and no other group", async () => {
  const { dispatch, eventually, getState } = openStore()
  const { userInfoActions: actions, userInfoSelectors: selectors } = engine
  const ann = { userId, clientId }
  expect(Object.keys(getState().user).join()).toBe(
    'activities,apps,challenges,clients,feed,info,core,rewards',
  )
  dispatch(engine.userAppsActions.loadUserApps(userId))

  await services.arm(`/users/users/${userId}`, { cut: true, method: 'PUT' })
  const edit = () => dispatch(actions.editUserInfo({ ...ann, profile: { first_name: 'Anne' } }))
  edit()
  await eventually(selectors.editUserInfoErrorSelector)
  edit()
  await eventually(selectors.editedUserInfoIdSelector)
  dispatch(actions.loadUserInfo({ ...ann, withGroup: true }))
  expect(await eventually(selectors.loadUserInfoSelector)).toMatchObject({ first_name: 'Anne' })
  expect(selectors.loadUserInfoGroupSelector(getState())).toMatchObject({
    group: { _id: idOf('b', 11) },
  })
  dispatch(actions.editUserClient({ ...ann, settings }))
  await eventually(selectors.editUserClientSuccessSelector)
  dispatch(actions.deleteUserInfoGroup({ ...ann, groupId: idOf('b', 11) }))
  await eventually(selectors.deletedUserInfoGroupIdSelector)
  dispatch(actions.deleteUserInfoClient(ann))
  await eventually(selectors.deletedUserInfoClientIdSelector)

  expect(engine.userAppsSelectors.loadUserAppsIsLoadingSelector(getState())).toBe(true)
  const requests = await services.requests()
  expect(requests.filter(({ path }) => path.includes('/apps'))).toEqual([])

  // The sample member's session ended when she left the client.
  await services.post('/dev/reset')
  dispatch(actions.deleteUser(ann))
  await eventually(selectors.deletedUserIdSelector)
})
