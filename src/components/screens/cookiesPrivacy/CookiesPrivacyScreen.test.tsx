import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ScreenNames } from '@/config/routes'
import { restart } from '@/device/restart'
import { storage } from '@/device/storage'
import { waitForMembershipSaves } from '@/engine/api'
import type { UserClient } from '@/engine/utils/records'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { tokenOf } from '../../../../local-services/requests'
import { CookiesPrivacyScreen } from './CookiesPrivacyScreen'

jest.mock('@/device/restart', () => ({ restart: jest.fn() }))

const ANN = idOf('a', 1)

const consentOnPhone = async () => JSON.parse((await storage.getItem('cookiesPrivacy')) ?? '{}')

const consentOnServer = async () => {
  const path = `/users/users/${ANN}/clients/${idOf('c', 1)}`
  const { information } = await services.get<UserClient>(path, tokenOf({ _id: ANN }))
  return information?.metadata?.optinCookiesPrivacy
}

/** Refuses all trackers after an earlier consent, while the server takes its time. */
const refuse = async () => {
  const cookies = { mixpanel: true, braze: true }
  await storage.setItem('cookiesPrivacy', JSON.stringify({ cookies }))
  const store = await startStore(1)
  await waitForMembershipSaves()
  await services.arm(`/core/v3/users/${ANN}`, { method: 'PUT', delay: 1000 })
  const { navigation } = renderScreen(CookiesPrivacyScreen, { store })
  fireEvent.press(await screen.findByText('Refuse all'))
  await waitFor(async () =>
    expect(await consentOnPhone()).toMatchObject({ cookies: { mixpanel: false, braze: false } }),
  )
  expect(await consentOnServer()).toEqual({ optinMixpanel: true, optinBraze: true })
  expect(restart).not.toHaveBeenCalled()
  return navigation
}

beforeEach(() => jest.mocked(restart).mockClear())

test('a refusal is stored before the server answers, and the restart waits for that', async () => {
  await refuse()
  await waitFor(() => expect(restart).toHaveBeenCalledTimes(1))
  expect(await consentOnServer()).toEqual({ optinMixpanel: false, optinBraze: false })
})

test('no restart ends what a member has begun on another screen', async () => {
  const navigation = await refuse()
  act(() => navigation.navigate(ScreenNames.CHALLENGE_DETAILS))
  await waitForMembershipSaves()
  await new Promise(resolve => setTimeout(resolve))
  expect(await consentOnServer()).toEqual({ optinMixpanel: false, optinBraze: false })
  expect(restart).not.toHaveBeenCalled()
})
