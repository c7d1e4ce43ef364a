import {
  clientId,
  engine,
  idOf,
  openStore,
  sampleChallenge,
  services,
  userId,
} from './shared/testStore'

beforeEach(() => services.post('/dev/reset'))

/** The payload of challenge actions for a member who reads French. */
const inFrench = (number: number) => ({
  ...sampleChallenge(number),
  language: 'fr',
  defaultLanguage: 'en',
})
const pause = (duration: number) => new Promise(resolve => setTimeout(resolve, duration))

const openStoreOn = async (number: number) => {
  const store = openStore()
  store.dispatch(engine.challengeActions.loadChallenge(inFrench(number)))
  await store.eventually(engine.challengeSelectors.getChallengeDetailsDataSelector)
  store.types.length = 0
  return store
}

test('opens a challenge in French, registers the member and holds the participation', async () => {
  const { dispatch, eventually, getState, types } = await openStoreOn(1)
  const display = engine.challengeSelectors.getChallengeDisplayDataSelector(getState())!
  expect(display.title).toBe(display.fr!.title)
  expect(display.title).not.toBe(display.en!.title)

  const registration = { ...inFrench(1), userId }
  dispatch(engine.userChallengesActions.challengeRegister(registration))
  const participation = await eventually(
    engine.userChallengesSelectors.getUserChallengeDataSelector,
  )
  expect(participation.status).toBe('ON_GOING')
  const reloaded = await eventually(
    state => state.challenge.details.data?.userChallenge && state.challenge.details.data,
  )
  expect(reloaded.display!.title).toBe(display.title)
  expect(getState().user.challenges.registration.success).toBe(true)
  expect(types.slice(0, 4)).toEqual([
    'QEL_REGISTER_CHALLENGE_REQUEST',
    'QEL_REGISTER_CHALLENGE_SUCCESS',
    'QEL_LOAD_CHALLENGE_REQUEST',
    'QEL_LOAD_USER_CHALLENGE_REQUEST',
  ])
})

test("a wrong code leaves the server's reason, and nothing is loaded again", async () => {
  const { dispatch, eventually, types } = await openStoreOn(12)
  const register = (code: string) =>
    dispatch(engine.userChallengesActions.challengeRegister({ ...inFrench(12), userId, code }))
  register('WRONG')
  expect(await eventually(engine.userChallengesSelectors.getUserRegistrationErrorSelector)).toBe(
    'wrong-code',
  )
  expect(types).toEqual(['QEL_REGISTER_CHALLENGE_REQUEST', 'QEL_REGISTER_CHALLENGE_ERROR'])

  register('SPRING')
  await eventually(engine.userChallengesSelectors.getUserRegistrationSuccessSelector)
})

test('another challenge takes the place of the first in all that belongs to it', async () => {
  const { dispatch, eventually, getState } = await openStoreOn(9)
  const fresh = openStore().getState()
  const loadRow = () =>
    dispatch(engine.rankingsActions.loadUserChallengeRanking({ ...sampleChallenge(7), userId }))
  dispatch(engine.productsActions.loadProducts(idOf('d', 9)))
  dispatch(engine.challengeActions.loadChallengeStats(sampleChallenge(9)))
  dispatch(engine.checkoutActions.updateCheckoutProduct((await eventually(heldProducts))[0]!))
  await eventually(engine.challengeSelectors.getChallengeStatsDataSelector)

  // These responses arrive after the next challenge has been opened.
  await services.arm(`/core/v3/challenges/${idOf('d', 9)}`, { delay: 300, times: 2 })
  await services.arm('/rankings', { delay: 300 })
  await services.arm('/core/v3/users', { delay: 300 })
  dispatch(engine.productsActions.loadProducts(idOf('d', 9)))
  dispatch(engine.challengeActions.loadChallengeStats(sampleChallenge(9)))
  loadRow()
  const registration = { ...inFrench(9), userId }
  dispatch(engine.userChallengesActions.challengeRegister(registration))
  await pause(100)

  const expectEmpty = () => {
    const { challenge, checkout, products, rankings, user } = getState()
    expect({ stats: challenge.stats, checkout, products, rankings, user }).toEqual({
      stats: fresh.challenge.stats,
      checkout: fresh.checkout,
      products: fresh.products,
      rankings: fresh.rankings,
      user: fresh.user,
    })
  }
  dispatch(engine.challengeActions.loadChallenge(inFrench(10)))
  expectEmpty()
  expect(getState().challenge.details.data!._id).toBe(idOf('d', 9))
  await pause(400)
  expectEmpty()

  dispatch(engine.productsActions.loadProducts(idOf('d', 10)))
  loadRow()
  expect(await eventually(heldProducts)).toHaveLength(3)
  await eventually(engine.rankingsSelectors.userChallengeRankingSelector)
})

