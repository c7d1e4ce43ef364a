import { clientId, engine, idOf, openStore, services, signIn, tokenOf } from '../shared/testStore'

const languages = { language: 'fr', defaultLanguage: 'en' }
const beginnerId = idOf('d', 20)

test('all open challenges arrive page by page, each once', async () => {
  await signIn(idOf('a', 4))
  const { dispatch, eventually, getState } = openStore()
  const { activeChallengesMetaSelector, activeChallengesDataWithBeginnerSelector } =
    engine.challengesSelectors
  const load = (skip?: number) =>
    dispatch(engine.challengesActions.loadActiveChallenges({ clientId, skip, ...languages }))

  load()
  // The list does not wait for the beginner challenge, which nothing has requested here.
  const first = await eventually(activeChallengesDataWithBeginnerSelector)
  expect(first).toHaveLength(20)
  expect(first[0]!.display!.title).toBe(first[0]!.display!.fr!.title)

  let meta = activeChallengesMetaSelector(getState())!
  while (meta.hasNext) {
    const next = meta.skip! + meta.limit!
    load(next)
    meta = await eventually(
      state =>
        state.challenges.activeChallenges.meta?.skip === next &&
        state.challenges.activeChallenges.meta,
    )
  }
  const ids = activeChallengesDataWithBeginnerSelector(getState())!.map(({ _id }) => _id)
  const everything = await services.get<{ data: { _id: string }[] }>(
    `/core/v3/challenges/list?clientId=${clientId}&status=active&limit=100`,
    tokenOf({ _id: idOf('a', 4) }),
  )
  expect(ids).toEqual(everything.data.map(({ _id }) => _id))

  load()
  await eventually(state => state.challenges.activeChallenges.meta?.skip === 0)
  expect(activeChallengesDataWithBeginnerSelector(getState())).toHaveLength(ids.length)
})

test('the beginner challenge stands on top, once', async () => {
  await signIn(idOf('a', 2))
  const { dispatch, eventually, getState } = openStore()
  const { activeChallengesDataSelector, activeChallengesDataWithBeginnerSelector } =
    engine.challengesSelectors
  dispatch(engine.challengesActions.loadActiveChallenges({ clientId, limit: 100, ...languages }))
  const plain = await eventually(activeChallengesDataSelector)
  expect(activeChallengesDataWithBeginnerSelector(getState())).toBe(plain)
  expect(plain.findIndex(({ _id }) => _id === beginnerId)).toBeGreaterThan(0)

  dispatch(engine.beginnerChallengeActions.setShouldFetchBeginnerChallenge(true))
  dispatch(
    engine.beginnerChallengeActions.loadBeginnerChallenge({
      challengeId: beginnerId,
      clientId,
      ...languages,
    }),
  )
  const { display } = await eventually(
    engine.beginnerChallengeSelectors.beginnerChallengeDataSelector,
  )
  expect(display!.title).toBe(display!.fr!.title)
  const ids = activeChallengesDataWithBeginnerSelector(getState())!.map(({ _id }) => _id)
  expect(ids).toHaveLength(plain.length)
  expect(ids.indexOf(beginnerId)).toBe(0)
  expect(ids.lastIndexOf(beginnerId)).toBe(0)
})

test('an empty page with more behind it is asked again once, for lists of the client only', async () => {
  await signIn(idOf('a', 2))
  const { dispatch, eventually } = openStore()
  const empty = { data: [], meta: { count: 0, skip: 0, limit: 20, hasNext: true } }
  await services.arm('/core/v3/challenges/list', { body: empty })
  dispatch(engine.challengesActions.loadCurrentChallenges({ clientId }))
  const { meta } = await eventually(
    state => state.challenges.currentChallenges.data && state.challenges.currentChallenges,
  )
  expect(meta!.skip).toBe(20)

  await services.arm('/core/v3/users', { body: empty })
  dispatch(
    engine.challengesActions.loadRegisteredCurrentChallenges({ clientId, userId: idOf('a', 1) }),
  )
  const registered = await eventually(
    state =>
      state.challenges.registeredCurrentChallenges.data &&
      state.challenges.registeredCurrentChallenges,
  )
  expect(registered).toMatchObject(empty)
})

describe('who is offered the beginner challenge', () => {
  const ago = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString()
  const feature = { isEnabled: true, challengeId: beginnerId }
  const app = [{ app: 'trackerone' }]
  test.each([
    // feature, connected apps, onboarded at, member, tooltip, listed first
    ['new', feature, app, undefined, 2, true, true],
    ['three days ago', feature, app, ago(72), 2, false, true],
    ['7 days and 23 hours ago', feature, app, ago(7 * 24 + 23), 2, false, true],
    ['8 days ago', feature, app, ago(8 * 24), 2, false, false],
    ['at no valid date', feature, app, 'soon', 2, false, false],
    ['new, without a tracker', feature, [], undefined, 2, false, false],
    ['new, registered elsewhere', feature, app, undefined, 1, false, false],
    ['new, feature off', { ...feature, isEnabled: false }, app, undefined, 2, false, false],
    ['new, no such feature', undefined, app, undefined, 2, false, false],
  ])('%s', async (_, beginnerChallenge, userApps, onboardedAtChallenge, number, tooltip, first) => {
    await signIn(idOf('a', number))
    const { dispatch, eventually, getState } = openStore()
    dispatch(
      engine.beginnerChallengeActions.checkBeginnerChallenge({
        client: { _id: clientId, features: { beginnerChallenge } },
        user: {
          _id: idOf('a', number),
          client: { client: clientId, information: { metadata: { onboardedAtChallenge } } },
        },
        userApps: userApps as never,
      }),
    )
    await eventually(engine.beginnerChallengeSelectors.hasBeginnerChallengeBeenInitSelector)
    expect(getState().beginnerChallenge).toMatchObject({
      shouldDisplayBeginnerTooltip: tooltip,
      shouldFetchBeginnerChallenge: first,
    })
  })
})
