import type { ActivityRecord, FeedItem, FeedPayloads } from '@/engine/utils/records'

import type { World } from '../world'
import { idOf } from './sample'

export const BUSY_MEMBER = idOf('a', 71)

const LENGTH = 1000
const HOURS_APART = 5

const made = new WeakMap<World['challenges'], FeedItem[]>()

/**
 * A long feed with the kinds of items that Ann's feed lacks. The items exist only here, so they
 * change no rankings or totals.
 */
export const getBusyFeed = (world: World): FeedItem[] => {
  const items = made.get(world.challenges) ?? createItems(world)
  made.set(world.challenges, items)
  return items
}

type Undated = Omit<FeedItem, 'date'>

const createItems = (world: World) => {
  const now = Date.now()
  const faces = createFaces(world)
  return Array.from({ length: LENGTH }, (_, index) => {
    const date = new Date(now - 60_000 - index * HOURS_APART * 3_600_000).toISOString()
    // Besides activities, the first pages show every other kind of item. Later, one item in ten is
    // no activity.
    const step = index < 2 * faces.length ? 2 : 10
    const face = index % step === 1 ? faces[Math.floor(index / step) % faces.length] : undefined
    return { ...(face ?? activity(index, date)), date } as FeedItem
  })
}

const activity = (index: number, date: string): Undated => {
  const [type, pace] = sports[index % sports.length] ?? sports[0]
  const minutes = 20 + (index % 47)
  const isValid = index % 50 !== 8
  const payload = {
    type,
    date,
    duration: minutes * 60,
    distance: minutes * pace,
    points: isValid ? minutes : 0,
    isValid,
    issues: [],
    app: { name: 'trackerone', label: 'Tracker One' },
  } as ActivityRecord
  return { type: 'activity', resourceId: idOf('ab', index + 1), payload }
}

/** Sports with their speed in metres per minute. */
const sports = [
  ['Running', 175],
  ['Cycling', 380],
  ['Swimming', 40],
] as const

const createFaces = (world: World): Undated[] => {
  const challenges = [...world.challenges.values()]
  const plain = challenges.filter(({ challengeType, tags }) => !challengeType && !tags?.length)
  const race = challenges.find(({ challengeType }) => challengeType === 'race')
  const challenge = (
    of: (typeof challenges)[number] | undefined,
    payload: FeedPayloads['challenge'],
  ): Undated => ({
    type: 'challenge',
    resourceId: of?._id,
    payload: { display: of?.display, ...payload },
  })
  const totals = { points: 12_480, distance: 1_234_560, climb: 8_640, duration: 183_900 }
  const collecting = (['points', 'distance', 'climb', 'duration'] as const).map((unit, index) =>
    challenge(plain[index + 1], {
      conditions: { unit, noObjective: true },
      calculationState: { successActivities: [totals] },
    }),
  )
  return [
    { type: 'group', resourceId: idOf('b', 12), payload: { name: 'Night Owls', isDeleted: true } },
    { type: 'userApp', resourceId: 'vandrel', payload: { name: 'vandrel' } },
    { type: 'userApp', resourceId: 'apple', payload: { name: 'apple' } },
    {
      type: 'reward',
      resourceId: idOf('e', 1),
      payload: { brand: 'Fieldgear', offer: 'A water bottle' },
    },
    challenge(plain[0], { display: { title: plain[0]?.display?.title } }),
    challenge(plain[0], { completionCounter: 3 }),
    ...collecting,
    challenge(race, {
      challengeType: 'race',
      timeframe: { ...race?.timeframe, end: new Date(Date.now() + 86_400_000).toISOString() },
    }),
    {
      type: 'bonus',
      resourceId: idOf('4', 9),
      payload: { bonusName: 'Seven days in a row', points: 70 },
    },
    {
      type: 'ranking',
      resourceId: idOf('4', 10),
      payload: { month: 1, pointsPerMembersCount: { rank: 23 } },
    },
  ]
}
