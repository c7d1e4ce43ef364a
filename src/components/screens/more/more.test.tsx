import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { Linking } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { inAppBrowser } from '@/device/inAppBrowser'
import { storage } from '@/device/storage'
import { waitForMembershipSaves } from '@/engine/api'
import type { MoreSection, UserClient } from '@/engine/utils/records'
import { getAppLanguage } from '@/i18n'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { COUNTRY_STORE_KEY, flipPrivateProfile, flipPush, getUser, getUserLanguage } from '@/state'
import * as crashReports from '@/tracking/crashReports'
import { tokenOf } from '../../../../local-services/requests'
import { ExplorerScreen } from '../tabs/explorer/ExplorerScreen'
import { ContactScreen } from './help/ContactScreen'
import { HelpScreen } from './help/HelpScreen'
import { MoreScreen } from './menu/MoreScreen'
import { chooseLanguage } from './preferences/chooseLanguage'
import { SettingsScreen } from './settings/SettingsScreen'
import { StoreScreen } from './settings/StoreScreen'

jest.mock('@/config/platform', () => ({
  ...jest.requireActual('@/config/platform'),
  isStore: false,
}))
jest.mock('./drawings/Glyph', () => ({
  ...jest.requireActual('./drawings/Glyph'),
  Glyph: () => null,
}))

const setMenu = (moreFeatures: (MoreSection | null)[]) =>
  services.send('PATCH', `/dev/records/clients/${idOf('c', 1)}`, {
    features: { app: { moreFeatures } },
  })

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('signed out, only the entries that say so show, and a type is no property of an object', async () => {
  await setMenu([
    null,
    {
      title: 'more.myAccount',
      features: [
        null as never,
        { type: 'constructor', isAvailableSignedOut: true },
        { type: 'Help', isAvailableSignedOut: true },
        { type: 'Settings' },
      ],
    },
    { title: 'more.general', features: [{ type: 'Rewards' }] },
    { title: 'more.discover', features: [] },
  ])
  renderScreen(MoreScreen, { store: await startStore() })
  expect(screen.getByText('Help')).toBeTruthy()
  expect(screen.getByText('General')).toBeTruthy()
  for (const hidden of ['Settings', 'My rewards', 'Discover', 'Edit my details']) {
    expect(screen.queryByText(hidden)).toBeNull()
  }
})

test('signed out, the settings have no way to log out; a test build has its crash reports', async () => {
  const reportMessage = jest.spyOn(crashReports, 'reportMessage')
  renderScreen(SettingsScreen, { store: await startStore() })
  expect(screen.queryByText('Log out')).toBeNull()
  expect(screen.getByText('Leave or delete my account')).toBeTruthy()
  press('Non Fatal Crash')
  expect(reportMessage).toHaveBeenCalledWith('Simulate Log Error')
})

describe('settings that are being saved', () => {
  afterEach(() => storage.removeItem(COUNTRY_STORE_KEY))

  const membership = `/users/users/${idOf('a', 1)}/clients/${idOf('c', 1)}`

  const startSaving = async () => {
    const store = await startStore(1)
    await waitForMembershipSaves()
    await services.arm(membership, { method: 'PUT', delay: 500, times: 2 })
    void store.dispatch(flipPush('activity', false))
    void store.dispatch(flipPrivateProfile(true))
    return store
  }
  const expectSaved = async () => {
    const { settings } = await services.get<UserClient>(membership, tokenOf({ _id: idOf('a', 1) }))
    expect(settings).toMatchObject({ isPrivateProfile: true, push: { activity: false } })
  }

  test('are waited for by a log-out, and a second press starts no other', async () => {
    const store = await startSaving()
    const { navigation } = renderScreen(SettingsScreen, { store })
    const logOut = () => {
      press('Log out')
      fireEvent.press(screen.getAllByRole('button', { name: 'Log out' }).at(-1)!)
    }
    logOut()
    // Opens the screen again.
    act(() => navigation.reset({ routes: [{ name: ScreenNames.MORE_SETTINGS }] }))
    logOut()
    await waitFor(() => expect(store.getState().signOuts).toBe(1))
    await expectSaved()
    await new Promise(resolve => setTimeout(resolve, 100))
    expect(store.getState().signOuts).toBe(1)
  })

  test('are waited for by a change of country, which signs the member out', async () => {
    renderScreen(StoreScreen, { store: await startSaving() })
    fireEvent.press(screen.getByRole('combobox'))
    // The row of Brazil.
    const nativeEvent = { newIndex: 1, newValue: 1 }
    fireEvent(screen.UNSAFE_getByType('RNCPicker' as never), 'change', { nativeEvent })
    press('OK')
    press('CONTINUE')
    await waitFor(async () => expect(await storage.getItem(COUNTRY_STORE_KEY)).toBe('BR'))
    await expectSaved()
  })
})

