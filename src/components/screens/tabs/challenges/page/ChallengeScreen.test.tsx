import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { ScreenNames } from '@/config/routes'
import { Info } from '@/design-system/vek-ui'
import { getPushPermission } from '@/device/pushPermission'
import { queueMembershipSave } from '@/engine/api'
import { resetsActions } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { changeLanguage } from '@/i18n'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { getConnectedUser } from '@/state'
import { tokenOf } from '../../../../../../local-services/requests'
import { ChallengeScreen } from './ChallengeScreen'

jest.mock('@/shell/kit/HtmlWebView/HtmlWebView', () => ({ HtmlWebView: () => null }))
jest.mock('@/device/pushPermission', () => ({ getPushPermission: jest.fn(async () => 2) }))

const patiently = { timeout: 20_000 }
const [ANN, BEN, EVE, FEMI] = [1, 2, 5, 6]
const LUCKY = 13

const open = async (challenge: number, member = ANN) => {
  const store = await startStore(member)
  return renderScreen(ChallengeScreen, { params: { id: idOf('d', challenge) }, store })
}
const tiles = () =>
  screen.UNSAFE_queryAllByType(Info).map(({ props }) => `${props.title}: ${props.value}`)
const expectTiles = (...patterns: RegExp[]) =>
  waitFor(
    () => expect(tiles()).toEqual(patterns.map(each => expect.stringMatching(each))),
    patiently,
  )
const loadsOf = async (challenge: number) =>
  (await services.requests()).filter(
    ({ path }) => path === `/core/v3/challenges/${idOf('d', challenge)}`,
  ).length

const PARTICIPANTS = /^Participants: [1-9]/
const RUNNING = /^Time left: \d+\sd/

test.each<[string, number, RegExp[], bar?: RegExp]>([
  ['running', 2, [/^Objective: 4 km/, PARTICIPANTS, RUNNING, /^Finishers: \d/], /^\d\d%$/],
  ['finished', 3, [/300 points/, PARTICIPANTS, RUNNING, /^Finishers: [1-9]/], /^100%$/],
  ['repeated', 19, [/5 x 20 km/, PARTICIPANTS, RUNNING, /^Finishers/], /^\d\/5$/],
  [
    'open-ended',
    18,
    [/^Collected together: [1-9].* km$/, PARTICIPANTS, RUNNING, /^Your contribution: [1-9].* km$/],
  ],
  [
    'future',
    23,
    [/From the valley to the summit/, /^Coming soon: Starts in 1\d\sd/, /^Finishers: 0$/],
  ],
  ['team', 15, [/200 km/, /^Teams: [1-9]/, RUNNING, /^Finishers/]],
  [
    'past race',
    7,
    [/10 km/, /^Date: [A-Z][a-z]{2} \d+ [A-Z][a-z]+$/, /^Status: Over/, PARTICIPANTS, /^Finishers/],
    /%$/,
  ],
])('a %s challenge has its tiles and its bar', async (...row) => {
  const [, number, expected, bar] = row
  await open(number)
  await expectTiles(...expected)
  if (bar) expect(screen.getByText(bar)).toBeTruthy()
  else expect(screen.queryByText('Your progress')).toBeNull()
  // A race congratulates its finishers in its own panel, with another text.
  expect(screen.queryAllByText('Well done, Ann!').length > 0).toBe(number === 3)
})

test('a member without a first name is congratulated, too', async () => {
  await services.send('PATCH', `/dev/records/users/${idOf('a', ANN)}`, { first_name: null })
  await open(3)
  expect(await screen.findByText('Well done!', {}, patiently)).toBeTruthy()
})

test('an open-ended challenge may count steps', async () => {
  const record = `/dev/records/challenges/${idOf('d', 18)}`
  await services.send('PATCH', record, { conditions: { unit: 'steps', noObjective: true } })
  await open(18)
  const steps = /: [1-9][\d,]* steps$/
  await expectTiles(steps, PARTICIPANTS, RUNNING, steps)
})

