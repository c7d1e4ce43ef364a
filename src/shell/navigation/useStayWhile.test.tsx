import { act } from '@testing-library/react-native'
import { useState } from 'react'
import { ScreenNames } from '@/config/routes'
import { giveUpWaiting } from '@/start/testing/giveUpWaiting'
import { renderScreen } from '@/start/testing/renderScreen'
import { useStayWhile } from '.'

/** The handlers of Android's back button. */
const mockBackButton = new Set<() => void>()
jest.mock('@/device/backButton', () => ({
  onBackButton: (handle: () => void) => {
    mockBackButton.add(handle)
    return () => void mockBackButton.delete(handle)
  },
}))

const { BADGES, PROFILE } = ScreenNames

let setIsSaving = (_isSaving: boolean) => {}
let isKept = false
const Form = () => {
  const [isSaving, set] = useState(false)
  setIsSaving = set
  isKept = useStayWhile(isSaving)
  return null
}

/** Opens the form over another screen, and begins to save. */
const save = async () => {
  const { navigation } = renderScreen({ name: PROFILE, component: Form })
  await act(async () =>
    navigation.reset({ index: 1, routes: [{ name: BADGES }, { name: PROFILE }] }),
  )
  await act(async () => setIsSaving(true))
  return navigation
}

const SWIPE = { type: 'POP', payload: { count: 1 } }
const BACK = { type: 'GO_BACK' }

test.each([
  ['the response', () => setIsSaving(false)],
  ['30 seconds', (timers: jest.SpyInstance) => giveUpWaiting(timers, 30_000)],
])('a screen that saves cannot be left by going back until %s', async (_, end) => {
  const timers = jest.spyOn(global, 'setTimeout')
  const navigation = await save()
  for (const action of [SWIPE, BACK]) await act(async () => navigation.dispatch(action))
  expect(navigation.getCurrentRoute()?.name).toBe(PROFILE)
  expect([isKept, mockBackButton.size]).toEqual([true, 1])

  await act(async () => end(timers))
  expect([isKept, mockBackButton.size]).toEqual([false, 0])
  await act(async () => navigation.dispatch(BACK))
  expect(navigation.getCurrentRoute()?.name).toBe(BADGES)
  timers.mockRestore()
})

test('a link leaves a screen that saves, and gives the back button to the next one', async () => {
  const navigation = await save()
  await act(async () => navigation.navigate(BADGES))
  expect(mockBackButton.size).toBe(0)
  await act(async () => navigation.reset({ routes: [{ name: BADGES }] }))
  expect(navigation.getRootState()?.routes).toHaveLength(1)
})
