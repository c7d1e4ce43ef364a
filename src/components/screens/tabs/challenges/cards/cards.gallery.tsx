import { dayjs } from '@/config/dates'
import type { Challenge, UserChallenge } from '@/engine/utils/records'
import { Stage } from '@/shell/kit/ScreenHeader/headers.gallery'
import { Example, samplePicture, Shelf, type GallerySection } from '@/utils/gallery'
import { ChallengeCartridgePlaceholders } from './ChallengeCartridgePlaceholders'
import { NoActiveChallenges, RegisteredToAllChallenges } from './emptyStates'
import { LargeChallengeCard } from './LargeChallengeCard'
import { LargeChallengeCardPlaceholder } from './LargeChallengeCardPlaceholder'
import { RegisteredChallengeCartridge } from './RegisteredChallengeCartridge'

const days = (start: number, end: number) => ({
  start: dayjs().add(start, 'day').toISOString(),
  end: dayjs().add(end, 'day').toISOString(),
})

const sample = (own: Partial<UserChallenge>, fields?: Partial<Challenge>): Challenge => ({
  _id: 'sample',
  conditions: { unit: 'distance', minDistance: 40_000 },
  display: {
    badge: samplePicture('logo'),
    cover: samplePicture('landscape-2'),
    excerpt: 'Every step counts',
    title: 'Spring challenge',
    type: 'Running',
  },
  timeframe: days(-3, 12),
  userChallenge: { _id: 'own', completionCounter: 0, progression: 60, ...own },
  ...fields,
})

const done: Partial<UserChallenge> = {
  status: 'SUCCESS',
  completionCounter: 3,
  calculationState: { isFinished: true },
}
const draw = { tags: ['instantWin'], registration: { user: true, canBeRestarted: true } }

const cartridges = {
  running: sample({}),
  finished: sample(done),
  missed: sample({}, { timeframe: days(-12, -3) }),
  future: sample({}, { timeframe: days(3, 12) }),
  repeated: sample(
    { calculationState: { repeat: 3 } },
    { conditions: { minPoints: 50, repeat: 5 } },
  ),
  'open-ended': sample(
    {},
    {
      conditions: { unit: 'distance', noObjective: true },
      groupChallenge: {
        _id: 'all',
        calculationState: { successActivities: [{ distance: 1_234_990 }] },
      },
    },
  ),
  'race that was run': sample(done, { challengeType: 'race' }),
  'draw, not won': sample(done, draw),
  'draw, won': sample(done, { ...draw, hasWon: true }),
}

const cards = { running: cartridges.running, future: cartridges.future }

const Cartridges = () => (
  <Shelf>
    {Object.entries(cartridges).map(([name, challenge]) => (
      <Example key={name} name={name} width={342}>
        <RegisteredChallengeCartridge challenge={challenge} />
      </Example>
    ))}
    <Example name="placeholders" width={342}>
      <ChallengeCartridgePlaceholders />
    </Example>
  </Shelf>
)

const stagedCards = Object.entries(cards).map(([name, challenge]) => (
  <Stage
    height={396}
    key={name}
    name={name}
    screen={() => <LargeChallengeCard challenge={challenge} />}
  />
))

const LargeCards = () => (
  <Shelf>
    {stagedCards}
    <Example name="placeholder" width={342}>
      <LargeChallengeCardPlaceholder />
    </Example>
    <Example name="registered to all" width={342}>
      <RegisteredToAllChallenges />
    </Example>
    <Example name="no open challenge" width={342}>
      <NoActiveChallenges />
    </Example>
  </Shelf>
)

export const sections: GallerySection[] = [
  { name: 'Challenge cartridges', render: () => <Cartridges /> },
  { name: 'Large challenge cards', render: () => <LargeCards /> },
]
