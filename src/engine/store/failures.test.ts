import {
  clientId,
  engine,
  idOf,
  openStore,
  sampleChallenge,
  services,
  userId,
  type Engine,
  type State,
} from './shared/testStore'

const member = { userId, clientId }
const participation = { ...sampleChallenge(2), userId }

/** The path of a request, the action that sends it, and a selector for the loaded data. */
const cases: [
  path: string,
  ask: (engine: Engine) => { type: string },
  read: (state: State) => unknown,
][] = [
  [
    '/assets',
    ({ activitiesActions }) => activitiesActions.loadGradientsActivities(),
    state => state.activities.loadGradientsActivities.data,
  ],
  [
    '/core/v3/users',
    ({ badgesActions }) => badgesActions.loadUserStandardBadges(member),
    state => state.badges.userStandardBadges.data?.length,
  ],
  [
    '/core/v3/users',
    ({ badgesActions }) => badgesActions.loadUserAllBadges(member),
    state => state.badges.userAllBadges.data?.length,
  ],
  [
    '/core/v3/users',
    ({ badgesActions }) => badgesActions.loadUserRaceBadges(member),
    state => state.badges.userRaceBadges.data?.length,
  ],
  [
    '/core/v3/challenges',
    ({ beginnerChallengeActions }) =>
      beginnerChallengeActions.loadBeginnerChallenge(sampleChallenge(20)),
    state => state.beginnerChallenge.data,
  ],
  [
    '/payments',
    ({ checkoutActions }) =>
      checkoutActions.createOrder({ ...member, productId: idOf('f', 1), shipping: {} }),
    state => state.checkout.data.order._id,
  ],
  [
    '/payments',
    ({ checkoutActions }) =>
      checkoutActions.checkCoupon({ clientId, code: 'HALF', productId: idOf('f', 1) }),
    state => state.checkout.data.coupon.display,
  ],
  [
    '/rankings',
    ({ rankingsActions }) =>
      rankingsActions.loadRanking({ ...sampleChallenge(7), rankingType: 'users' }),
    state => state.rankings.ranking.data?.length,
  ],
  [
    '/rankings',
    ({ rankingsActions }) =>
      rankingsActions.loadChallengeRanking({ ...sampleChallenge(7), rankingType: 'users' }),
    state => state.rankings.challengeRanking.data?.length,
  ],
  [
    '/rankings',
    ({ rankingsActions }) =>
      rankingsActions.loadUserChallengeRanking({ ...sampleChallenge(7), userId }),
    state => state.rankings.userChallengeRanking?.duration,
  ],
  [
    '/core/v3/challenges',
    ({ productsActions }) => productsActions.loadProducts(idOf('d', 10)),
    state => state.products.data?.length,
  ],
  [
    '/core/v3/users',
    ({ userChallengesActions }) => userChallengesActions.loadUserChallengeActivities(participation),
    state => state.user.challenges.userChallengeActivities.data?.length,
  ],
  [
    '/core/v3/users',
    ({ userChallengesActions }) =>
      userChallengesActions.loadUserChallengeActivitiesAround(participation),
    state => state.user.challenges.userChallengeActivitiesAround.data,
  ],
  [
    '/core/v3/users',
    ({ userChallengesActions }) => userChallengesActions.loadUserChallengeAttempts(participation),
    state => state.user.challenges.userChallengeAttempts.data,
  ],
  [
    '/core/v3/users',
    ({ userChallengesActions }) => userChallengesActions.loadUserChallenge(participation),
    state => state.user.challenges.userChallenge.data,
  ],
  [
    '/core/v3/users',
    ({ userChallengesActions }) => userChallengesActions.loadUserGroupChallengeStats(participation),
    state => state.user.challenges.userGroupChallengeContribution.data?.points,
  ],
  [
    '/core/v3/users',
    ({ userChallengesActions }) =>
      userChallengesActions.updateUserChallenge({
        ...participation,
        data: { metaData: { lastSeenAt: '2026-01-01T00:00:00.000Z' } },
      }),
    state => state.user.challenges.userChallenge.data?.metaData?.lastSeenAt,
  ],
  [
    '/core/v3/users',
    ({ userChallengesActions }) =>
      userChallengesActions.loadUserRegisteredChallenges({ ...member, status: 'active' }),
    state => state.user.challenges.userRegisteredChallenges.data?.length,
  ],
  [
    '/core/v3/users',
    ({ userChallengesActions }) =>
      userChallengesActions.challengeRegister({ ...sampleChallenge(1), userId }),
    state => state.user.challenges.registration.success,
  ],
  [
    '/groups',
    ({ userChallengesActions }) =>
      userChallengesActions.loadUserGroupChallengeRequest({
        resourceType: 'challenge',
        resourceId: idOf('d', 16),
        id: idOf('bb', 26),
        withMembers: true,
      }),
    state => state.user.challenges.userGroupChallenge.data?.members?.length,
  ],
  [
    '/users',
    ({ clientActions }) => clientActions.loadUserClient(member),
    state => state.client.userClient.data?.settings,
  ],
  [
    '/users',
    ({ clientActions }) =>
      clientActions.updateUserClient({ ...member, metadata: { license: '1' } }),
    state => state.client.userClient.data?.information?.metadata?.license,
  ],
  [
    '/instant-win',
    ({ instantWinActions }) => instantWinActions.loadInstantWinPrizes(sampleChallenge(14)),
    state => state.instantWin.prizes.data?.total,
  ],
  [
    '/instant-win',
    ({ instantWinActions }) =>
      instantWinActions.loadInstantWinUserPrizes({ ...sampleChallenge(14), userId }),
    state => state.instantWin.hasWonInstantWin.status === 'answered',
  ],
  [
    '/instant-win',
    ({ instantWinActions }) => instantWinActions.loadInstantWinAllPrizes(sampleChallenge(14)),
    state => state.instantWin.winners.data?.length,
  ],
  [
    '/core/v3/challenges',
    ({ challengeActions }) => challengeActions.loadChallenge(sampleChallenge(1)),
    state => state.challenge.details.data,
  ],
  [
    '/core/v3/challenges',
    ({ challengeActions }) => challengeActions.loadChallengeStats(sampleChallenge(7)),
    state => state.challenge.stats.data?.users,
  ],
  [
    '/core/v3/challenges',
    ({ challengesActions }) => challengesActions.loadActiveChallenges(member),
    state => state.challenges.activeChallenges.data?.length,
  ],
  [
    '/core/v3/challenges',
    ({ challengesActions }) => challengesActions.loadCurrentChallenges(member),
    state => state.challenges.currentChallenges.data?.length,
  ],
  [
    '/core/v3/challenges',
    ({ challengesActions }) => challengesActions.loadNextChallenges(member),
    state => state.challenges.nextChallenges.data?.length,
  ],
  [
    '/core/v3/challenges',
    ({ challengesActions }) => challengesActions.loadFinishedChallenges(member),
    state => state.challenges.finishedChallenges.data?.length,
  ],
  [
    '/core/v3/challenges',
    ({ challengesActions }) => challengesActions.loadPromoteChallenges(member),
    state => state.challenges.promoteChallenges.data?.length,
  ],
  [
    '/core/v3/users',
    ({ challengesActions }) => challengesActions.loadRegisteredCurrentChallenges(member),
    state => state.challenges.registeredCurrentChallenges.data?.length,
  ],
  [
    '/core/v3/users',
    ({ challengesActions }) => challengesActions.loadRegisteredFinishedChallenges(member),
    state => state.challenges.registeredFinishedChallenges.data?.length,
  ],
]

