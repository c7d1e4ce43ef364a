import { act } from '@testing-library/react-native'
import { useState } from 'react'
import { ScreenNames } from '@/config/routes'
import { renderScreen } from '@/start/testing/renderScreen'
import { useWayBack } from '.'

const { BADGES, PROFILE } = ScreenNames

let level = 2
const Levels = () => {
  const [current, set] = useState(2)
  level = current
  useWayBack(current ? () => set(current - 1) : undefined)
  return null
}

test('a fast swipe, which removes the screen twice, climbs one level, and the last one leaves', async () => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(1_000_000)
  const { navigation } = renderScreen({ name: PROFILE, component: Levels })
  await act(async () =>
    navigation.reset({ index: 1, routes: [{ name: BADGES }, { name: PROFILE }] }),
  )
  const removeAfter = async (delay: number) => {
    now.mockReturnValue(Date.now() + delay)
    await act(async () => navigation.dispatch({ type: 'POP', payload: { count: 1 } }))
  }
  for (const left of [1, 0]) {
    await removeAfter(1000)
    await removeAfter(60)
    expect([navigation.getCurrentRoute()?.name, level]).toEqual([PROFILE, left])
  }
  await removeAfter(1000)
  expect(navigation.getCurrentRoute()?.name).toBe(BADGES)
  now.mockRestore()
})

test('a screen that lies below another one goes with it', async () => {
  const { navigation } = renderScreen({ name: PROFILE, component: Levels })
  const routes = [BADGES, PROFILE, BADGES].map(name => ({ name }))
  await act(async () => navigation.reset({ index: 2, routes }))
  expect(level).toBe(2)
  await act(async () => navigation.dispatch({ type: 'POP', payload: { count: 2 } }))
  expect(navigation.getRootState()?.routes).toHaveLength(1)
})
