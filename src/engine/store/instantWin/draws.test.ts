import { clientId, engine, idOf, openStore, services, userId } from '../shared/testStore'

const challengeId = idOf('d', 14)

test('only the first prize of the draw decides, and no draw means nothing is won', async () => {
  const { instantWinActions, instantWinSelectors } = engine
  const { dispatch, eventually, getState } = openStore()
  const isWon = () => instantWinSelectors.getIsWonInstantWinSelector(getState())
  const status = () => instantWinSelectors.getInstantWinUserPrizesStatusSelector(getState())
  const ask = async (data: unknown) => {
    await services.arm('/instant-win', { body: { data } })
    dispatch(instantWinActions.loadInstantWinUserPrizes({ challengeId, userId }))
    expect(status()).toBe('loading')
    await eventually(() => status() !== 'loading')
  }
  expect([isWon(), status()]).toEqual([null, null])
  await ask([{ prizes: [{ isWon: true }] }])
  expect([isWon(), status()]).toEqual([true, 'answered'])
  await ask([{}])
  expect([isWon(), status()]).toEqual([true, 'failed'])
  await ask([])
  expect([isWon(), status()]).toEqual([false, 'answered'])
  await ask([{ prizes: [{ isWon: false }, { isWon: true }] }])
  expect(isWon()).toBe(false)
})

test('winners are listed once, although the service pages prizes', async () => {
  const { instantWinActions, instantWinSelectors } = engine
  const { dispatch, eventually, getState } = openStore()
  const winners = () => instantWinSelectors.getInstantWinWinnersDataSelector(getState())
  const received = () => instantWinSelectors.getInstantWinReceivedPrizesSelector(getState())
  const load = async (skip?: number) => {
    dispatch(instantWinActions.loadInstantWinAllPrizes({ challengeId, clientId, skip }))
    await eventually(state => !state.instantWin.winners.isLoading)
  }
  await load()
  const firstWinners = winners()
  while (instantWinSelectors.getInstantWinWinnersMetaSelector(getState())!.hasNext) {
    await load(received()!)
  }
  dispatch(instantWinActions.loadInstantWinPrizes({ challengeId, clientId }))
  const { total, won } = await eventually(instantWinSelectors.getInstantWinPrizesDataSelector)
  expect([received(), winners()!.length]).toEqual([total, won])

  await load(0)
  expect(winners()).toEqual(firstWinners)
})
