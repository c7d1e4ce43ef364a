import { getBuildValue } from '@/config/build'
import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import { AnimatedFeedItem } from '../AnimatedFeedItem'
import { FeedDayHeader } from '../FeedDayHeader'
import { feedInputs, feedItem } from './sampleItems'

const picture = `${getBuildValue('ASSETS_URL')}/gallery/badge.png`
const run = { type: 'Running', distance: 8400, duration: 2700, points: 45, isValid: true }
const display = { title: 'Round the lake', badge: picture }
const finished = { display, calculationState: { finishedAt: '2026-06-01' } }
const collecting = (unit: string) => ({
  display,
  conditions: { unit, noObjective: true },
  calculationState: { successActivities: [{ [unit]: 183_900 }] },
})

const faces: [name: string, type: string, payload: object][] = [
  ['bonus', 'bonus', { bonusName: 'Seven days in a row', points: 70 }],
  ['activity after a bonus', 'activity', { ...run, hasBonus: true }],
  ['activity that was refused', 'activity', { ...run, isValid: false }],
  ['team joined', 'group', { name: 'Harbour Runners' }],
  ['team left', 'group', { name: 'Harbour Runners', isDeleted: true }],
  ['tracker', 'userApp', { name: 'trackerone' }],
  ['step tracker', 'userApp', { name: 'vandrel' }],
  ['rank', 'ranking', { month: 4, pointsPerMembersCount: { rank: 22 } }],
  ['reward', 'reward', { brand: 'Fieldgear', offer: 'A water bottle', imgLogo: picture }],
  ['reward without logo', 'reward', { brand: 'Fieldgear', offer: 'A water bottle' }],
  ['challenge, three times', 'challenge', { display, completionCounter: 3 }],
  ['challenge without badge', 'challenge', { display: { title: display.title } }],
  ['draw not seen yet', 'challenge', { ...finished, challengeType: 'instantWin' }],
  ['race under way', 'challenge', { display, challengeType: 'race' }],
  [
    'race that has ended',
    'challenge',
    { ...finished, challengeType: 'race', timeframe: { end: '2020-01-01' } },
  ],
  ['collected points', 'challenge', collecting('points')],
  ['collected distance', 'challenge', collecting('distance')],
  ['collected climb', 'challenge', collecting('climb')],
  ['collected time', 'challenge', collecting('duration')],
]

export const sections: GallerySection[] = [
  {
    name: 'Feed cards',
    render: () => (
      <Shelf>
        <Example name="day" width={342}>
          <FeedDayHeader date="2026-06-03" />
        </Example>
        {faces.map(([name, type, payload]) => (
          <Example key={name} name={name} width={342}>
            <AnimatedFeedItem {...feedInputs} activity={feedItem(type, payload)} withCoins />
          </Example>
        ))}
      </Shelf>
    ),
  },
]
