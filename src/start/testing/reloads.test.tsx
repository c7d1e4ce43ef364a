import { act } from '@testing-library/react-native'
import { idOf, startStore } from './sampleClub'
import { compose, getUser, injectClient, injectMember, setClient } from '@/state'
import { renderScreen } from './renderScreen'

test('member and client that are loaded again, unchanged, redraw nothing', async () => {
  const store = await startStore(1)
  const reload = () =>
    act(async () => {
      await store.dispatch(getUser(idOf('a', 1)))
      await store.dispatch(setClient())
    })
  const draw = jest.fn(() => null)
  const Screen = compose(injectClient, injectMember)(draw)
  renderScreen(<Screen />, { store })
  await reload()

  draw.mockClear()
  await reload()
  expect(draw).not.toHaveBeenCalled()
})