test('what could not be loaded is never shown as 0, nor waited for', async () => {
  const [id, user] = [idOf('d', 2), idOf('a', ANN)]
  for (const path of [
    `/core/v3/challenges/${id}/status`,
    `/core/v3/users/${user}/clients/${idOf('c', 1)}/challenges/${id}/userChallenge`,
  ]) {
    await services.post('/dev/faults', { path, status: 500 })
  }
  await open(2)
  await expectTiles(/^Objective/, /^Participants: -$/, RUNNING, /^Finishers: -$/)
  expect(screen.getByText('Your progress')).toBeTruthy()
  expect(screen.queryByText(/^0 km/)).toBeNull()
})

test('a member who counts in miles reads them in the excerpt and the tiles', async () => {
  await open(10, FEMI)
  expect(await screen.findByText(/26[.,]1 mi /, {}, patiently)).toBeTruthy()
  expect(tiles()[0]).toMatch(/26[.,]1 miles/)
})

test('a covered page loads nothing, and catches up when it is back in view', async () => {
  const { navigation, store } = await open(2)
  await screen.findByText('Your progress', {}, patiently)
  act(() => navigation.navigate(ScreenNames.CHALLENGE_MY_TEAM))
  await act(async () => {
    store.dispatch(resetsActions.resetRelatedChallengeData({ challenge: null }))
    await store.dispatch(changeLanguage({ language: 'fr' }))
  })
  expect(await loadsOf(2)).toBe(1)

  act(() => navigation.goBack())
  expect(await screen.findByText('Traverser la baie', {}, patiently)).toBeTruthy()
  expect(await loadsOf(2)).toBe(2)
})

test('the clock redraws its tile alone, and only while the page is in view', async () => {
  const { navigation } = await open(1)
  await expectTiles(/^Objective/, PARTICIPANTS, RUNNING, /^Finishers/)
  const clock = jest.spyOn(challengeUtils, 'getChallengeTimeframeLiteral')
  const neighbour = jest.spyOn(challengeUtils, 'getLiteralObjective')
  await waitFor(() => expect(clock).toHaveBeenCalled(), patiently)
  expect(neighbour).not.toHaveBeenCalled()

  await act(async () => navigation.navigate(ScreenNames.CHALLENGE_MY_TEAM))
  clock.mockClear()
  await act(() => new Promise(resolve => setTimeout(resolve, 1200)))
  expect(clock).not.toHaveBeenCalled()
})

test.each([
  ['challenge', 1, 'Join the challenge', ANN],
  ['draw', LUCKY, 'Try your luck', BEN],
  ['draw that was lost before', LUCKY, 'Play again', BEN],
])('the button of a %s reads as registered also when the reload fails', async (...row) => {
  const [, number, title, member] = row
  const [id, user] = [idOf('d', number), idOf('a', member)]
  const registrations = `/core/v3/users/${user}/clients/${idOf('c', 1)}/challenges`
  if (title === 'Play again') {
    await services.send('POST', registrations, { challenge: id }, tokenOf({ _id: user }))
    await services.post('/dev/finish', { user, challenge: id, won: false })
  }
  await open(number, member)
  fireEvent.press(await screen.findByRole('button', { name: title }, patiently))
  await expectTiles(/^Objective/, PARTICIPANTS, RUNNING, /^Finishers/)
  const confirm = await screen.findByRole('button', { name: 'Confirm' }, patiently)
  for (const path of [`/core/v3/challenges/${id}?`, `${registrations}/${id}/userChallenge`]) {
    await services.arm(path, { method: 'GET', status: 500 })
  }
  fireEvent.press(confirm)
  expect(
    await screen.findByRole('button', { name: 'You are registered' }, patiently),
  ).toBeDisabled()
})

test.each<[string, Partial<Challenge>]>([
  ['played in teams', { challengeType: 'teamChallenge' }],
  [
    'a paid race',
    { challengeType: 'race', registration: { restrictionConfig: { method: 'paying' } } },
  ],
])('a draw that is also %s can be played again', async (_, kind) => {
  const [challenge, user] = [idOf('d', LUCKY), idOf('a', BEN)]
  const registrations = `/core/v3/users/${user}/clients/${idOf('c', 1)}/challenges`
  await services.send('POST', registrations, { challenge }, tokenOf({ _id: user }))
  await services.post('/dev/finish', { user, challenge, won: false })
  await services.send('PATCH', `/dev/records/challenges/${challenge}`, kind)
  await open(LUCKY, BEN)
  await press('Play again')
  await press('Confirm')
  expect(
    await screen.findByRole('button', { name: 'You are registered' }, patiently),
  ).toBeDisabled()
})

