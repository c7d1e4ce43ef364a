import {
  clientId,
  engine,
  idOf,
  openStore,
  services,
  userId,
  type Engine,
  type State,
} from './shared/testStore'

const race = { challengeId: idOf('d', 7), clientId, rankingType: 'users' }

interface Page {
  userId: string
  clientId: string
  skip: number
  limit: number
}

/** Lists that append every page until a reset. */
const cases: [
  name: string,
  load: (engine: Engine, page: Page) => { type: string },
  reset: (engine: Engine) => { type: string },
  read: (state: State) => { data: unknown[] | null; meta: { skip?: number } | null },
][] = [
  [
    'standard badges',
    ({ badgesActions }, page) => badgesActions.loadUserStandardBadges(page),
    ({ badgesActions }) => badgesActions.resetUserStandardBadges(),
    state => state.badges.userStandardBadges,
  ],
  [
    'race badges',
    ({ badgesActions }, page) => badgesActions.loadUserRaceBadges(page),
    ({ badgesActions }) => badgesActions.resetUserRaceBadges(),
    state => state.badges.userRaceBadges,
  ],
  [
    'all badges',
    ({ badgesActions }, page) => badgesActions.loadUserAllBadges(page),
    ({ badgesActions }) => badgesActions.resetUserAllBadges(),
    state => state.badges.userAllBadges,
  ],
  [
    'ranking',
    ({ rankingsActions }, page) => rankingsActions.loadRanking({ ...page, ...race }),
    ({ rankingsActions }) => rankingsActions.resetRanking(),
    state => state.rankings.ranking,
  ],
  [
    'challenge ranking',
    ({ rankingsActions }, page) => rankingsActions.loadChallengeRanking({ ...page, ...race }),
    ({ rankingsActions }) => rankingsActions.resetChallengeRanking(),
    state => state.rankings.challengeRanking,
  ],
  [
    'registered challenges',
    ({ userChallengesActions }, page) => userChallengesActions.loadUserRegisteredChallenges(page),
    ({ userChallengesActions }) => userChallengesActions.resetUserRegisteredChallenges(),
    state => state.user.challenges.userRegisteredChallenges,
  ],
]

test.each(cases)('%s', async (_name, load, reset, read) => {
  const { dispatch, eventually, getState } = openStore()
  const loadPage = async (skip: number, limit: number) => {
    const before = read(getState()).meta
    dispatch(load(engine, { userId, clientId, skip, limit }))
    return eventually(state => read(state).meta !== before && read(state).data)
  }
  const whole = await loadPage(0, 4)
  expect(whole).toHaveLength(4)
  dispatch(reset(engine))
  expect(read(getState()).data).toBeNull()

  expect(await loadPage(0, 2)).toEqual(whole.slice(0, 2))
  expect(await loadPage(2, 2)).toEqual(whole)
  expect(read(getState()).meta!.skip).toBe(2)
  expect(await loadPage(0, 1)).toEqual([...whole, whole[0]])
})

test('a forced load replaces the rows, and races are ranked by time', async () => {
  const { dispatch, eventually } = openStore()
  const { rankingsActions, rankingsSelectors } = engine
  dispatch(rankingsActions.loadRanking({ ...race, limit: 3 }))
  const rows = await eventually(rankingsSelectors.rankingDataSelector)
  expect(rows.map(({ duration }) => duration!.rankDesc)).toEqual([1, 2, 3])

  dispatch(rankingsActions.loadRanking({ ...race, skip: 1, limit: 1, forceReload: true }))
  expect(
    await eventually(
      state => state.rankings.ranking.meta?.skip === 1 && state.rankings.ranking.data,
    ),
  ).toEqual([rows[1]])
})

test('a challenge is ranked without the filters of other leaderboards', async () => {
  const { dispatch, eventually } = openStore()
  const query = { ...race, userId, limit: 1, subgroup: true, group: idOf('b', 1) }
  const { rankingsActions } = engine
  await services.forgetRequests()
  dispatch(rankingsActions.loadChallengeRanking(query))
  dispatch(rankingsActions.loadUserChallengeRanking(query))
  await eventually(
    ({ rankings }) => rankings.challengeRanking.data && rankings.userChallengeRanking,
  )
  const sent = (await services.requests()).filter(({ path }) => path.startsWith('/rankings'))
  const { challengeId } = race
  expect(new Set(sent.map(({ query: fields }) => fields))).toEqual(
    new Set([
      { challengeId, sort: 'duration', limit: '1' },
      { challengeId, sort: 'duration' },
    ]),
  )
})

test('each kind of badge is asked for by its own type, and remembers whose they are', async () => {
  const { dispatch, eventually, getState } = openStore()
  const { badgesActions, badgesSelectors } = engine
  const totals = async (
    ask: Engine['badgesActions']['loadUserRaceBadges'],
    read: typeof badgesSelectors.userRaceBadgesTotalCountSelector,
  ) => {
    dispatch(ask({ userId, clientId, limit: 1 }))
    return eventually(read)
  }
  expect(badgesSelectors.userRaceBadgesHasNextSelector(getState())).toBe(false)
  const standard = await totals(
    badgesActions.loadUserStandardBadges,
    badgesSelectors.userStandardBadgesTotalCountSelector,
  )
  const races = await totals(
    badgesActions.loadUserRaceBadges,
    badgesSelectors.userRaceBadgesTotalCountSelector,
  )
  const all = await totals(
    badgesActions.loadUserAllBadges,
    badgesSelectors.userAllBadgesTotalCountSelector,
  )
  expect([standard, races, all]).toEqual([41, 14, 55])
  expect(badgesSelectors.userRaceBadgesHasNextSelector(getState())).toBe(true)

  expect(badgesSelectors.userRaceBadgesUserIdSelector(getState())).toBe(userId)
  dispatch(badgesActions.resetUserRaceBadges())
  expect(badgesSelectors.userRaceBadgesUserIdSelector(getState())).toBeNull()
  expect(badgesSelectors.userAllBadgesUserIdSelector(getState())).toBe(userId)
})

test('each kind of leaderboard keeps its own filters', () => {
  const { dispatch, getState } = openStore()
  const { leaderboardActions, leaderboardSelectors } = engine
  const general = leaderboardSelectors.getFiltersDataSelector('general')
  const within = leaderboardSelectors.getFiltersDataSelector('rankingWithinChallenge')
  dispatch(leaderboardActions.setLeaderboardFilters('general', { sort: 'points' }))
  dispatch(leaderboardActions.setLeaderboardFilters('general', { period: 'week' }))
  dispatch(leaderboardActions.setLeaderboardFilters('rankingWithinChallenge', { sort: 'steps' }))
  expect([general(getState()), within(getState())]).toEqual([{ period: 'week' }, { sort: 'steps' }])
  dispatch(leaderboardActions.resetLeaderboardFilters('general'))
  expect([general(getState()), within(getState())]).toEqual([null, { sort: 'steps' }])
  expect(leaderboardSelectors.getFiltersDataSelector('other')(getState())).toBeNull()
})