test('a typed feedback outlasts a reload of the member and a change of language', async () => {
  const store = await startStore(1)
  renderScreen(MoreScreen, { store })
  press('Rate the app')
  press('Not really')
  const field = await screen.findByDisplayValue('', {}, { timeout: 30_000 })
  fireEvent.changeText(field, 'Too many medals')
  await act(() => store.dispatch(getUser(idOf('a', 1))))
  await act(() => store.dispatch(chooseLanguage('fr')))
  expect(screen.getByDisplayValue('Too many medals')).toBeTruthy()
})

test('of two quick choices of a language the second is shown, saved and kept', async () => {
  const { dispatch, getState } = await startStore(1)
  await Promise.all([dispatch(chooseLanguage('fr')), dispatch(chooseLanguage('en'))])
  await dispatch(getUser(idOf('a', 1)))
  expect([getAppLanguage(getState()), getUserLanguage(getState())]).toEqual(['en', 'en'])

  await dispatch(chooseLanguage('fr'))
  expect(await storage.getItem('appLanguage')).toBe('fr')
})

test('after a change of language the articles come in the one that has been saved', async () => {
  const store = await startStore(1)
  renderScreen(ExplorerScreen, { store })
  const patient = { timeout: 30_000 }
  await screen.findByText('Your first 5 km, week by week', {}, patient)
  await services.arm(`/users/users/${idOf('a', 1)}/clients`, { delay: 1000 })
  await act(() => store.dispatch(chooseLanguage('fr')))
  await screen.findByText('Vos premiers 5 km, semaine après semaine', {}, patient)
})

test("a client's help rows replace the usual ones, and lead to its pages and screens", async () => {
  const open = jest.spyOn(inAppBrowser, 'open').mockRejectedValue(new Error('No browser'))
  jest.spyOn(console, 'warn').mockImplementation(() => {})
  const rows = [
    { title: 'more.help.faq', icon: 'no-such-glyph', url: 'more.contact.zendeskUrl' },
    { title: 'more.help.terms' },
    { title: 'more.help.contact', screen: ScreenNames.MORE_CONTACT, params: { mailto: true } },
  ]
  await setMenu([
    { title: 'more.myAccount', features: [{ type: 'Help', params: { features: rows as never } }] },
  ])
  const { navigation } = renderScreen(HelpScreen, { store: await startStore(1) })
  expect(screen.queryByText('Privacy policy')).toBeNull()
  press('Terms of use')
  press('Frequently asked questions')
  expect(open.mock.calls.map(([address]) => address)).toEqual([`${services.url}/web/help`])
  press('Contact us')
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: ScreenNames.MORE_CONTACT,
    params: { mailto: true },
  })
})

test('the contact button writes an e-mail where the row asks for it', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  renderScreen(ContactScreen, { store: await startStore(1), params: { mailto: true } })
  press('WRITE TO US')
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/^mailto:.+@/))
})