test('a registration whose answer is lost leads on to the question about notifications', async () => {
  const { navigation } = await open(1)
  const path = `/core/v3/users/${idOf('a', ANN)}/clients`
  await services.arm(path, { method: 'POST', lost: true })
  fireEvent.press(await screen.findByRole('button', { name: 'Join the challenge' }, patiently))
  const arrivesQuietly = 3
  jest.mocked(getPushPermission).mockResolvedValueOnce(arrivesQuietly)
  fireEvent.press(await screen.findByRole('button', { name: 'Confirm' }, patiently))
  await waitFor(
    () => expect(navigation.getCurrentRoute()?.name).toBe(ScreenNames.PUSH_AUTHORIZATIONS),
    patiently,
  )
})

const press = async (name: string) => {
  fireEvent.press(await screen.findByRole('button', { name, disabled: false }, patiently))
}
const countRegistrations = async () =>
  (await services.requests()).filter(({ path }) => path.endsWith('/challenges')).length

/** Opens the page of a race for Eve, and fills in the only detail that she has not given yet. */
const fillInRaceForm = async (race: number) => {
  const known = { birthday: null, gender: 'F', locations: { country: 'FR' } }
  await services.send('PATCH', `/dev/records/users/${idOf('a', EVE)}`, known)
  const opened = await open(race, EVE)
  await press('Enter the race')
  for (const [name, typed] of Object.entries({ DD: '03', MM: '04', YYYY: '1990' })) {
    fireEvent.changeText(await screen.findByLabelText(name, {}, patiently), typed)
  }
  return opened
}

test('a race closed by a code asks for the code after the details, and registers once', async () => {
  const record = `/dev/records/challenges/${idOf('d', 4)}`
  await services.send('PATCH', record, { isCodeRestricted: true, code: 'PIER' })
  await fillInRaceForm(4)
  await press('Confirm')
  fireEvent.changeText(await screen.findByLabelText('code', {}, patiently), 'PIER')
  await press('Confirm')
  await screen.findByRole('button', { name: 'You are registered' }, patiently)
  expect(await countRegistrations()).toBe(1)
})

test.each([
  ['closing the form of a free race', 4, 'You are registered', 1],
  ['closing the form of a paid race', 21, 'Pay by card', 0],
  ['leaving the page', 4, 'You are registered', 1],
])('%s ends the entry, not the save', async (way, number, next, registrations) => {
  const { navigation, store } = await fillInRaceForm(number)
  // The form's save waits for the saves before it.
  let release = () => {}
  queueMembershipSave(() => new Promise<void>(resolve => (release = resolve)))
  await press('Confirm')
  if (way === 'leaving the page') {
    act(() => navigation.navigate(ScreenNames.MORE_MENU))
    release()
    await waitFor(() => expect(getConnectedUser(store.getState()).birthday).toBeTruthy(), patiently)
    act(() => navigation.goBack())
  } else {
    await press('Close')
    await press('Enter the race')
    release()
  }

  await screen.findByRole('heading', { name: 'Ready to go?' }, patiently)
  // The checkout would open after a second.
  await act(() => new Promise(resolve => setTimeout(resolve, 1200)))
  expect(await countRegistrations()).toBe(0)
  expect(screen.queryByRole('button', { name: next })).toBeNull()
  await press('Confirm')
  await screen.findByRole('button', { name: next }, patiently)
  expect(await countRegistrations()).toBe(registrations)
})

test.each([{ backAction: 'text' }, { id: 'cut off \ud83d' }])(
  'a route with the parameters %j says that it leads nowhere',
  async params => {
    renderScreen(ChallengeScreen, { params, store: await startStore(ANN) })
    expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy()
    expect(await screen.findByText(/Something went wrong/, {}, patiently)).toBeTruthy()
  },
)
