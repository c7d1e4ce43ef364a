// Imported first, since these two files mock the modules that need a phone.
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { outlast } from '@/start/testing/giveUpWaiting'
import { renderScreen } from '@/start/testing/renderScreen'
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { AsyncStorageConstants } from '@/config/storageKeys'
import { storage } from '@/device/storage'
import { screens, stack } from '@/platforms/shared/navigation'
import type { EditionContexts } from '@/shell/contexts'
import { setNavigator, STACK_NAVIGATOR, type ScreenKey } from '@/shell/navigation'
import { RootNavigator } from '@/shell/navigation/RootNavigator'
import { getConnectedUser, getUserSubTeam, joinGroup, type QelStore } from '@/state'
import { MixpanelService } from '@/tracking'
import { ChoiceList } from '@/device/ChoiceList'

// These tests end with the join, so the screens after it are left empty.
jest.mock('@/shell/screenRegistry/laterScreens', () => {
  const { laterScreens } = jest.requireActual('@/shell/screenRegistry/laterScreens')
  const empty = (name: string) => ({ screen: { name, component: () => null } })
  return {
    laterScreens: {
      ...laterScreens,
      ChangeUserSettingsFormScreen: empty,
      OnBoardingNewsletterScreen: empty,
    },
  }
})

const CLEO = 3
const CODE: ScreenKey[] = ['JoinRootGroupScreen', 'JoinRootGroupConfirmScreen']
const patience = { timeout: 15_000 }

const Application = () => <RootNavigator user={useSelector(getConnectedUser)} />

const show = async (
  store: QelStore,
  name: 'LOGIN' | 'ONBOARDING',
  steps: ScreenKey[],
  contexts: EditionContexts = {},
) => {
  const consent = { validationDate: Math.floor(Date.now() / 1000), cookies: {} }
  await storage.setItem(AsyncStorageConstants.COOKIES, JSON.stringify(consent))
  setNavigator({ screens: [{ type: STACK_NAVIGATOR, name, ...stack(screens(...steps)) }] })
  const { navigation } = renderScreen(<Application />, { contexts, isNavigator: true, store })
  await act(async () => {})
  return (route: string) =>
    waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe(route), patience)
}

const press = async (name: string) =>
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }, patience))

const confirmCode = async (code: string) => {
  fireEvent.changeText(await screen.findByLabelText('Company code', {}, patience), code)
  await press('CONTINUE')
  await press('YES')
}

test.each([
  ['ChangeUserSettingsFormScreen', ScreenNames.ONBOARDING_CHANGE_USER_SETTINGS_FORM],
  ['OnBoardingNewsletterScreen', ScreenNames.ONBOARDING_NEWSLETTER],
] as const)(
  'without a choice of group the company is joined, and %s follows',
  async (step, route) => {
    const store = await startStore(CLEO)
    const steps: ScreenKey[] = [...CODE, 'JoinSelectScreen', 'JoinSelectConfirmScreen', step]
    const reach = await show(store, 'ONBOARDING', steps, {
      LoginContext: { skipSubGroupSelection: true },
    })
    await confirmCode('ALDER')
    await reach(route)
    expect(getUserSubTeam(store.getState())?.name).toBe('Alder Group')
  },
)

test('each choice costs one lookup, and is tracked with its level', async () => {
  const steps: ScreenKey[] = [
    'JoinSelectScreen',
    'JoinSelectConfirmScreen',
    'OnBoardingNewsletterScreen',
  ]
  const store = await startStore(CLEO)
  const track = jest.spyOn(MixpanelService, 'track')
  const reach = await show(store, 'ONBOARDING', [...CODE, ...steps])
  await confirmCode('ALDER')
  await reach(ScreenNames.JOIN_SELECT)
  await services.forgetRequests()
  for (const [level, name] of ['Alder France', 'Nantes Office'].entries()) {
    const { choices, onChange } = screen.UNSAFE_getAllByType(ChoiceList)[level]!.props
    act(() => onChange(choices.find(({ label }: { label: string }) => label === name).value))
    await waitFor(
      () => expect(track).toHaveBeenCalledWith(expect.any(String), { 'group name': name }),
      patience,
    )
  }
  const asked = await services.requests()
  expect(asked.filter(({ path }) => path === '/groups/groups')).toHaveLength(2)
  await press('CONTINUE')
  await press('CONFIRM')
  await reach(ScreenNames.ONBOARDING_NEWSLETTER)
  expect(track).toHaveBeenCalledWith('Group join asked')
  expect(track.mock.calls.filter(([event]) => event !== 'Group join asked')).toEqual([
    ['Company code asked'],
    ['Company code confirmed', { confirmed: 'true', code: 'ALDER' }],
    ['Group join selected', { 'group name': 'Alder France' }],
    ['Sub group join selected', { 'group name': 'Nantes Office' }],
    ['Group join confirmed', { confirmed: 'true', 'group name': 'Nantes Office' }],
  ])
  track.mockRestore()
})

test('a sign-in without a paused screen tells of the pause in place', async () => {
  const reach = await show(await startStore(), 'LOGIN', CODE)
  await confirmCode('PAUSED')
  expect(screen.getByText(/is paused/)).toBeTruthy()
  await press('CLOSE')
  await reach(ScreenNames.JOIN_ROOTGROUP)
})

describe('the group form as a step of the onboarding', () => {
  const steps: ScreenKey[] = ['SelectGroupScreen', 'OnBoardingNewsletterScreen']

  test('joins the only company of the client without asking', async () => {
    const store = await startStore(CLEO)
    const results = [{ _id: idOf('b', 3), name: 'Solo Works' }]
    await services.arm('/groups/groups/parents', { body: { results } })
    const reach = await show(store, 'ONBOARDING', steps)
    await press('CONFIRM')
    await reach(ScreenNames.ONBOARDING_NEWSLETTER)
    expect(getUserSubTeam(store.getState())?.name).toBe('Solo Works')
  })

  test('is free after 30 seconds without a response, and the next press joins at once', async () => {
    const store = await startStore(CLEO)
    const results = [{ _id: idOf('b', 3), name: 'Solo Works' }]
    await services.arm('/groups/groups/parents', { body: { results } })
    const reach = await show(store, 'ONBOARDING', steps)
    const findConfirm = () => screen.findByRole('button', { name: 'CONFIRM', disabled: false })
    const confirm = await findConfirm()
    const join = () => fireEvent.press(confirm)
    await outlast(services, 'POST', '/core/v3/groups', join, 'forever')
    await waitFor(() => expect(store.getState().snackbarReducer.type).toBe('error'), patience)
    expect(getUserSubTeam(store.getState())).toBeUndefined()

    fireEvent.press(await findConfirm())
    await reach(ScreenNames.ONBOARDING_NEWSLETTER)
  })

  test('is passed by a member who has a group', async () => {
    const store = await startStore(CLEO)
    await store.dispatch(joinGroup({ groupId: idOf('b', 11) }))
    const reach = await show(store, 'ONBOARDING', steps)
    await reach(ScreenNames.ONBOARDING_NEWSLETTER)
  })
})
