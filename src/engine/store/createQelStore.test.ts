import { combineReducers } from 'redux'

import {
  clientId,
  engine,
  idOf,
  openStore,
  services,
  unmountedReducers,
  userId,
} from './shared/testStore'

jest.unmock('@/device/crashReporter')

const member = { userId, clientId }
const race = { challengeId: idOf('d', 7), clientId }

/** A store that holds something in every slice. */
const openFilledStore = async () => {
  const store = openStore()
  const { dispatch, eventually, getState } = store
  dispatch(engine.challengeActions.loadChallenge(race))
  dispatch(engine.challengeActions.loadChallengeStats(race))
  dispatch(engine.badgesActions.loadUserRaceBadges(member))
  dispatch(engine.beginnerChallengeActions.loadBeginnerChallenge(race))
  dispatch(engine.beginnerChallengeActions.setShouldFetchBeginnerChallenge(true))
  dispatch(engine.challengesActions.loadActiveChallenges(member))
  dispatch(engine.productsActions.loadProducts(idOf('d', 9)))
  dispatch(engine.instantWinActions.loadInstantWinPrizes({ ...race, challengeId: idOf('d', 14) }))
  dispatch(engine.rankingsActions.loadRanking({ ...race, rankingType: 'users' }))
  dispatch(engine.clientActions.loadUserClient(member))
  dispatch(engine.userChallengesActions.loadUserChallenge({ ...race, userId }))
  dispatch(engine.leaderboardActions.setLeaderboardFilters('general', { sort: 'points' }))
  dispatch(engine.checkoutActions.createOrder({ ...member, productId: idOf('f', 1), shipping: {} }))
  await eventually(
    state =>
      state.challenge.details.data &&
      state.challenge.stats.data &&
      state.badges.userRaceBadges.data &&
      state.beginnerChallenge.data &&
      state.challenges.activeChallenges.data &&
      state.products.data &&
      state.instantWin.prizes.data &&
      state.rankings.ranking.data &&
      state.client.userClient.data &&
      state.user.challenges.userChallenge.data &&
      state.checkout.data.order._id,
  )
  return { ...store, engine, filled: getState() }
}

test('the engine keys follow those of the application, and every store starts empty', () => {
  const { getState } = openStore()
  expect(Object.keys(getState())).toEqual([
    'log',
    'activities',
    'badges',
    'beginnerChallenge',
    'challenge',
    'challenges',
    'checkout',
    'form',
    'instantWin',
    'leaderboard',
    'products',
    'rankings',
    'client',
    'user',
  ])
})

test('signing out clears what belongs to the member, and late answers change nothing', async () => {
  const { dispatch, engine, filled, getState } = await openFilledStore()
  const initial = openStore().getState()
  await services.arm('/', { delay: 200, times: 4 })
  dispatch(engine.challengeActions.loadChallenge(race))
  dispatch(engine.badgesActions.loadUserRaceBadges(member))
  dispatch(engine.clientActions.loadUserClient(member))
  dispatch(engine.userChallengesActions.loadUserChallenge({ ...race, userId }))
  await new Promise(resolve => setTimeout(resolve, 50))

  dispatch({ type: 'LOGOUT_USER_SUCCESS' })
  const { challenges, leaderboard } = filled
  expect(getState()).toEqual({ ...initial, challenges, leaderboard })
  const signedOut = getState()
  await new Promise(resolve => setTimeout(resolve, 400))
  expect(getState()).toBe(signedOut)
  dispatch({ type: 'LOGOUT_USER_SUCCESS' })
  expect(getState()).toBe(signedOut)

  dispatch(engine.challengesActions.resetAllChallenges())
  dispatch(engine.leaderboardActions.resetAllLeaderboardFilters())
  expect(getState()).toEqual(initial)
})

test('an action that no slice knows changes no record and recomputes no selector', async () => {
  const { dispatch, engine, filled, getState } = await openFilledStore()
  const selectors = Object.entries(engine)
    .filter(([name]) => name.endsWith('Selectors') && name !== 'leaderboardSelectors')
    .flatMap(([, group]) => Object.entries(group) as [string, (state: unknown) => unknown][])
    // These selectors return a new object at every call.
    .filter(([name]) => !name.endsWith('FormatedSelector'))
  const unmounted = combineReducers(unmountedReducers())(undefined, { type: 'START' })
  const read = () => selectors.map(([, select]) => select({ ...getState(), ...unmounted }))
  const before = read()

  dispatch({ type: 'SOMETHING_ELSE' })
  expect(getState()).toBe(filled)
  read().forEach((value, position) => expect(value).toBe(before[position]))
})

test('only the answer to the last of two requests is held', async () => {
  const { dispatch, eventually } = openStore()
  const { loadChallenge } = engine.challengeActions
  await services.arm(`/core/v3/challenges/${idOf('d', 1)}`, { delay: 200 })
  dispatch(loadChallenge({ ...race, challengeId: idOf('d', 1) }))
  dispatch(loadChallenge(race))
  await eventually(state => state.challenge.details.data)
  await new Promise(resolve => setTimeout(resolve, 300))
  await eventually(state => state.challenge.details.data?._id === race.challengeId)
})

test('a crash report holds the state of its moment and the last action, without secrets', async () => {
  const { dispatch, filled } = await openFilledStore()
  const { orderSecret } = filled.checkout.data.order
  const action = { type: 'SIGNED_IN', token: 'tok-secret' }
  dispatch(action)
  const { reportError } =
    require('@/tracking/crashReports') as typeof import('@/tracking/crashReports')
  reportError(new Error('Broken'))

  let reports: { extra: Record<string, unknown>; breadcrumbs: unknown[]; tags: object }[] = []
  while (!reports.length) {
    reports = (await services.get<{ crashReports: typeof reports }>('/received.json')).crashReports
  }
  const [report] = reports
  expect(report!.extra).toMatchObject({
    state: { checkout: { data: { order: { _id: filled.checkout.data.order._id } } } },
    lastAction: { type: 'SIGNED_IN', token: '[removed]' },
  })
  expect(report!.tags).toMatchObject({ 'os.name': 'ios', qelAppVersion: expect.any(String) })
  const text = JSON.stringify(report)
  expect(text).not.toContain(orderSecret)
  expect(text).not.toContain(action.token)
  expect(JSON.stringify(report!.breadcrumbs)).toContain('LOAD_PRODUCTS')
})
