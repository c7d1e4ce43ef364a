import { screen } from '@testing-library/react-native'
import { idOf, services, startStore } from './sampleClub'
import { Text } from 'react-native'
import { injectGroupMeta, type InputsOf } from '@/state'
import { getMore, selectLeaderboard } from '@/state/groups/leaderboards'
import { leaderboardByUsers, leaderboardsById } from '@/state/groups/selectors'
import { renderScreen } from './renderScreen'

const COMPANY = idOf('b', 1)
const reads = async () => (await services.requests()).filter(({ path }) => /^\/rankings/.test(path))

afterEach(() => jest.restoreAllMocks())

test.each([false, true])(
  'a list of members (of a team: %s) pages to its end past a failure',
  async subTeam => {
    jest.spyOn(console, 'warn').mockImplementation()
    const { dispatch, getState } = await startStore(1)
    // The lists request the current month, which may have only just begun.
    const lastMonth = new Date(new Date().setDate(0))
    const [month, year] = [lastMonth.getMonth(), lastMonth.getFullYear()]
    jest.spyOn(Date.prototype, 'getMonth').mockReturnValue(month)
    jest.spyOn(Date.prototype, 'getFullYear').mockReturnValue(year)
    const rows = () =>
      (subTeam
        ? leaderboardsById(COMPANY)(getState())?.leaderboard
        : leaderboardByUsers(getState())) ?? []
    const more = () => dispatch(getMore(COMPANY, 'users', subTeam))

    const first = dispatch(selectLeaderboard({ groupId: COMPANY, leaderboard: 'users', subTeam }))
    const kind = subTeam ? 'TEAMS' : 'USERS'
    expect(await first).toMatchObject({ type: `GET_LEADERBOARD_BY_${kind}_SUCCESS` })
    await services.arm('/rankings', { status: 500 })
    expect(await more()).toMatchObject({ type: `GET_LEADERBOARD_BY_${kind}_ERROR` })
    expect(rows()).toHaveLength(20)
    await more()
    expect(await more()).toBeUndefined()
    expect(new Set(rows().map(({ user }) => user?._id)).size).toBe(rows().length)
    expect(rows().length).toBeGreaterThan(20)
    expect((await reads()).map(({ query }) => (query as { skip: string }).skip)).toEqual([
      '0',
      '20',
      '20',
    ])
  },
)

test("a team's meta is asked for once while it is held", async () => {
  const Team = injectGroupMeta(({ groupMeta }: InputsOf<typeof injectGroupMeta>) => (
    <Text>{groupMeta?.display?.name}</Text>
  ))
  const { redraw } = renderScreen(<Team />, { store: await startStore(1) })
  await screen.findByText('Harbour Runners', {}, { timeout: 20_000 })
  const { length } = await reads()
  redraw(<Team key="again" />)
  expect(screen.getByText('Harbour Runners')).toBeTruthy()
  expect(await reads()).toHaveLength(length)
})
