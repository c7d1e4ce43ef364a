import type { Reward, UserReward } from '@/engine/utils/records'
import { giveUpWaiting } from '@/start/testing/giveUpWaiting'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { getCoins, getStats, logout, type QelStore } from '@/state'
import { engagement } from '@/tracking'
import { getReward, getRewards, getUserRewards, selectRewards } from './actions'
import { redeem } from './redeem'
import * as selectors from './selectors'
import { inCatalogueOrder, updateReward } from './status'

const [SHOES, BIKE, FRUIT, LAST_CAP] = [1, 4, 8, 17].map(number => idOf('e', number)) as [
  string,
  string,
  string,
  string,
]
const MINE = '/core/v3/rewards/users'
const redeemPath = (id: string) => `/core/rewards/${id}/redeem`

const countRedemptions = async () =>
  (await services.requests()).filter(({ path }) => path.includes('/redeem')).length

const earlier = { _id: 'r', date: '2001-01-15' }
test.each<[string, Partial<Reward>, UserReward[]]>([
  ['AVAILABLE', { value: 500 }, []],
  ['OUT_OF_STOCK', { codes: 0, end_date: '2001-01-01' }, [earlier]],
  ['OLD', { end_date: '2001-01-01', value: 501 }, []],
  ['NOT_ENOUGH_POINTS', { value: 501 }, [earlier]],
  ['REDEEMED', { start_date: '2999-01-01' }, [earlier]],
  ['AVAILABLE', { onlyonce: 'false' }, [earlier]],
  ['AVAILABLE', { onlyonce: 'monthly' }, [earlier]],
  ['REDEEMED', { onlyonce: 'monthly' }, [{ _id: 'r', date: new Date().toISOString() }]],
  ['SOON', { start_date: '2999-01-01' }, []],
])('with 100 coins the status is %s for %j', (label, fields, userRewards) => {
  const reward = { _id: 'r', value: 12, ...fields }
  expect(updateReward({ reward, coins: 100, userRewards }).status.label).toBe(label)
})

test.each([
  [500, 100],
  [0, 0],
  ['500', 100],
  [null, undefined],
  [undefined, undefined],
])('a value of %p points is %p coins', (value, coins) => {
  const reward = { _id: 'r', value: value as number }
  expect(updateReward({ reward, coins: 100, userRewards: [] })).toMatchObject({
    status: { label: 'AVAILABLE' },
    value: coins,
  })
})

test('the catalogue is ordered by place, then by the later start', () => {
  const rewards = [
    { _id: 'free', start_date: '2020-01-01' },
    { _id: 'january', frontline: 2, start_date: '2020-01-10' },
    { _id: 'zero', frontline: 0, start_date: '2021-01-01' },
    { _id: 'february', frontline: 2, start_date: '2020-02-01' },
    { _id: 'undated', frontline: 2 },
    { _id: 'first', frontline: 1 },
  ].map(reward => ({ ...reward, value: 1 }))
  expect(
    inCatalogueOrder(rewards)
      .map(({ _id }) => _id)
      .join(' '),
  ).toBe('first undated february january free zero')
})

