import type { LeaderboardFeatures } from '@/engine/utils/records'
import { setUp, type LeaderboardInputs } from './setUp'

const all = {
  groupsTopParent: true,
  allUsers: true,
  allGroupsChildren: true,
  groupsChildren: true,
  users: true,
}

const boardOf = (
  features: LeaderboardFeatures,
  inputs: Partial<LeaderboardInputs> = {},
  hasLiteFeatures = false,
) =>
  setUp(
    { leaderboardType: 'general', ...inputs },
    {
      features: {
        sport: { default: 'All', All: true },
        calculationMethod: { default: 'PerMembersCount' },
        ...features,
      },
      hasLiteFeatures,
      parentGroupId: 'company',
      storedFilters: null,
      team: { _id: 'team', parent: 'company' },
    },
  )!

test.each([
  ['groupsTopParent', { screenGrouping: 'users' }, false, 'groupsTopParent', 'PerMembersCount'],
  ['groupsTopParent', { subTeamId: 'other' }, false, 'users', 'total'],
  ['groupsTopParent', { screenGrouping: 'users' }, true, 'users', 'total'],
  ['groupsTopParent', {}, true, 'allUsers', 'total'],
  ['users', { isTeamChallenge: true }, true, 'groupsTopParent', 'PerMembersCount'],
])(
  'the default %s with %j (lite: %s) starts on %s, %s',
  (usual, inputs, isLite, grouping, calculationMethod) => {
    const { start } = boardOf({ grouping: { default: usual, ...all } }, inputs, isLite)
    expect(start.filters).toMatchObject({ calculationMethod, grouping })
  },
)

test.each([
  [{ grouping: all }, 'groupsTopParent', 'groupsChildren'],
  [{ grouping: all }, 'allGroupsChildren', 'users'],
  [{ grouping: { ...all, groupsChildren: false } }, 'groupsTopParent', 'users'],
  [{ grouping: { groupsTopParent: true, allUsers: true } }, 'groupsTopParent', undefined],
  [
    { grouping: all, groupingHierarchy: { groupsTopParent: { next: 'allUsers' } } },
    'groupsTopParent',
    'allUsers',
  ],
])('under %j a tap leads from %s to %s', (features, from, next) => {
  expect(boardOf(features as LeaderboardFeatures).getNextGrouping(from)).toBe(next)
})

test('settings that are null read as absent', () => {
  const nulls = {
    display: { isFiltersDisplayed: null },
    period: null,
    sort: null,
    specificOptions: { rankingWithinChallenge: { grouping: null } },
  }
  const features = { grouping: all, ...nulls } as unknown as LeaderboardFeatures
  const board = boardOf(features, { leaderboardType: 'rankingWithinChallenge' })
  expect(board.getOptions()).toMatchObject({ period: { options: [] }, sort: { options: [] } })
  expect(board.display).toEqual({})
})

test("the screen's sort is offered although the client's table lacks it", () => {
  const board = boardOf({ grouping: all, sort: { points: true } }, { screenSort: 'climb' })
  expect(board.getOptions().sort.options).toMatchObject([
    { key: 'points' },
    { key: 'climb', isEnabled: true },
  ])
})
