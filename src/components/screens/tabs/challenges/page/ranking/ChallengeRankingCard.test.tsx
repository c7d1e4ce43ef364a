import { screen, waitFor } from '@testing-library/react-native'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import type { Challenge } from '@/engine/utils/records'
import { renderScreen } from '@/start/testing/renderScreen'
import { RankingStatisticsService } from '@/state'
import { formatContributionScore } from '../useGroupChallengeContribution'
import { ChallengeRankingCard } from './ChallengeRankingCard'

const SLOWLY = { timeout: 20_000 }
const days = (...offsets: [number, number]) => {
  const [start, end] = offsets.map(day => new Date(Date.now() + day * 86_400_000).toISOString())
  return { timeframe: { start, end } }
}
const ranked = { ...days(-5, 5), leaderboard: { isApplicableToGeneralRanking: true } }
const offices = { ...ranked, _id: idOf('d', 17), registration: { group: true } }
const lifeboats = {
  ...ranked,
  _id: idOf('d', 18),
  conditions: { unit: 'distance', noObjective: true },
}
const card = (challenge: object) => <ChallengeRankingCard challenge={challenge as Challenge} />

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation())
afterEach(() => jest.restoreAllMocks())

test.each([
  ['before the start', { ...offices, ...days(2, 5) }, [/ranking opens/]],
  ['running', lifeboats, [/has contributed/, /^\d+ km$/, 'Provisional ranking']],
  ['running without the group', offices, ['Off you go!', /Every activity/, 'Provisional ranking']],
  ['over', { ...lifeboats, ...days(-5, -1) }, [/In all/, /^\d+ km$/, 'Final ranking']],
  ['without dates', { ...lifeboats, timeframe: undefined }, [/you have contributed/, /^\d+ km$/]],
  ['not ranked', { ...lifeboats, leaderboard: {} }, []],
])('the card of a challenge that is %s', async (_case, challenge, texts) => {
  const load = jest.spyOn(RankingStatisticsService, 'getUserGroupChallengeContribution')
  renderScreen(card(challenge), { store: await startStore(1) })
  await waitFor(() => load.mock.results[0]!.value, SLOWLY)
  for (const text of texts) await screen.findByText(text, {}, SLOWLY)
  expect(screen.queryAllByText(/./)).toHaveLength(texts.length)
})

test("another challenge never shows the first one's value, also when its answer has no row", async () => {
  const { redraw } = renderScreen(card(lifeboats), { store: await startStore(1) })
  await screen.findByText(/^\d+ km$/, {}, SLOWLY)
  await services.arm('/rankings', { body: {} })
  const load = jest.spyOn(RankingStatisticsService, 'getUserGroupChallengeContribution')
  redraw(card(offices))
  expect(screen.getByText('Off you go!')).toBeTruthy()
  await expect(load.mock.results[0]!.value).rejects.toThrow('Statistics not found')
  expect(screen.getByText('Off you go!')).toBeTruthy()
})

test('a contribution is told with its unit', async () => {
  await startStore()
  const cases = [
    [1, 'points', 'metric', '1 point'],
    [1200, 'points', 'metric', '1,200 points'],
    [12_345, 'distance', 'metric', '12 km'],
    [12_345, 'distance', 'imperial', '7.67 miles'],
    [300, 'climb', 'metric', '300 m of climb'],
    [9000, 'steps', 'metric', '9,000 steps'],
    [3725, 'duration', 'metric', '1:02:05'],
  ] as const
  for (const [score, unit, system, text] of cases) {
    expect(formatContributionScore(score, unit, system, 'en')).toBe(text)
  }
})
