import { combineReducers } from 'redux'
import { appReducers } from './appReducers'
import type { SessionAction } from './users/reducer'

const reduce = combineReducers(appReducers)
type State = ReturnType<typeof reduce>

const initial = reduce(undefined, { type: 'start' })

test('the application has its keys in their order', () => {
  expect(Object.keys(initial)).toEqual([
    'activitiesQelApp',
    'logsError',
    'apps',
    'appState',
    'article',
    'tooltips',
    'feed',
    'ranking',
    'dashboardLoads',
    'reward',
    'language',
    'groups',
    'users',
    'signOuts',
    'appStore',
    'forms',
    'clientApp',
    'snackbarReducer',
    'emailValidation',
    'flips',
  ])
})

test('an action that no slice knows changes no record', () => {
  expect(reduce(initial, { type: 'UNKNOWN' })).toBe(initial)
})

test('a save that says what is held changes no record', () => {
  const save = () => ({ type: 'UPDATE_USER_SETTINGS_SUCCESS', settings: { language: 'fr' } })
  const saved = reduce(initial, save())
  expect(saved.users.connected).toEqual({ client: { settings: { language: 'fr' } } })
  expect(reduce(saved, save())).toBe(saved)
})

test('signing out empties what belonged to the member', () => {
  const rows = [{ user: { _id: 'a1' } }]
  const { leaderboards } = initial.groups
  const filled = {
    ...initial,
    activitiesQelApp: { ...initial.activitiesQelApp, processing: [{}] },
    apps: { connected: [{ app: 'trackerone' }], init: true, isAndroidGPSGranted: true },
    feed: { ...initial.feed, byDates: [{ date: '2026-01-01', data: [] }], isFeedInit: true },
    ranking: { byUser: { connected: { rank: 1 }, loading: false, init: true } },
    reward: { ...initial.reward, byUser: { byCode: { A: { _id: 'e1' } }, codes: ['A'] } },
    groups: {
      ...initial.groups,
      group: { _id: 'b1' },
      leaderboards: {
        ...leaderboards,
        byUsers: { leaderboard: rows, pager: { page: 3, perPage: 20 }, position: { rank: 1 } },
        filterSelected: 'users',
        teamInit: true,
      },
    },
    users: {
      ...initial.users,
      connected: { _id: 'a1' },
      stats: { coins: 5 },
      loading: false,
      isFetchingUser: false,
      isFetchingUserError: true,
    },
    tooltips: { beginnerChallenge: { isClosed: true } },
  } as State
  expect(reduce(filled, { type: 'LOGOUT_USER_SUCCESS' })).toEqual({
    ...initial,
    signOuts: 1,
    article: { ...initial.article, resets: 1, round: 1 },
    feed: { ...initial.feed, isFeedInit: true },
    groups: {
      ...initial.groups,
      leaderboards: {
        ...leaderboards,
        byUsers: { leaderboard: [], pager: { page: 3, perPage: 20 }, position: {} },
      },
    },
    users: { ...initial.users, isFetchingUser: false, isFetchingUserError: true },
    tooltips: filled.tooltips,
  })
})

test('a failure is logged, and a member who is there after it counts', () => {
  const actions: SessionAction[] = [
    { type: 'GET_USER_REQUEST', id: 'a1' },
    { type: 'GET_USER_ERROR', isUnsettled: true },
    { type: 'GET_USER_SUCCESS', user: { _id: 'a1' } },
  ]
  const { logsError, users } = actions.reduce<State>(reduce, initial)
  expect(logsError).toEqual([actions[1]])
  expect(users).toMatchObject({ connected: { _id: 'a1' }, isFetchingUserError: true })
})

test('a message keeps what the next one leaves out, until it is hidden', () => {
  const shown = (payload: object) => ({ type: 'SHOW_SNACKBAR', payload })
  const first = reduce(initial, shown({ title: 'Saved', type: 'error' }))
  const second = reduce(first, shown({ title: 'Lost' }))
  expect(second.snackbarReducer).toEqual({
    ...initial.snackbarReducer,
    isVisible: true,
    title: 'Lost',
    type: 'error',
  })
  expect(reduce(second, { type: 'HIDE_SNACKBAR' }).snackbarReducer).toBe(initial.snackbarReducer)
})
