import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ScreenNames } from '@/config/routes'
import { challengeActions, resetsActions, userChallengesActions } from '@/engine/store'
import type { Group } from '@/engine/utils/records'
import type { QelStore } from '@/state'
import { getOwnChallenge } from '@/state/challenge'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { tokenOf } from '../../../../../../local-services/requests'
import { ChallengeScreen } from '../page/ChallengeScreen'
import { ChallengeCreateTeamScreen } from './ChallengeCreateTeamScreen'
import { ChallengeJoinTeamByCodeScreen } from './ChallengeJoinTeamByCodeScreen'
import { ChallengeJoinTeamInfoScreen } from './ChallengeJoinTeamInfoScreen'
import { ChallengeMyTeamScreen } from './ChallengeMyTeamScreen'
import { EmojiPicker } from './emoji/EmojiPicker'

jest.mock('@/shell/kit/HtmlWebView/HtmlWebView', () => ({ HtmlWebView: () => null }))
jest.mock('./emoji/loadEmojiTable', () => ({
  loadEmojiTable: async () => require('./emoji/emojiTable.json'),
}))

const patiently = { timeout: 20_000 }
const [ANN, BEN] = [1, 2]

/** Returns a store that contains the challenge, as after opening its page. */
const storeWith = async (challenge: number, member: number) => {
  const store = await startStore(member)
  await openChallenge(store, challenge, member)
  return store
}

const openChallenge = async (store: QelStore, challenge: number, member: number) => {
  const ids = {
    challengeId: idOf('d', challenge),
    clientId: idOf('c', 1),
    userId: idOf('a', member),
  }
  store.dispatch(challengeActions.loadChallenge(ids))
  store.dispatch(userChallengesActions.loadUserChallenge(ids))
  await waitFor(
    () => expect(getOwnChallenge(store.getState(), ids.challengeId)).toBeTruthy(),
    patiently,
  )
}

test.each<[challenge: number, member: number, RegExp[]]>([
  [25, BEN, [/starts soon/, /All teams/]],
  [25, ANN, [/Your team is ready/, /Early Birds/]],
  [26, BEN, [/still time to join/]],
  [26, ANN, [/So far your team has contributed \d.* km/, /^\d\w\w\/4$/]],
  [16, ANN, [/Every activity counts for your team/]],
  [27, ANN, [/In all, your team contributed \d.* km/, /Final ranking/i]],
  [27, BEN, [/This challenge is over/]],
])('the page of challenge %i has its team card for member %i', async (challenge, member, texts) => {
  renderScreen(ChallengeScreen, {
    params: { id: idOf('d', challenge) },
    store: await startStore(member),
  })
  for (const text of texts) await screen.findByText(text, {}, patiently)
})

test('who has paid for a team challenge that runs is led to the teams, but only without one', async () => {
  const [challenge, user] = [idOf('d', 16), idOf('a', BEN)]
  const registrations = `/core/v3/users/${user}/clients/${idOf('c', 1)}/challenges`
  await services.send('POST', registrations, { challenge }, tokenOf({ _id: user }))
  await services.send('PATCH', `/dev/records/challenges/${challenge}`, {
    registration: { restrictionConfig: { method: 'paying' } },
  })
  await services.arm(`${registrations}/${challenge}/userChallenge`, { delay: 1000 })
  const page = { params: { id: challenge } }
  renderScreen(ChallengeScreen, { ...page, store: await startStore(BEN) })
  await screen.findByText('Your progress', {}, patiently)
  expect(screen.queryByText(/Every activity counts for your team/)).toBeNull()
  const buttons = await screen.findAllByText(/All teams|ranking/, {}, patiently)
  expect(buttons.map(({ props }) => props.children)).toEqual(['All teams', 'Provisional ranking'])
  expect(screen.getByText(/still time to join/)).toBeTruthy()
  cleanup()

  renderScreen(ChallengeScreen, { ...page, store: await startStore(ANN) })
  await screen.findByText(/Every activity counts for your team/, {}, patiently)
})

test.each<[string, Parameters<typeof renderScreen>[0], challenge: number, params?: object]>([
  ['who is registered with a team founds no other', ChallengeCreateTeamScreen, 25],
  ['who is registered with a team enters no code', ChallengeJoinTeamByCodeScreen, 25],
  [
    'who is registered with a team is invited to no other',
    ChallengeJoinTeamInfoScreen,
    25,
    { challengeId: idOf('d', 25), code: 'TEAM33' },
  ],
  [
    'who does not lead the team does not change it',
    ChallengeCreateTeamScreen,
    16,
    { isEditMode: 'true' },
  ],
])('%s', async (_, shown, challenge, params = {}) => {
  const store = await storeWith(challenge, ANN)
  const { navigation } = renderScreen(shown, { params, store })
  await waitFor(
    () => expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.CHALLENGE_MY_TEAM),
    patiently,
  )
})

test.each([
  [
    'participation',
    `/core/v3/users/${idOf('a', ANN)}/clients/${idOf('c', 1)}/challenges/${idOf('d', 25)}`,
  ],
  ['team', '/groups/groups/resourceType'],
])('the retry of the my-team screen loads the %s that has failed', async (_, path) => {
  await services.arm(path, { status: 500 })
  renderScreen(ChallengeMyTeamScreen, { store: await storeWith(25, ANN) })
  await waitFor(async () => {
    const retry = screen.queryByText('Try again')
    if (retry) fireEvent.press(retry)
    expect(screen.getAllByText('Free place')).toHaveLength(2)
  }, patiently)
})

