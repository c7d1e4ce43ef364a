import { act, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { View } from 'react-native'
import { LoginScreen } from '@/components/screens/login/LoginScreen'
import { renderScreen } from './renderScreen'
import { startStore } from './sampleClub'

test('a screen is drawn with the texts of the local services', async () => {
  renderScreen(LoginScreen, { store: await startStore() })
  expect(
    await screen.findByText('Every activity earns points', {}, { timeout: 20_000 }),
  ).toBeTruthy()
  expect(screen.getByRole('button', { name: 'Sign up' })).toBeTruthy()
})

test('a member of the sample club can be signed in', async () => {
  expect((await startStore(1)).getState().users.connected.name).toMatch(/^Ann/)
})

test('text outside a Text fails, also when it comes later', () => {
  jest.spyOn(console, 'error').mockImplementation()
  expect(() => renderScreen(<View>loose</View>)).toThrow(/within a <Text>/)

  let setCount = (_: number) => {}
  const Counter = () => {
    const [count, set] = useState<number>()
    setCount = set
    return <View>{count && <View />}</View>
  }
  renderScreen(<Counter />)
  expect(() => act(() => setCount(0))).toThrow(/within a <Text>/)
})
