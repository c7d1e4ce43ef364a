import { app, idOf, services } from '../shared/testStart'

const profile = {
  userId: idOf('a', 1),
  startAt: 'year' as const,
}

beforeEach(() => app.dispatch(app.state.setStore()))

test('without a member the totals are not asked for', async () => {
  await app.dispatch(app.state.getStats())
  expect(app.getState().users.stats).toEqual({})
})

test('a profile comes with colours and its team; a failed read keeps the team that is held', async () => {
  await app.dispatch(app.state.login(services.member(1)))
  const team = app.state.getUserSubTeam(app.getState())!
  const load = () =>
    app.dispatch(
      app.state.refreshProfile({
        ...profile,
        groupParams: { parentId: team.parent, groupId: team._id },
      }),
    )

  const { userActivities, groupMeta } = await load()
  expect(userActivities?.aggregations[0]?.gradient).toHaveLength(2)
  expect(groupMeta).toMatchObject({
    display: { name: team.name },
    pointsPerMembersCount: { rank: expect.any(Number) },
  })

  await services.arm('/rankings', { status: 400 })
  await services.arm('/stats', { body: { data: {} } })
  expect(await load()).toEqual({ userActivities: undefined, groupMeta: undefined })
  expect(app.getState().groups.leaderboards.byTeams).toEqual({
    loading: false,
    byId: { [team._id]: { meta: groupMeta } },
  })
})
