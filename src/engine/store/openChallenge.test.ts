import { clientId, id, startServices, type TestServices } from './shared/testStore'

let services: TestServices
let engine: TestServices['engine']
const userId = id('a', 1)

beforeAll(async () => {
  services = await startServices()
  engine = services.engine
  await services.signIn(userId)
})
afterAll(() => services.stop())

const challenge = (number: number) => ({ challengeId: id('d', number), clientId })
const languages = { language: 'fr', defaultLanguage: 'en' }

test('opens a challenge in French, registers the member and holds the participation', async () => {
  const { dispatch, eventually, types } = services.openStore()
  dispatch(engine.challengeActions.loadChallenge({ ...challenge(1), ...languages }))
  const { display } = await eventually(engine.challengeSelectors.getChallengeDetailsDataSelector)
  expect(display!.title).toBe(display!.fr!.title)
  expect(display!.title).not.toBe(display!.en!.title)

  types.length = 0
  const registration = { ...challenge(1), ...languages, userId }
  dispatch(engine.userChallengesActions.challengeRegister(registration))
  const participation = await eventually(
    engine.userChallengesSelectors.getUserChallengeDataSelector,
  )
  expect(participation.status).toBe('ON_GOING')
  await eventually(
    state => engine.challengeSelectors.getChallengeDetailsDataSelector(state)?.userChallenge,
  )
  expect(types.slice(0, 4)).toEqual([
    'QEL_REGISTER_CHALLENGE_REQUEST',
    'QEL_REGISTER_CHALLENGE_SUCCESS',
    'QEL_LOAD_CHALLENGE_REQUEST',
    'QEL_LOAD_USER_CHALLENGE_REQUEST',
  ])
})
