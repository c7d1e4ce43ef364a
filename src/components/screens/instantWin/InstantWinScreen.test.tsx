import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { instantWinActions, userChallengesSelectors } from '@/engine/store'
import { getOwnChallenge } from '@/state/challenge'
import { loadChallengeAndParticipation } from '@/state/challenge/openChallenge'
import { tokenOf } from '../../../../local-services/requests'
import { AvatarList } from './AvatarList'
import { InstantWinScreen } from './InstantWinScreen'

jest.mock('@/device/VectorAnimation', () => ({ VectorAnimation: () => null }))
jest.mock('./IntroVideo', () => ({ IntroVideo: () => null }))

const [ANN, BEN] = [1, 2]
const [LUCKY, LACES] = [idOf('d', 13), idOf('d', 14)]

/** Opens the screen as the challenge's page does, with the challenge and the participation loaded. */
const openGame = async (challengeId: string, member: number) => {
  const store = await startStore(member)
  store.dispatch(loadChallengeAndParticipation(challengeId))
  await waitFor(() => {
    expect(getOwnChallenge(store.getState(), challengeId)).toBeTruthy()
    expect(userChallengesSelectors.getUserChallengeDataSelector(store.getState())).toBeTruthy()
  })
  return renderScreen(InstantWinScreen, { store })
}

const lose = async () => {
  const user = idOf('a', BEN)
  await services.send(
    'POST',
    `/core/v3/users/${user}/clients/${idOf('c', 1)}/challenges`,
    { challenge: LUCKY },
    tokenOf({ _id: user }),
  )
  await services.post('/dev/finish', { user, challenge: LUCKY, won: false })
}

test('an outcome that comes after the intro is waited for', async () => {
  await services.arm(`/instant-win/challenges/${LACES}/users`, { delay: 'forever' })
  const { store } = await openGame(LACES, ANN)
  await screen.findByLabelText('Close')
  expect(screen.getByLabelText('Loading')).toBeTruthy()
  expect(screen.queryByText(/So close|PLAY AGAIN/)).toBeNull()
  const asked = { challengeId: LACES, userId: idOf('a', ANN) }
  act(() => void store.dispatch(instantWinActions.loadInstantWinUserPrizes(asked)))
  await screen.findByText('You won!')
})

test('avatars stand in columns, without their names for all but screen readers', () => {
  const people = ['Ann', 'Ben', 'Cleo'].map(name => ({
    _id: name,
    first_name: name,
    last_name: 'Lee',
  }))
  const onClick = jest.fn()
  renderScreen(<AvatarList dataList={people} numColumns={2} onClick={onClick} />)
  fireEvent.press(screen.getByRole('button', { name: 'Cleo L.' }))
  expect(onClick).toHaveBeenCalledWith(people[2])
  expect(screen.queryByText(/Cleo/)).toBeNull()
})

test('a tick redraws the countdown alone', async () => {
  await lose()
  await openGame(LUCKY, BEN)
  await screen.findByText('PLAY AGAIN')
  const tick = async () => {
    const shown = screen.getByText(/ min /).props.children
    await waitFor(() => expect(screen.queryByText(shown)).toBeNull())
  }
  await tick()
  const around = () => [screen.getByText('So close!').props, screen.getByText('Time left').props]
  const before = around()
  await tick()
  around().forEach((props, place) => expect(props).toBe(before[place]))
})

test('once the challenge is over, who has lost can only leave', async () => {
  await lose()
  await services.send('PATCH', `/dev/records/challenges/${LUCKY}`, {
    timeframe: { start: '2020-01-01T00:00:00Z', end: '2020-02-01T00:00:00Z' },
  })
  await openGame(LUCKY, BEN)
  await screen.findByText('Over')
  expect(screen.getByText('LEAVE')).toBeTruthy()
  expect(screen.queryByText('PLAY AGAIN')).toBeNull()
})
