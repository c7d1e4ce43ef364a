import { translateInto } from '../testTranslate'
import { filtersUtils, getAllowedSorts } from './index'

const { parseFilters, applyFiltersRestrictions, buildGroupingHierarchy } = filtersUtils
const choice = { sport: 'Running', grouping: 'allUsers', period: 'none', sort: 'points' }

describe('the query of a leaderboard', () => {
  afterEach(() => jest.useRealTimers())

  test.each([
    ['2024-12-31T12:00:00', 'week', { week: 1, year: 2025, progress: 'week' }],
    ['2024-12-31T12:00:00', 'lastWeek', { week: 52, year: 2024, progress: 'week' }],
    ['2021-01-03T12:00:00', 'week', { week: 53, year: 2020, progress: 'week' }],
    ['2025-01-31T12:00:00', 'lastMonth', { month: 11, year: 2024, progress: 'month' }],
    ['2025-03-31T12:00:00', 'lastMonth', { month: 1, year: 2025, progress: 'month' }],
    ['2025-03-31T12:00:00', 'lastYear', { year: 2024, progress: 'year' }],
    ['2025-03-31T12:00:00', 'none', {}],
  ])('on %s for "%s" holds %j', (now, period, query) => {
    jest.useFakeTimers({ now: new Date(now) })
    expect(parseFilters({ filters: { ...choice, period } })).toEqual({
      sport: 'Running',
      rankingType: 'users',
      ...query,
      sort: '-points',
    })
  })

  test.each([
    ['groupsTopParent', { subgroup: false }, { subgroup: false }],
    [
      'groupsChildren',
      { parent: 'P', subgroup: true },
      { topParentChallenge: 'P', subgroup: true },
    ],
    ['allGroupsChildren', { subgroup: true }, { subgroup: true }],
    ['users', { topParent: 'P' }, { topParentChallenge: 'P' }],
  ])('for "%s" names the groups %j, in a challenge %j', (grouping, query, inChallenge) => {
    const filters = { ...choice, grouping, sport: 'ALL', calculationMethod: 'PerMembersCount' }
    const rankingType = grouping === 'users' ? 'users' : 'groups'
    const rest = { rankingType, sort: '-pointsPerMembersCount' }
    const options = { filters, userParentGroupId: 'P' }
    expect(parseFilters(options)).toEqual({ ...rest, ...query })
    const ofChallenge = { ...options, challengeId: 'C', filters: { ...filters, period: 'week' } }
    expect(parseFilters(ofChallenge)).toEqual({ ...rest, ...inChallenge, challengeId: 'C' })
    expect(ofChallenge.filters).toMatchObject({ period: 'none', sport: 'all' })
  })

  test('names one team where there is one, and a category where the sport is none', () => {
    const options = { userParentGroupId: 'P', subGroupId: 'S', sportFilters: { Running: true } }
    const filters = { ...choice, grouping: 'users', sport: 'runningCategory' }
    expect(parseFilters({ ...options, filters })).toEqual({
      sportCategory: 'runningCategory',
      rankingType: 'users',
      group: 'S',
      sort: '-points',
    })
  })

  test('needs a sport', () => {
    expect(() => parseFilters({ filters: {} })).toThrow()
  })
})

test.each([
  [
    { grouping: 'users', calculationMethod: 'PerMembersCount' },
    true,
    { calculationMethod: 'total' },
  ],
  [{ grouping: 'groupsChildren', calculationMethod: 'PerMembersCount' }, true, {}],
  [{ sport: 'Walking', sort: 'distance' }, true, { sort: 'points' }],
  [{ sport: 'Walking', sort: 'distance' }, false, { sort: 'steps' }],
  [{ sport: 'Walking', sort: 'points' }, false, {}],
  [{ sport: 'all', sort: 'climb' }, false, { sort: 'activitiesCount' }],
  [{ sport: 'Yoga', sort: 'climb' }, true, { sort: 'points' }],
  [{ sport: 'Yoga', sort: 'climb' }, false, { sort: 'activitiesCount' }],
  [{ sport: 'Yoga', sort: 'activitiesCount' }, true, {}],
])('%j with a points unit (%s) changes %j', (change, hasPointsUnit, corrected) => {
  const filters = { ...choice, calculationMethod: 'total', ...change }
  expect(applyFiltersRestrictions({ filters, hasPointsUnit })).toEqual({ ...filters, ...corrected })
})

test.each(['All', 'ALL', 'Yoga', undefined])('the sport %s has the sorts of "All"', sport => {
  expect(getAllowedSorts(sport)).toEqual(['points', 'activitiesCount'])
})

test('a tap leads from companies over the first middle level to members', () => {
  const grouping = {
    groupsTopParent: true,
    allUsers: true,
    allGroupsChildren: true,
    groupsChildren: true,
    users: true,
  }
  const middle = { next: 'users', previous: 'groupsTopParent' }
  expect(buildGroupingHierarchy({ groupingConfig: grouping })).toEqual({
    groupsTopParent: { next: 'allUsers' },
    allUsers: middle,
    allGroupsChildren: middle,
    groupsChildren: middle,
    users: { previous: 'groupsChildren' },
  })
  const groupingConfig = { groupsTopParent: true, allUsers: 'true', users: true }
  expect(buildGroupingHierarchy({ groupingConfig })).toEqual({
    groupsTopParent: { next: 'users' },
    users: { previous: 'groupsTopParent' },
  })
  expect(() => buildGroupingHierarchy({})).toThrow()
})

test('the panel offers sports by name and only the groupings that the member has', () => {
  const featureConfig = {
    sport: { default: 'All', Walking: true, Cycling: false, All: true },
    grouping: { default: 'users', groupsTopParent: true, groupsChildren: true, users: false },
  }
  const panel = filtersUtils.buildFilterConfig({
    featureConfig,
    hasLiteFeatures: true,
    t: translateInto('fr'),
  })
  expect(panel.sport.map(({ label }) => label)).toEqual(['Tous', 'Marche', 'Vélo'])
  expect(panel.grouping).toEqual({
    key: 'grouping',
    label: 'Regrouper par',
    options: [{ key: 'users', value: 'users', label: 'Membres', isEnabled: false }],
  })
  expect(panel.sort.options).toEqual([])
  expect(filtersUtils.getDefaultSelectedFilters({ featureConfig })).toEqual({
    sport: 'All',
    grouping: 'users',
    display: {},
  })
})
