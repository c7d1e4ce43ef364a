import type { Reward } from '@/engine/utils/records'
import { getHasAlreadyRedeemed, getUserRewardRedeemCode } from './redeemedRewards'

beforeAll(() => jest.useFakeTimers({ now: new Date('2026-03-15T12:00:00') }))
afterAll(() => jest.useRealTimers())

const redeemed = (date: string, redeemedCode?: string) => ({ _id: 'e1', date, redeemedCode })
const lastMonth = redeemed('2026-02-28T23:00:00', 'OLD')
const thisMonth = redeemed('2026-03-01T08:00:00', 'NEW')

test.each<[Reward['onlyonce'], ReturnType<typeof redeemed>[], boolean]>([
  ['monthly', [lastMonth], false],
  ['monthly', [lastMonth, thisMonth], true],
  ['monthly', [redeemed('2025-03-10T08:00:00')], false],
  ['true', [redeemed('2025-03-10T08:00:00')], true],
  ['true', [{ ...thisMonth, _id: 'e2' }], false],
  ['false', [thisMonth], false],
])('a reward for "%s" and the redemptions %j', (onlyonce, userRewards, isRedeemed) => {
  expect(getHasAlreadyRedeemed({ reward: { _id: 'e1', onlyonce }, userRewards })).toBe(isRedeemed)
})

test('shows the code of the newest redemption', () => {
  const reward = { _id: 'e1' }
  const userRewards = [null, lastMonth, thisMonth, { ...thisMonth, _id: 'e2' }]
  expect(getUserRewardRedeemCode({ reward, userRewards })).toBe('NEW')
  expect(userRewards[1]).toBe(lastMonth)
  expect(getUserRewardRedeemCode({ reward })).toBeUndefined()
})