test('the same challenge, by id or by slug, clears nothing', async () => {
  const { dispatch, eventually, getState } = await openStoreOn(9)
  dispatch(engine.productsActions.loadProducts(idOf('d', 9)))
  const products = await eventually(heldProducts)
  const { _id, slug } = getState().challenge.details.data!
  for (const challengeId of [slug!, _id, slug!]) {
    dispatch(engine.challengeActions.loadChallenge({ challengeId, clientId }))
  }
  dispatch(engine.challengeActions.loadChallenge({ challengeId: '', clientId }))
  expect(heldProducts(getState())).toBe(products)

  // The reload after a registration clears nothing either, whichever challenge the member entered.
  dispatch(engine.userChallengesActions.challengeRegister({ ...inFrench(1), userId }))
  await eventually(state => state.challenge.details.data?._id === idOf('d', 1))
  await eventually(engine.userChallengesSelectors.getUserChallengeDataSelector)
  expect(heldProducts(getState())).toBe(products)
  dispatch(engine.challengeActions.loadChallenge(inFrench(9)))
  expect(heldProducts(getState())).toBeNull()
})

test('clears what belongs to a challenge by its kind, before the dispatch returns', () => {
  const { dispatch, types } = openStore()
  const paying = { restrictionConfig: { method: 'paying' as const } }
  const draw = { user: true, canBeRestarted: true }
  const userChallenge = { _id: 'u' }
  const cases = [
    [undefined, []],
    [null, []],
    [{ challengeType: 'charity' as const }, []],
    [{ tags: ['instantWin'], registration: { user: true } }, []],
    [
      { tags: ['instantWin'], registration: draw, userChallenge },
      ['QEL_RESET_INSTANT_WIN', 'QEL_RESET_USER_CHALLENGES'],
    ],
    [
      { challengeType: 'race' as const, registration: paying, userChallenge },
      [
        'QEL_ENGINE_STORE_RESET_RANKING',
        'RESET_CHECKOUT',
        'RESET_PRODUCTS',
        'QEL_RESET_USER_CHALLENGES',
        'QEL_ENGINE_STORE_RESET_USER_CHALLENGE_RANKING',
      ],
    ],
    [
      {
        challengeType: 'teamChallenge' as const,
        groupChallenge: { _id: 'g', isCurrentUserRegistered: true },
      },
      ['QEL_RESET_USER_GROUP_CHALLENGE', 'QEL_RESET_USER_CHALLENGES'],
    ],
  ] as const
  for (const [challenge, resets] of cases) {
    types.length = 0
    dispatch(engine.resetsActions.resetRelatedChallengeData({ challenge } as never))
    expect(types).toEqual(['QEL_RESET_RELATED_CHALLENGE_DATA', 'QEL_RESET_CHALLENGE', ...resets])
  }
})

const heldProducts = (state: Parameters<typeof engine.productsSelectors.productsDataSelector>[0]) =>
  engine.productsSelectors.productsDataSelector(state)
