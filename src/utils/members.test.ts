import {
  getUserGroupParams,
  getUserInitials,
  isChallengePreRegistered,
  sortUserStats,
} from './members'

test.each([
  ['Ann  Lee', 'AL'],
  ['Ann Mary Lee', 'AML'],
  ['ann', 'a'],
  ['', '??'],
  [undefined, '??'],
])('the initials of %p are %p', (name, initials) => {
  expect(getUserInitials(name)).toBe(initials)
})

test('gives the ids of team and company that are asked for', () => {
  const user = { groups: [{ group: { _id: 'b2', parent: 'b1' } }] }
  expect(getUserGroupParams({ user, params: ['groupId', 'parentId'] })).toEqual({
    groupId: 'b2',
    parentId: 'b1',
  })
  expect(getUserGroupParams({ user, params: ['parentId', 'name'] })).toEqual({ parentId: 'b1' })
  expect(getUserGroupParams({ user: {}, params: ['groupId'] })).toEqual({})
})

test('orders the figures of a profile', () => {
  const userStats = {
    aggregations: [
      { type: 'Yoga', count: 4 },
      { type: 'Workout', count: 9 },
      { type: 'Running', count: 0 },
      { type: 'Walking', count: 2, steps: 8000, gradient: ['#111111', '#222222'] },
      { type: 'Wheelchair', count: 1, steps: 300 },
    ],
    distanceSum: 0,
    pointsSum: 50,
  }
  const rows = sortUserStats({ userStats, statsItems: ['pointsSum', 'distanceSum'] })
  expect(rows.map(({ type, value }) => [type, value])).toEqual([
    ['points', 50],
    ['steps', 8000],
    ['pushes', 300],
    ['distance', 0],
    ['walking', 2],
    ['yoga', 4],
    ['wheelchair', 1],
    ['workout', 9],
  ])
  expect(rows[1]?.gradient).toEqual(['#111111', '#222222'])
  const [first] = sortUserStats({ userStats, statsItems: [], contextOrder: ['yoga'] })
  expect(first?.type).toBe('yoga')
})

test('the country does not count as missing before a race', () => {
  const registrationConfig = { gender: 'user.gender', country: 'user.locations.country' }
  const isReady = (user?: object) => isChallengePreRegistered({ user, registrationConfig })
  expect([isReady({ gender: 'F' }), isReady({ gender: '' }), isReady()]).toEqual([
    true,
    false,
    false,
  ])
  expect(isChallengePreRegistered({})).toBe(true)
})
