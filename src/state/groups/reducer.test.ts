import type { RankingRow } from '@/engine/utils/records'
import { LOGOUT_USER_SUCCESS } from '../shared/createReducer'
import { groupsReducer, initialState, type GroupsAction } from './reducer'

const after = (...actions: (GroupsAction | { type: typeof LOGOUT_USER_SUCCESS })[]) =>
  actions.reduce(groupsReducer, initialState)

const page = (number: number, ids: string[], total = 47) => ({
  teamId: 't1',
  pager: { page: number, perPage: 20 },
  leaderboard: {
    total,
    teams: ids.map(_id => ({
      group: Object.freeze({ _id }),
      user: Object.freeze({ _id }),
    })) as RankingRow[],
  },
})

test('another root group takes over nothing but the settings that it lacks', () => {
  const type = 'GET_USER_ROOT_GROUP_SUCCESS'
  const settings = { hasLiteFeatures: true }
  const paused = { type, group: { _id: 'a', isDeleted: true, settings } } as const
  expect(after(paused, { type, group: { _id: 'b' } }).group).toEqual({ _id: 'b', settings })
  expect(after(paused, { type, group: { _id: 'b', settings: {} } }).group.settings).toEqual({})
  expect(after(paused, { type, group: { _id: 'a' } }, { type }).group).toEqual(paused.group)
})

describe.each([
  ['GROUPS', 'byGroups', 'group'],
  ['USERS', 'byUsers', 'user'],
] as const)('the list of %s', (kind, list, field) => {
  const type = `GET_LEADERBOARD_BY_${kind}_SUCCESS` as const

  test('grows by further pages, and starts anew with a first one', () => {
    const pages = [page(1, ['old']), page(1, ['a']), page(2, ['b'])]
    const { leaderboard } = after(...pages.map(each => ({ type, ...each }))).leaderboards[list]
    expect(leaderboard.map(row => row[field])).toEqual(
      ['a', 'b'].map(_id => ({ _id, randomColor: expect.stringMatching(/^#[0-9A-F]{6}$/) })),
    )
  })

  test('can ask for a failed page again', () => {
    const more = { type: `GET_MORE_${kind}_TO_SHOW` } as const
    const failure = { type: `GET_LEADERBOARD_BY_${kind}_ERROR` } as const
    expect(after(more, more, failure).leaderboards[list].pager.page).toBe(2)
    expect(after(failure).leaderboards[list].pager.page).toBe(1)
  })
})

test("a team's pages keep its meta and the total of the first", () => {
  const type = 'GET_LEADERBOARD_BY_TEAMS_SUCCESS'
  const meta = { membersCount: 3 }
  const { t1 } = after(
    { type: 'GET_LEADERBOARD_BY_META_TEAMS_SUCCESS', teamId: 't1', meta },
    { type, ...page(1, ['a'], 5) },
    { type, ...page(3, ['b'], 9) },
  ).leaderboards.byTeams.byId
  expect(t1).toMatchObject({ meta, total: 5, pager: { page: 2 } })
  expect(t1?.leaderboard).toHaveLength(2)
})

test.each([LOGOUT_USER_SUCCESS, 'CHANGE_GROUP_SUCCESS'] as const)(
  '%s leaves only the pagers and the registration information',
  type => {
    const lasting: GroupsAction[] = [
      { type: 'GET_MORE_GROUPS_TO_SHOW' },
      { type: 'SAVE_GROUP_REGISTRATION_INFOS', code: 'DEMO', isSignup: true },
    ]
    const state = after(
      { type: 'SELECT_LEADERBOARD', leaderboard: 'users' },
      ...lasting,
      { type: 'GET_USER_ROOT_GROUP_SUCCESS', group: { _id: 'a' } },
      { type: 'GET_LEADERBOARD_BY_GROUPS_SUCCESS', ...page(1, ['a']) },
      { type: 'GET_LEADERBOARD_BY_TEAMS_SUCCESS', ...page(1, ['a']) },
      { type: 'GET_POSITION_BY_GROUPS_SUCCESS', position: { rank: 2 } },
      { type },
    )
    expect({ ...state, changes: undefined }).toEqual(after(...lasting))
  },
)
