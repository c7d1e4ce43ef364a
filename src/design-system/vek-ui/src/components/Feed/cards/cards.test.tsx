import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { startStore } from '@/start/testing/sampleClub'
import { AnimatedFeedItem, type AnimatedFeedItemProps } from '../AnimatedFeedItem'
import { feedInputs, feedItem } from './sampleItems'

const draw = async (type: string, payload: object, inputs?: Partial<AnimatedFeedItemProps>) =>
  renderScreen(
    <AnimatedFeedItem {...feedInputs} {...inputs} activity={feedItem(type, payload)} />,
    {
      store: await startStore(),
    },
  )

const texts = () =>
  screen
    .UNSAFE_queryAllByType(Text)
    .map(({ props }) => [props.children].flat().join(''))
    .filter(Boolean)
    .join('|')

const display = { title: 'Lake: 2026' }
const collecting = (unit: string, successActivities?: object) => ({
  display,
  challengeType: 'charity',
  conditions: { unit },
  calculationState: { successActivities },
})
const draw3June = {
  display,
  challengeType: 'instantWin',
  calculationState: { finishedAt: '2026-06-03' },
}
const run = { type: 'Running', distance: 5000, duration: 1500, points: 27 }

test.each<[string, object, string, Partial<AnimatedFeedItemProps>?]>([
  ['activity', { ...run, isValid: true }, 'Running|5 km - 25:00|5|27', { withCoins: true }],
  ['activity', run, 'Running|5 km - 25:00|-|-', { withCoins: true }],
  ['activity', { ...run, isValid: true }, 'Running|5 km - 25:00', { hasPointsFeature: false }],
  ['activity', { points: 3 }, ''],
  [
    'bonus',
    { bonusName: 'SEVEN days in a row', points: 70 },
    'Seven days in a row',
    { hasPointsFeature: false },
  ],
  ['bonus', { points: 70 }, '70'],
  ['userApp', {}, ''],
  ['ranking', { month: 1 }, ''],
  [
    'ranking',
    { month: 1, pointsPerMembersCount: { rank: 22 } },
    'Ranking of February|You finished 22nd|22|nd',
  ],
  ['challenge', {}, 'Challenge completed'],
  ['challenge', collecting('distance', [{ distance: 1_234_990 }]), 'Lake: 2026|1,234 km collected'],
  [
    'challenge',
    collecting('distance', { distance: 12_990 }),
    'Lake: 2026|7.46 miles collected',
    { userMeasurementSystem: 'imperial' },
  ],
  [
    'challenge',
    collecting('climb', [{ climb: 8_640 }]),
    'Lake: 2026|8,64 km of climb collected',
    { appLanguage: 'fr' },
  ],
  ['challenge', collecting('points', []), 'Lake: 2026|0 points collected'],
  ['challenge', collecting('duration'), 'Lake: 2026|0 d 0 h 0 min collected'],
  [
    'challenge',
    { ...draw3June, lastSeenAt: '2026-06-02' },
    'Challenge completed|Lake: 2026|See if I have won',
  ],
  ['challenge', { ...draw3June, lastSeenAt: '2026-06-03' }, 'Challenge completed|Lake: 2026'],
  [
    'challenge',
    { display: { ...display, fr: { title: 'Lac' } } },
    'Challenge completed|Lac',
    { appLanguage: 'fr' },
  ],
  [
    'challenge',
    { display: { ...display, fr: { title: 'Lac' } } },
    'Challenge completed|Lac',
    { appLanguage: 'de', defaultLanguage: 'fr' },
  ],
  ['weather', { name: 'rain' }, ''],
])('a card of %s with %j reads "%s"', async (...[type, payload, expected, inputs]) => {
  await draw(type, payload, inputs)
  expect(texts()).toBe(expected)
})

const race = { challengeType: 'race' }

test.each<[string, object, RegExp, string, object?]>([
  [
    'challenge',
    {},
    /completed/,
    'challengeDetailsScreen',
    { id: 'id', showTabBar: false, challengePreview: {} },
  ],
  ['challenge', race, /Provisional/, 'raceRankingsScreen', { id: 'id' }],
  [
    'challenge',
    { ...race, timeframe: { end: '2020-01-01' } },
    /Final/,
    'raceResultsScreen',
    { id: 'id' },
  ],
  [
    'reward',
    {},
    /reward/,
    'rewardDetailsScreen',
    { id: 'id', redeemed: true, pageViewType: 'Reward' },
  ],
  ['group', { name: 'Owls' }, /joined Owls/, 'generalLeaderboardScreen'],
])('a card of %s with %j leads from %s to %s', async (...[type, payload, text, ...target]) => {
  const openScreen = jest.fn()
  await draw(type, payload, { openScreen })
  fireEvent.press(screen.getByText(text))
  expect(openScreen.mock.calls).toEqual([target])
})

test.each(['group', 'reward'])('a card of %s is no button without its screen', async type => {
  await draw(type, { name: 'Owls' }, { hasScreen: () => false })
  expect(screen.getByRole('button')).toBeDisabled()
})

test('an item that its card cannot read leaves a gap, which the next item fills', async () => {
  const complaint = jest.spyOn(console, 'error').mockImplementation(() => {})
  const { redraw } = await draw('userApp', { name: 7 })
  expect(texts()).toBe('')
  redraw(<AnimatedFeedItem {...feedInputs} activity={feedItem('userApp', { name: 'apple' })} />)
  expect(texts()).toContain('Apple is connected')
  complaint.mockRestore()
})
