import {
  contributorsOf,
  countedActivities,
  isInstantWin,
  isOver,
  membersOf,
  progressOf,
  totalsOf,
} from './participations'
import type { Participation, StoredActivity, StoredChallenge, StoredFeedItem, World } from './world'

// How participations are finished, win their prize or are reopened.

/**
 * Finishes the participations whose objective is reached. In the sample records, all start as
 * ongoing.
 */
export const settleParticipations = (world: World) => {
  for (const participation of world.participations) updateParticipation(world, participation, true)
}

/** Updates all participations of a member after one of their activities was added or deleted. */
export const updateParticipationsOf = (world: World, userId: string) => {
  for (const participation of world.participations) {
    const challenge = world.challenges.get(participation.challenge)
    if (!challenge || isOver(challenge)) continue
    if (contributorsOf(world, challenge, participation).includes(userId)) {
      updateParticipation(world, participation)
    }
  }
}

const updateParticipation = (world: World, participation: Participation, isPast = false) => {
  const challenge = world.challenges.get(participation.challenge)
  if (!challenge || participation.isSetByHand) return
  const counted = countedActivities(world, challenge, participation)
  const isEnough = (activities: StoredActivity[]) =>
    progressOf(challenge.conditions ?? {}, totalsOf(activities)).progression >= 100
  const isFinished = participation.status === 'SUCCESS'
  if (!isFinished && isEnough(counted)) {
    const inOrder = counted.sort((one, other) => one.date.localeCompare(other.date))
    const last = inOrder.find((_, index) => isEnough(inOrder.slice(0, index + 1)))
    finish(world, challenge, participation, { finishedAt: isPast ? last?.date : undefined })
  }
  if (isFinished && !isEnough(counted)) reopen(world, participation)
}

export const finish = (
  world: World,
  challenge: StoredChallenge,
  participation: Participation,
  { finishedAt = new Date().toISOString(), won = true, isSetByHand = false } = {},
) => {
  participation.status = 'SUCCESS'
  participation.finishedAt = finishedAt
  participation.isSetByHand = isSetByHand
  participation.completionCounter += 1
  if (isInstantWin(challenge)) {
    returnPrize(world, participation)
    draw(world, participation, won)
  }
  for (const user of membersOf(world, participation)) {
    world.feedItems.push({
      user,
      date: finishedAt,
      type: 'challenge',
      resourceId: challenge._id,
      payload: {},
    })
  }
}

/** Sets a finished participation back to ongoing, for example after a decisive activity was deleted. */
const reopen = (world: World, participation: Participation) => {
  const { challenge, finishedAt } = participation
  const members = membersOf(world, participation)
  const isOutdated = ({ type, resourceId, date, user }: StoredFeedItem) =>
    type === 'challenge' &&
    resourceId === challenge &&
    date === finishedAt &&
    members.includes(user)
  world.feedItems = world.feedItems.filter(item => !isOutdated(item))
  participation.status = 'ON_GOING'
  participation.finishedAt = undefined
  participation.completionCounter -= 1
  returnPrize(world, participation)
}

/** Starts a new attempt. `completionCounter` still counts the earlier ones. */
export const restart = (world: World, participation: Participation) => {
  participation.status = 'ON_GOING'
  participation.startedAt = new Date().toISOString()
  participation.finishedAt = undefined
  participation.isSetByHand = false
  returnPrize(world, participation)
}

const draw = (world: World, participation: Participation, won: boolean) => {
  const prizes = world.prizes.filter(({ challenge }) => challenge === participation.challenge)
  const free = prizes.filter(({ isWon }) => !isWon)
  // Prizes are taken from all over the list, so that it mixes won and free ones.
  const place = ((prizes.length - free.length) * 7) % Math.max(free.length, 1)
  const prize = won ? free[place] : undefined
  participation.hasWon = Boolean(prize)
  if (!prize) return
  const {
    _id = '',
    first_name,
    last_name,
    picture,
  } = world.members.get(participation.user ?? '') ?? {}
  prize.isWon = true
  prize.user = { _id, first_name, last_name, picture }
}

const returnPrize = (world: World, participation: Participation) => {
  participation.hasWon = undefined
  for (const prize of world.prizes) {
    if (prize.challenge === participation.challenge && prize.user?._id === participation.user) {
      prize.isWon = false
      prize.user = undefined
    }
  }
}