test('the invitation to their own team leads members to it, also when no more may register', async () => {
  const challengeId = idOf('d', 25)
  await services.send('PATCH', `/dev/records/challenges/${challengeId}`, { userCanRegister: false })
  const store = await storeWith(25, ANN)
  const { navigation } = renderScreen(ChallengeJoinTeamInfoScreen, {
    params: { foundTeam: { _id: idOf('bb', 31) } },
    store,
  })
  fireEvent.press(await screen.findByText('Join the team'))
  expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.CHALLENGE_MY_TEAM)
})

const confirm = async (name: string) => {
  const button = () => screen.getByRole('button', { name: 'Create my team' })
  fireEvent.changeText(screen.getByLabelText('What is your team called?'), name)
  await waitFor(() => expect(button()).toBeEnabled(), patiently)
  fireEvent.press(button())
}

test.each([
  ['went through', { cut: true }, 'Swift Snails'],
  ['went through under another name', { cut: true }, 'Slow Snails'],
  ['was refused', { status: 500 }, 'Swift Snails'],
])('the press after a failed creation that %s ends in one team', async (_, fault, firstName) => {
  const teams = `/groups/groups/resourceType/challenge/resourceId/${idOf('d', 25)}`
  const store = await storeWith(25, BEN)
  const log = jest.spyOn(console, 'error').mockImplementation()
  const { navigation } = renderScreen(ChallengeCreateTeamScreen, { store })
  await services.arm(teams, { method: 'POST', ...fault })
  await confirm(firstName)
  await waitFor(() => expect(store.getState().snackbarReducer.type).toBe('error'), patiently)

  await confirm('Swift Snails')
  await waitFor(
    () => expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.CHALLENGE_MY_TEAM),
    patiently,
  )
  const token = tokenOf({ _id: idOf('a', BEN) })
  const { data } = await services.get<{ data: Group[] }>(`${teams}?limit=100`, token)
  expect(data.filter(({ name }) => name?.endsWith('Snails'))).toMatchObject([
    { name: 'Swift Snails' },
  ])
  expect(log.mock.calls).toEqual([['Error creating team', expect.anything()]])
  log.mockRestore()
})

const TEAMS = '/groups/groups/resourceType/challenge'

test.each([
  ['after a failed registration', `/core/v3/users/${idOf('a', BEN)}`, { status: 500 }],
  ['while the team is being created', TEAMS, { delay: 2000 }],
])('the form that is opened again %s creates no second team', async (_when, path, fault) => {
  const store = await storeWith(25, BEN)
  const creations = async () =>
    (await services.requests()).filter(
      each => each.method === 'POST' && each.path.startsWith(TEAMS),
    )
  renderScreen(ChallengeCreateTeamScreen, { store })
  await services.arm(path, { method: 'POST', ...fault })
  await confirm('Slow Snails')
  await waitFor(async () => expect(await creations()).toHaveLength(1), patiently)
  if (path !== TEAMS) {
    await waitFor(() => expect(store.getState().snackbarReducer.type).toBe('error'), patiently)
  }
  cleanup()

  const challenge = getOwnChallenge(store.getState(), idOf('d', 25))
  store.dispatch(resetsActions.resetRelatedChallengeData({ challenge }))
  await openChallenge(store, 25, BEN)
  const { navigation } = renderScreen(ChallengeCreateTeamScreen, { store })
  await confirm('Swift Snails')
  await waitFor(
    () => expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.CHALLENGE_MY_TEAM),
    patiently,
  )
  expect(await creations()).toHaveLength(1)
})

test('a letter typed into the form redraws nothing of the picker', async () => {
  renderScreen(ChallengeCreateTeamScreen, { store: await storeWith(15, BEN) })
  fireEvent.press(screen.getByLabelText(/^Change the emoji/))
  const before = await screen.findByTestId('emoji-picker')
  await act(async () => {})
  const { props } = before
  const hidden = { includeHiddenElements: true }
  fireEvent.changeText(screen.getByLabelText('What is your team called?', hidden), 'S')
  expect(screen.getByDisplayValue('S', hidden)).toBeTruthy()
  expect(screen.getByTestId('emoji-picker').props).toBe(props)
})

test('a search finds emojis that no tab shows, and a tab ends it', async () => {
  const onEmojiSelected = jest.fn()
  renderScreen(
    <EmojiPicker columns={4} onEmojiSelected={onEmojiSelected} themeColor="red" withSearchBar />,
    { store: await startStore() },
  )
  await act(async () =>
    fireEvent(screen.getByTestId('emoji-picker'), 'layout', {
      nativeEvent: { layout: { width: 360 } },
    }),
  )
  await screen.findByText('😀', {}, patiently)
  fireEvent.changeText(screen.getByPlaceholderText('Search...'), 'RUNNER')
  fireEvent.press(screen.getByText('🏃'))
  expect(onEmojiSelected).toHaveBeenCalledWith('🏃')
  fireEvent.press(screen.getByLabelText('Food and drink'))
  expect(screen.getByText('🍇')).toBeTruthy()
})