test('after a failed request, asking again brings the data', async () => {
  for (const [path, ask, read] of cases) {
    const { dispatch, eventually, getState, types } = openStore()
    const action = ask(engine)
    await services.arm(path, { status: 500 })
    dispatch(action)
    await eventually(() => types.some(type => type.includes('_ERROR')))
    expect(read(getState())).toBeFalsy()

    dispatch(action)
    await eventually(read)
  }
})

test('a failed beginner check says nothing, and the next one decides', async () => {
  const { dispatch, eventually, getState } = openStore()
  const { beginnerChallengeActions, beginnerChallengeSelectors } = engine
  const initial = getState().beginnerChallenge
  const check = beginnerChallengeActions.checkBeginnerChallenge({
    client: {
      _id: clientId,
      features: { beginnerChallenge: { isEnabled: true, challengeId: idOf('d', 20) } },
    },
    user: { _id: userId },
    userApps: [{ app: 'trackerone' }] as never,
  })
  await services.arm('/core/v3/users', { status: 500 })
  dispatch(check)
  await new Promise(resolve => setTimeout(resolve, 200))
  expect(getState().beginnerChallenge).toBe(initial)
  dispatch(check)
  await eventually(beginnerChallengeSelectors.hasBeginnerChallengeBeenInitSelector)
})

test('a failure keeps what is held and can be seen', async () => {
  const { dispatch, eventually, getState } = openStore()
  const { rankingsActions, rankingsSelectors, badgesActions, badgesSelectors } = engine
  const ranking = { ...sampleChallenge(7), rankingType: 'users', limit: 2 }
  dispatch(rankingsActions.loadRanking(ranking))
  dispatch(badgesActions.loadUserRaceBadges({ ...member, limit: 2 }))
  const rows = await eventually(rankingsSelectors.rankingDataSelector)
  const badges = await eventually(badgesSelectors.userRaceBadgesDataSelector)

  await services.arm('/rankings', { drop: true })
  await services.arm('/core/v3/users', { drop: true })
  dispatch(rankingsActions.loadRanking(ranking))
  dispatch(badgesActions.loadUserRaceBadges(member))
  await eventually(rankingsSelectors.rankingErrorSelector)
  await eventually(badgesSelectors.userRaceBadgesErrorSelector)
  expect(rankingsSelectors.rankingDataSelector(getState())).toBe(rows)
  expect(badgesSelectors.userRaceBadgesDataSelector(getState())).toBe(badges)
  expect(badgesSelectors.userAllBadgesErrorSelector(getState())).toBe(false)
})
