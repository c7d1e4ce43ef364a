import type { Challenge, UserChallengeStatus } from '../records'
import { translateInto } from '../testTranslate'
import { challengeUtils } from './index'

const START = Date.parse('2024-03-10T08:00:00Z')
const END = Date.parse('2024-03-20T08:00:00Z')
const timeframe = { start: '2024-03-10T08:00:00Z', end: '2024-03-20T08:00:00Z' }
const BEFORE = START - 3_600_000
const DURING = START + 1
const AFTER = END + 3_600_000

const setClock = (now: number) => jest.useFakeTimers({ now })
afterEach(() => jest.useRealTimers())

const alone = (status?: UserChallengeStatus): Partial<Challenge> =>
  status ? { userChallenge: { _id: 'u', status } } : {}
const inGroup = (status?: UserChallengeStatus): Partial<Challenge> => ({
  registration: { group: true },
  // Groups enter this challenge, so the member's own participation must not count.
  userChallenge: { _id: 'u', status: 'SUCCESS' },
  groupChallenge: status && { _id: 'g', status, isCurrentUserRegistered: true },
})

test.each([
  [BEFORE, alone(), 'not_started_not_registered'],
  [BEFORE, alone('ON_GOING'), 'not_started_registered'],
  [DURING, alone(), 'started_not_registered'],
  [DURING, alone('ON_GOING'), 'started_registered'],
  [DURING, alone('SUCCESS'), 'started_finisher'],
  [AFTER, alone(), 'finished_not_registered'],
  [AFTER, alone('FINISH'), 'finished_not_finisher'],
  [AFTER, alone('SUCCESS'), 'finished_finisher'],
  [AFTER, alone('ON_GOING'), 'unknown'],
  [START, alone('ON_GOING'), 'unknown'],
  [DURING, alone('WAITING'), 'unknown'],
  [DURING, inGroup('WAITING'), 'started_registered'],
  [BEFORE, inGroup(), 'not_started_not_registered'],
])('at %d %j is %s', (now, participation, state) => {
  setClock(now)
  expect(challengeUtils.getChallengeState({ timeframe, ...participation })).toBe(state)
})

test('without a start or an end there is no state', () => {
  expect(challengeUtils.getChallengeState({ timeframe: { start: timeframe.start } })).toBe(
    'unknown',
  )
  expect(challengeUtils.getChallengeState(undefined)).toBe('unknown')
})

test.each([
  [START, {}, 'current'],
  [END, {}, 'current'],
  [AFTER, {}, 'past'],
  [BEFORE, {}, 'future'],
  [DURING, { end: '' }, 'unknown'],
  [DURING, { end: 'soon' }, 'future'],
])('at %d a timeframe with %j is %s', (now, change, status) => {
  setClock(now)
  expect(challengeUtils.getChallengeTimeframeStatus({ ...timeframe, ...change })).toBe(status)
})

test.each([
  [START - 86_400_000 * 45, {}, 'Starts in 45\u00a0d'],
  [START - 3_000_000, {}, 'Starts in 50\u00a0min'],
  [START - 100, {}, ''],
  [END - 183_845_000, {}, '2\u00a0d 3\u00a0h 4\u00a0min 5\u00a0s'],
  [AFTER, {}, 'Over'],
  [BEFORE, { end: undefined }, '0\u00a0d 0\u00a0h 0\u00a0min 0\u00a0s'],
  [BEFORE, { end: 'soon' }, ''],
])('at %d a timeframe with %j reads "%s"', (now, change, text) => {
  setClock(now)
  const options = { ...timeframe, ...change, t: translateInto('en') }
  expect(challengeUtils.getChallengeTimeframeLiteral(options)).toBe(text)
})

test('the time since the end is negative', () => {
  setClock(AFTER)
  expect(challengeUtils.getChallengeTimeframeData(timeframe)).toEqual({
    timeframe: 'past',
    days: 0,
    hours: -1,
    minutes: 0,
    seconds: 0,
  })
})

test.each([
  [undefined, '2024-03-10T08:00:00Z', null],
  ['2024-03-10T08:00:00Z', undefined, false],
  ['2024-03-10T08:00:01Z', '2024-03-10T08:00:00Z', true],
  ['2024-03-10T08:00:00Z', '2024-03-10T08:00:00Z', false],
])('seen at %s, finished at %s: %s', (lastSeenAt, finishedAt, hasSeen) => {
  const userChallenge = { metaData: { lastSeenAt }, calculationState: { finishedAt } }
  expect(challengeUtils.getHasSeenInstantWin(userChallenge)).toBe(hasSeen)
})

test.each<[Pick<Challenge, 'conditions' | 'userChallenge' | 'groupChallenge'>, number, string]>([
  [{}, 0, '0%'],
  [{ userChallenge: { _id: 'u', status: 'SUCCESS', progression: 40 } }, 100, '100%'],
  [{ userChallenge: { _id: 'u', status: 'ON_GOING', progression: 129.5 } }, 130, '130%'],
  [
    {
      conditions: { repeat: 5 },
      userChallenge: { _id: 'u', progression: 90 },
      groupChallenge: { _id: 'g', progression: 60, calculationState: { repeat: 3 } },
    },
    60,
    '3/5',
  ],
])('%j has come to %d per cent, shown as %s', (challenge, percentage, text) => {
  const { challengeProgression, progression, progressValue, progressFormat } =
    challengeUtils.getChallengeProgression(challenge)
  expect(challengeProgression).toBe(percentage)
  expect(progressFormat(progressValue(progression))).toBe(text)
})

test('groups that enter a challenge are counted by the challenge, members by its statistics', () => {
  const stats = { users: { SUCCESS: { total: 4 }, ON_GOING: { total: 6 } } }
  expect(challengeUtils.getChallengeStats({ challenge: { participants: 57 }, stats })).toEqual({
    participants: 10,
    finishers: 4,
  })
  const challenge = { participants: 57, registration: { group: true } }
  expect(challengeUtils.getChallengeStats({ challenge, stats }).participants).toBe(57)
})

test('totals without numbers read as zeros', () => {
  expect(challengeUtils.formatSuccessActivities({ activities: {} })).toMatchObject({
    points: '0',
    distance: '0,00',
    climb: 0,
    duration: { days: 0, hours: 0 },
  })
  expect(
    challengeUtils.formatSuccessActivities({
      activities: { distance: 12_345_600, points: 1499.6, duration: 3_888_000 },
    }),
  ).toMatchObject({ points: '1 500', distance: '12 345,60', duration: { days: 45, months: 0 } })
  expect(challengeUtils.formatSuccessActivities({})).toBeNull()
})

test.each([
  [{ unit: 'distance', minDistance: 5, maxDistance: 9 }, ['distance'], 'distance', true],
  [{ minPoints: 100, minDistance: 5000 }, ['points', 'distance'], 'points', false],
  [{ unit: 'climb', combinations: [{}] }, [], 'points', true],
  [{ minClimb: 5, repeat: 2 }, ['climb'], 'climb', false],
  [undefined, [], 'points', true],
] as const)('%j measures %j, ranked by %s', (conditions, names, single, isOneLine) => {
  const given = conditions as Challenge['conditions']
  expect(challengeUtils.getChallengeConditions(given)).toEqual(names)
  expect(challengeUtils.getSingleCondition(given)).toBe(single)
  expect(challengeUtils.shouldDisplayLiteralProgression({ conditions: given })).toBe(isOneLine)
})
