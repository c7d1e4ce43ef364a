import type { FastifyInstance } from 'fastify'

import type { RedeemedReward, Reward } from '@/engine/utils/records'

import { coinsOf } from './activityRecords'
import { redemptionOf } from './data/rewards'
import { onePagePdf } from './pdf'
import { found, refuse, requireMember } from './requests'
import type { Member, Redemption, World } from './world'

/**
 * Rewards cost coins, and each redemption hands out one code. `search.ts` serves the list of
 * rewards.
 */
export const registerRewards = (app: FastifyInstance, world: World) => {
  const rewardOf = (id: string) => found(world.rewards.get(id), 'reward')

  app.get<{ Params: { id: string } }>('/core/rewards/:id', request => {
    requireMember(world, request)
    const reward = rewardOf(request.params.id)
    // The response can be a reward or a list with one: the application has to accept both.
    return Number(reward._id.slice(1)) % 2 ? reward : [reward]
  })

  app.get<{ Params: { id: string } }>('/core/rewards/:id/redeem', (request): RedeemedReward => {
    const member = requireMember(world, request)
    const reward = rewardOf(request.params.id)
    const reason = refusalOf(world, reward, member)
    if (reason) refuse(409, reason)
    const date = new Date().toISOString()
    const redemption = { ...redemptionOf(reward, date, newCode(world, reward)), user: member._id }
    if (reward.codes) reward.codes -= 1
    world.redemptions.unshift(redemption)
    const { brand, title, imgLogo } = reward
    const { redeemedCode: code, _id, value, website, customRedeem } = redemption
    return { _id, brand, title, imgLogo, code, date, value, website, customRedeem }
  })

  app.get<{ Params: { user: string } }>('/core/v3/rewards/users/:user', request => {
    requireMember(world, request)
    return { data: redemptionsOf(world, request.params.user).map(withoutUser) }
  })

  app.get<{ Params: { id: string; file: string } }>(
    '/core/rewards/:id/pdf/:file',
    (request, reply) => {
      const { brand, title } = rewardOf(request.params.id)
      const code = request.params.file.replace(/\.pdf$/, '')
      return reply.type('application/pdf').send(onePagePdf([`${brand}: ${title}`, `Code: ${code}`]))
    },
  )
}

const redemptionsOf = (world: World, userId: string) =>
  world.redemptions
    .filter(({ user }) => user === userId)
    .sort((one, other) => (other.date ?? '').localeCompare(one.date ?? ''))

const withoutUser = ({ user: _user, ...redemption }: Redemption) => redemption

const refusalOf = (world: World, reward: Reward, member: Member) => {
  const now = new Date().toISOString()
  if (reward.codes === 0) return 'This reward is out of stock'
  if (reward.end_date && reward.end_date < now) return 'This reward is over'
  if (reward.start_date && reward.start_date > now) return 'This reward has not begun'
  const month = now.slice(0, 7)
  const isUsedUp = redemptionsOf(world, member._id).some(
    ({ _id, date }) =>
      _id === reward._id &&
      (reward.onlyonce === 'true' || (reward.onlyonce === 'monthly' && date?.startsWith(month))),
  )
  if (isUsedUp) return 'You have redeemed this reward'
  if (coinsOf(world, member).coins < (reward.value ?? 0) / 5) return 'You have too few coins'
  return undefined
}

const newCode = (world: World, { brand = '' }: Reward) => {
  const name = brand
    .toUpperCase()
    .replace(/[^A-Z]/g, '')
    .slice(0, 5)
  return `${name}-${1000 + world.redemptions.length}`
}
