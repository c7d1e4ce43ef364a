import './nativeLibraries'
import { findLostButtons, layOut, reportLayout } from './phoneLayout'
import { format } from 'node:util'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { deviceSystem } from '@/config/platform'
import { getEditionRecord } from '@/platforms'
import { setNavigator, type ScreenKey } from '@/shell/navigation'
import { ScreenRegistry } from '@/shell/screenRegistry'
import { isScreenRecord } from '@/shell/screenRegistry/screen'
import { saveGroupRegistrationInfos, validateCode } from '@/state'
import { renderScreen } from './renderScreen'
import { sampleScreens } from './sampleScreens'
import { idOf, services, startStore } from './sampleStore'

const patiently = { timeout: 20_000, interval: 100 }

/**
 * Tests every screen on one system. Modules read the system when they load, so each system has a
 * test file of its own that calls this.
 */
export const testEveryScreen = (system: 'ios' | 'android') => {
  beforeAll(() => expect(deviceSystem).toBe(system))

  const errors: string[] = []
  beforeAll(() => {
    jest
      .spyOn(console, 'error')
      .mockImplementation((...words) => void errors.push(format(...words)))
  })
  afterEach(() => expect(errors.splice(0)).toEqual([]))

  test.each(sampleScreens)('$title', async sample => {
    const { code, edition = 'fennrow', email, from, key, member, params, presses = [] } = sample
    if (email) await services.send('PATCH', `/dev/records/users/${idOf('a', member)}`, { email })
    const store = await startStore(member)
    setNavigator(getEditionRecord(edition, 'Navigator')!)
    if (code) {
      store.dispatch(saveGroupRegistrationInfos({ code }))
      await store.dispatch(validateCode(code))
    }
    if (from) {
      renderScreen(recordOf(from.key), { edition, params: from.params, store })
      await untilLoaded()
    }

    const record = recordOf(key)
    const { navigation } = renderScreen(record, { edition, params, store })
    await untilLoaded()
    for (const name of presses) {
      const buttons = await screen.findAllByRole('button', { name: RegExp(name, 'i') }, patiently)
      fireEvent.press(buttons[0]!)
      await untilLoaded()
    }

    // An error unmounts the whole tree, and a screen that lacks its data navigates to another.
    expect(screen.toJSON()).not.toBeNull()
    expect(navigation.getCurrentRoute()?.name).toBe(record.name)
    expect(screen.queryByText('Try again')).toBeNull()

    await act(async () => reportLayout(layOut()))
    const shown = { screen: sample.title, edition }
    // Some buttons slide into the window.
    await waitFor(
      () => expect({ ...shown, lost: findLostButtons(layOut()) }).toEqual({ ...shown, lost: [] }),
      patiently,
    )
  })
}

const recordOf = (key: ScreenKey) => {
  const entry = ScreenRegistry[key]
  return isScreenRecord(entry) ? entry : { name: 'home', component: entry }
}

/** Waits until a pause brings no further requests, because responses lead to new ones. */
const untilLoaded = async () => {
  let count: number
  do {
    await services.forgetRequests()
    await act(() => new Promise(resolve => setTimeout(resolve, 100)))
    count = (await services.requests()).length
  } while (count > 0)
}