describe('as Ann', () => {
  let store: QelStore
  const held = (id: string) => selectors.rewardsById(store.getState())[id]
  const codes = () => selectors.userRewardsCode(store.getState())
  const until = (fits: () => unknown) =>
    new Promise<void>(resolve => {
      store.subscribe(() => fits() && resolve())
      if (fits()) resolve()
    })

  beforeEach(async () => {
    jest.spyOn(console, 'error').mockImplementation()
    store = await startStore(1)
    await store.dispatch(getStats())
  })
  afterEach(() => jest.restoreAllMocks())

  test('another tab takes no reward away, and a sign-out takes all', async () => {
    await store.dispatch(selectRewards('events'))
    expect(selectors.selected(store.getState())).toBe('events')
    const brands = (list: Reward[]) => list.map(({ brand }) => brand)
    expect(brands(selectors.getEventsRewards(store.getState()))).toEqual([
      'Open Air',
      'Fish &amp; Fit',
      'Museum Night',
    ])
    expect(brands(selectors.getPromotionsRewards(store.getState()))).toEqual([
      'Lifeboat Crews',
      'Bare Minimum',
    ])
    await store.dispatch(getRewards('race'))
    expect(selectors.rewards(store.getState())).not.toContain(SHOES)
    expect(held(SHOES)?.value).toBe(100)
    await store.dispatch(logout())
    expect([held(SHOES), codes()]).toEqual([undefined, []])
  })

  test.each([
    ['arrives', {}],
    ['is cut', { cut: true }],
    ['is lost', { lost: true }],
  ])('two wishes spend one price when the answer %s', async (_, fault) => {
    const logged = jest.spyOn(engagement, 'logCustomEvent')
    const coins = getCoins(store.getState())
    await services.arm(redeemPath(FRUIT), fault)
    const [one, other] = await Promise.all([
      store.dispatch(redeem(FRUIT)),
      store.dispatch(redeem(FRUIT)),
    ])
    expect([one?.code, other?.code]).toEqual(['FRUIT-1003', 'FRUIT-1003'])
    expect(codes()).toEqual(['FRUIT-1003', 'FRUIT-7KQ2', 'YOGA-19XA', 'BARS-55TM'])
    await until(() => held(FRUIT) && getCoins(store.getState()) !== coins)
    expect(getCoins(store.getState())).toBeCloseTo(coins - 20)
    expect(await countRedemptions()).toBe(1)
    expect(logged.mock.calls).toEqual([
      ['action_reward_redeemed', expect.objectContaining({ rewardId: FRUIT })],
    ])
  })

  test('after a failed check nothing is sent until a check has been answered', async () => {
    await store.dispatch(getUserRewards(idOf('a', 1)))
    await services.arm(redeemPath(FRUIT), { cut: true })
    await services.arm(MINE, { status: 500, times: 2 })
    expect(await store.dispatch(redeem(FRUIT))).toBeUndefined()
    expect(await store.dispatch(redeem(FRUIT))).toBeUndefined()
    // Loading the list in between must not turn the new code into an earlier one.
    await store.dispatch(getUserRewards(idOf('a', 1)))
    expect((await store.dispatch(redeem(FRUIT)))?.code).toBe('FRUIT-1003')
    expect(await countRedemptions()).toBe(1)
    expect((await store.dispatch(redeem(FRUIT)))?.code).toBe('FRUIT-1004')
  })

  test('nothing is sent without the earlier codes, and none of them passes for a new one', async () => {
    await services.arm(MINE, { status: 500 })
    expect(await store.dispatch(redeem(FRUIT))).toBeUndefined()
    expect(await countRedemptions()).toBe(0)
    await services.arm(redeemPath(FRUIT), { status: 500 })
    expect(await store.dispatch(redeem(FRUIT))).toBeUndefined()
    expect(await store.dispatch(redeem(BIKE))).toBeUndefined()
    expect((await store.dispatch(redeem(FRUIT)))?.code).toBe('FRUIT-1003')
  })

  const withNewCode = { body: { data: [{ _id: FRUIT, redeemedCode: 'FRUIT-NEW' }] } }
  test.each([
    ['is looked up', withNewCode, 'FRUIT-NEW'],
    ['may stay unknown', { status: 500 }, undefined],
  ])('a code that the response lacks %s', async (_, list, code) => {
    await store.dispatch(getUserRewards(idOf('a', 1)))
    await services.arm(redeemPath(FRUIT), { body: { _id: FRUIT } })
    await services.arm(MINE, list)
    const answer = await store.dispatch(redeem(FRUIT))
    expect(answer).toMatchObject({ _id: FRUIT })
    expect(answer?.code).toBe(code)
    // The next redemption is refused, and must not return the code of this one.
    await services.arm(MINE, { ...withNewCode, times: 2 })
    await services.arm(redeemPath(FRUIT), { status: 500 })
    expect(await store.dispatch(redeem(FRUIT))).toBeUndefined()
    expect(await countRedemptions()).toBe(2)
  })

  test('a silent service is given up after 30 seconds, and the check decides', async () => {
    await store.dispatch(getUserRewards(idOf('a', 1)))
    await services.arm(redeemPath(FRUIT), { delay: 'forever' })
    await services.arm('/search', { delay: 'forever' })
    const timers = jest.spyOn(globalThis, 'setTimeout')
    const outcomes = Promise.all([store.dispatch(redeem(FRUIT)), store.dispatch(getRewards())])
    while (!(await countRedemptions())) continue
    giveUpWaiting(timers)
    expect(await outcomes).toEqual([undefined, undefined])
    expect((await store.dispatch(redeem(FRUIT)))?.code).toBe('FRUIT-1003')
  })

  test('a list from before a redemption does not take it away; the stock ends at 0', async () => {
    await store.dispatch(getUserRewards(idOf('a', 1)))
    await services.arm(MINE, { delay: 1000, body: { data: [] } })
    const late = store.dispatch(getUserRewards(idOf('a', 1)))
    const answer = await store.dispatch(redeem(LAST_CAP))
    await late
    expect(codes()).toEqual([answer?.code])
    await until(() => held(LAST_CAP))
    expect(held(LAST_CAP)).toMatchObject({ codes: 0, status: { label: 'OUT_OF_STOCK' } })
  })
})

test('a reward that the service is silent about has failed after 30 seconds', async () => {
  const store = await startStore(1)
  await services.arm(`/core/rewards/${SHOES}`, { delay: 'forever' })
  const timers = jest.spyOn(globalThis, 'setTimeout').mockClear()
  const outcome = store.dispatch(getReward(SHOES))
  while (!(await services.requests()).some(({ path }) => path.endsWith(`/${SHOES}`))) continue
  giveUpWaiting(timers)
  expect(await outcome).toMatchObject({ type: 'GET_REWARD_ERROR' })
})
