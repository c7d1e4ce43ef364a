import {
  act,
  fireEvent,
  fireEventAsync,
  renderHook,
  screen,
  waitFor,
} from '@testing-library/react-native'
import { setStringAsync } from 'expo-clipboard'
import type { PropsWithChildren } from 'react'
import { Provider } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { CopyCode, openWebsite } from '@/design-system/vek-rewards'
import { getEditionRecord } from '@/platforms'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { getCoins, getStats } from '@/state'
import { getRewards } from '@/state/reward/actions'
import { useCatalogue } from './catalogue/useCatalogue'
import { RewardScreen } from './RewardScreen'
import { RewardsListScreen } from './RewardsListScreen'
import { UserRewardsListScreen } from './UserRewardsListScreen'

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn() }))

const contexts = {
  ...getEditionRecord('fennrow', 'Contexts')!,
  AppContext: { hasRewardsTab: false },
}
const find = (text: string | RegExp) => screen.findByText(text, {}, { timeout: 30_000 })

test('without the coins a reward shows the failure, not a wrong status', async () => {
  const store = await startStore(1)
  await services.arm('/stats', { status: 500 })
  renderScreen(RewardScreen, { params: { id: idOf('e', 1) }, store })
  fireEvent.press(await find('Try again'))
  expect(await find('GET IT FOR 100')).toBeTruthy()
})

test('a reward without a price says so, also in the confirmation', async () => {
  const id = idOf('e', 1)
  await services.arm(`/core/rewards/${id}`, { body: { _id: id, brand: 'Northwind' } })
  renderScreen(RewardScreen, { params: { id }, store: await startStore(1) })
  fireEvent.press(await find('GET IT FOR -'))
  await find('You spend - coins on this offer from Northwind.')
})

test('a pull reads the coins again whose last read has failed', async () => {
  const store = await startStore(1)
  await services.arm('/stats', { body: { data: { coinsSum: 1 } } })
  await store.dispatch(getStats())
  await services.arm('/stats', { status: 500 })
  await store.dispatch(getStats())
  const wrapper = (props: PropsWithChildren) => <Provider store={store}>{props.children}</Provider>
  const { result } = renderHook(() => useCatalogue('all'), { wrapper })
  expect(getCoins(store.getState())).toBe(1)
  await act(() => result.current.refresh())
  expect(getCoins(store.getState())).toBeGreaterThan(1)
})

test('my rewards tell a failure; without the rewards tab their logos take no press', async () => {
  const store = await startStore(1)
  await services.arm('/core/v3/rewards/users', { status: 500 })
  renderScreen(UserRewardsListScreen, { contexts, store })
  fireEvent.press(await find('Try again'))
  await find('FRUIT-7KQ...')
  expect(screen.queryByRole('button', { name: 'Basket of fruit' })).toBeNull()
})

test('a redemption without a code stands among the others', async () => {
  const reward = { _id: idOf('e', 1), title: 'A walk with the trainer', redeemedCode: null }
  await services.arm('/core/v3/rewards/users', { body: { data: [reward] } })
  renderScreen(UserRewardsListScreen, { contexts, store: await startStore(1) })
  await find(/^A walk with/)
})

test('the address of a website may end in half a character', () => {
  const open = jest.fn(async () => {})
  openWebsite('https://shop.test/a%20b c\ud83d', 'white', open)
  expect(open).toHaveBeenCalledWith({
    toolbarColor: 'white',
    url: 'https://shop.test/a%20b%20c%EF%BF%BD',
  })
})

test('a visitor has neither balance nor rewards; without the tab, back leads to More', async () => {
  const { navigation } = renderScreen(RewardsListScreen, { contexts, store: await startStore() })
  expect(screen.queryByText(/Your coins|My rewards/)).toBeNull()
  fireEvent.press(screen.getByRole('button', { name: 'Back' }))
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: ScreenNames.MAIN,
    params: { screen: ScreenNames.TAB_MORE },
  })
})

test('a code reads as copied only once the clipboard has taken it', async () => {
  renderScreen(<CopyCode code="A-1" />, { store: await startStore() })
  jest.mocked(setStringAsync).mockRejectedValueOnce(new Error('Refused')).mockResolvedValue(true)
  await fireEventAsync.press(screen.getByText('A-1'))
  expect(screen.queryByText('Copied')).toBeNull()
  await fireEventAsync.press(screen.getByText('A-1'))
  expect(screen.getByText('Copied')).toBeTruthy()
})

test("the voucher outlasts the last coins and the other tabs' searches", async () => {
  const store = await startStore(1)
  await store.dispatch(getStats())
  const price = Math.floor(getCoins(store.getState()))
  const id = idOf('e', 8)
  await services.send('PATCH', `/dev/records/rewards/${id}`, { value: price * 5 })
  renderScreen(RewardScreen, { params: { id }, store })
  fireEvent.press(await screen.findByText(/^GET IT FOR/, {}, { timeout: 30_000 }))
  fireEvent.press(await find('CONFIRM'))
  await act(() => store.dispatch(getRewards('race')))
  await find('FRUIT-1003')
  await waitFor(() => expect(getCoins(store.getState())).toBeLessThan(1), { timeout: 30_000 })
  await act(() => store.dispatch(getRewards('all')))
  expect(screen.getByText('FRUIT-1003')).toBeTruthy()

  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  fireEvent.press(screen.getByText(/^REDEEMED/))
  await find('FRUIT-1003')
})

test('a redemption whose code is unknown ends on a voucher without an earlier one', async () => {
  const id = idOf('e', 8)
  const store = await startStore(1)
  renderScreen(RewardScreen, { params: { id }, store })
  await services.arm(`/core/rewards/${id}/redeem`, { body: { _id: id } })
  fireEvent.press(await find(/^GET IT FOR/))
  fireEvent.press(await find('CONFIRM'))
  await find('Congratulations!')
  expect(screen.queryByText(/^FRUIT|^TAP THE CODE/)).toBeNull()

  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  fireEvent.press(screen.getByText(/^REDEEMED/))
  await find('FRUIT-7KQ2')
})
