import type { User } from '@/engine/utils/records'
import { outlast } from '@/start/testing/giveUpWaiting'
import { app, idOf, pause, services } from '../shared/testStart'

const [ANN, EVE] = [1, 5]
const [HARBOUR, HILL] = [idOf('b', 11), idOf('b', 12)]
const JOIN = '/core/v3/groups'
const memberPath = (number: number) => `/users/users/${idOf('a', number)}?`

const signIn = async (number: number) => {
  await app.dispatch(app.state.setStore())
  await app.dispatch(app.state.login(services.member(number)))
  await app.until(({ client, users }) => {
    return client.userClient.data && users.connected.locations?.timezone === 'America/New_York'
  })
  await app.dispatch(app.membership.updateUserMeta({}))
  await services.forgetRequests()
  app.actions.length = 0
}
const onServer = (number: number) =>
  services.get<User>(
    `${memberPath(number)}withGroup=true&clientId=${idOf('c', 1)}`,
    services.member(number).token,
  )
const groupsOf = ({ groups = [] }: Partial<User> = {}) => groups.map(({ group }) => group._id)
const requests = async (path: RegExp) =>
  (await services.requests()).filter(each => path.test(each.path))

describe('joining', () => {
  beforeEach(() => signIn(EVE))
  const join = () => app.dispatch(app.state.joinGroup({ groupId: HILL }))

  test.each([
    ['a healthy service', {}, 1],
    ['a lost answer', { lost: true }, 2],
  ])('is done with %s', async (_, fault, loads) => {
    await services.arm(JOIN, fault)
    expect(groupsOf(await join())).toEqual([HILL])
    expect(await requests(/\/members$/)).toHaveLength(1)
    expect(await requests(/^\/users\/users\/\w+$/)).toHaveLength(loads)
  })

  test('is looked up after 30 seconds without a response', async () => {
    const { token } = services.member(EVE)
    await services.post(`${JOIN}/${HILL}/members`, { client: idOf('c', 1) }, token)
    expect(groupsOf(await outlast(services, 'POST', JOIN, join, 'forever'))).toEqual([HILL])
  })

  test.each([{ status: 400 }, { drop: true }])('has failed with %j', async fault => {
    await services.arm(JOIN, fault)
    expect(await join()).toBeUndefined()
    expect(app.types()).toEqual(['JOIN_GROUP_REQUEST', 'JOIN_GROUP_ERROR'])
  })

  test('hands the refusal to who asks for it', async () => {
    const entering = app.dispatch(app.state.enterGroup({ groupId: idOf('b', 4) }))
    await expect(entering).rejects.toMatchObject({ name: 'INVALID_GROUP' })
  })

  test.each([{ status: 401 }, { body: {} }])(
    'is done although the reload meets %j',
    async fault => {
      await services.arm(memberPath(EVE), fault)
      expect((await join())?._id).toBe(idOf('a', EVE))
      expect(app.types()).toContain('JOIN_GROUP_SUCCESS')
      expect(app.types()).not.toContain('LOGOUT_USER_REQUEST')
    },
  )

  test('brings the group by itself after a reload that the server failed', async () => {
    await services.arm(memberPath(EVE), { status: 500 })
    expect(groupsOf(await join())).toEqual([])
    const { users } = await app.until(app.state.userHasGroup)
    expect(groupsOf(users.connected)).toEqual([HILL])
  })

  test('goes no further after a sign-out', async () => {
    await services.arm(JOIN, { delay: 300 })
    const joining = join()
    await app.dispatch(app.state.logout())
    expect(await joining).toBeUndefined()
    expect(app.types().filter(type => /^(JOIN|GET_USER)/.test(type))).toEqual([
      'JOIN_GROUP_REQUEST',
    ])
  })
})

test.each([
  ['a healthy service', JOIN, {}, 'changed', [HILL]],
  ['a lost answer to the join', JOIN, { lost: true }, 'changed', [HILL]],
  [
    'a lost answer to the leave',
    '/users/users',
    { method: 'DELETE', lost: true },
    'changed',
    [HILL],
  ],
  ['a refused leave', '/users/users', { method: 'DELETE', status: 500 }, 'unchanged', [HARBOUR]],
  ['a refused join', JOIN, { status: 400 }, 'unchanged', [HARBOUR]],
  ['a refused way back', JOIN, { status: 500, times: 2 }, 'stranded', []],
])('a change of group with %s', async (_, path, fault, outcome, groups) => {
  await signIn(ANN)
  await services.arm(path, fault)
  const change = () => app.dispatch(app.state.changeGroup({ groupId: HILL, oldGroupId: HARBOUR }))
  expect(await change()).toBe(outcome)
  expect(groupsOf(await onServer(ANN))).toEqual(groups)
  // A second change must work too, although the member has already left the old group.
  expect(await change()).toBe('changed')
})

test.each([
  ['leave', 'DELETE', '/users/users'],
  ['join', 'POST', JOIN],
])('a change of group ends in one group if the %s takes more than 30 seconds', async (...late) => {
  const [, method, path] = late
  await signIn(ANN)
  const change = () => app.dispatch(app.state.changeGroup({ groupId: HILL, oldGroupId: HARBOUR }))
  expect(await outlast(services, method, path, change)).toBe('changed')
  await pause(1000)
  expect(groupsOf(await onServer(ANN))).toEqual([HILL])
})

test('no lookup goes out without its key', async () => {
  await app.dispatch(app.state.setStore())
  expect((await app.dispatch(app.state.validateCode('')))?.type).toBe('VALIDATE_CODE_KO')
  expect(await app.dispatch(app.state.getGroups({}))).toBeUndefined()
  expect(await app.state.getGroupChildOf({})).toBeUndefined()
  expect(await requests(/^\/groups/)).toEqual([])
})

test.each([
  ['100', undefined, 'GET_USER_ROOT_GROUP_SUCCESS', '100'],
  ['200', undefined, 'VALIDATE_CODE_KO', '200'],
  ['900', undefined, 'VALIDATE_TEAM_ERROR', undefined],
  ['100', { body: { status: 'OK', userGroup: {} } }, 'VALIDATE_TEAM_ERROR', undefined],
  ['100', { status: 500 }, 'VALIDATE_TEAM_ERROR', undefined],
])('the licence %s with %j ends in %s', async (license, fault, type, stored) => {
  await signIn(EVE)
  if (fault) await services.arm('/federation', fault)
  const licensee = { firstName: 'Zoé & Co', lastName: 'Le Gall', license }
  expect((await app.dispatch(app.state.validateLicense(licensee)))?.type).toBe(type)
  // Saves are sent one after the other, so this one ends after that of the licence.
  await app.dispatch(app.membership.updateUserMeta({}))
  expect((await onServer(EVE)).client?.information?.metadata?.license).toBe(stored)
  const [lookup] = await requests(/^\/federation/)
  expect(lookup?.query).toEqual(licensee)
  expect(lookup?.headers.authorization).toBeUndefined()
})

test.each([
  ['eve+run@demo.example', {}, [idOf('b', 1)]],
  ['eve@lost.example', {}, []],
  ['eve@demo.example', { status: 400 }, []],
])('the address %s, with %j for the join', async (email, fault, groups) => {
  await signIn(EVE)
  await app.dispatch(app.state.validateCode('SOLO'))
  await services.arm(JOIN, fault)
  await app.dispatch(app.state.validateEmail({ email }))
  const hasError = groups.length === 0
  expect(app.getState().emailValidation).toEqual({ isLoading: false, hasError })
  const member = await onServer(EVE)
  expect(groupsOf(member)).toEqual(groups)
  expect(member.client?.information?.metadata?.email).toBe(hasError ? undefined : email)
})

test('a team of a challenge is founded, changed, found by its code and joined', async () => {
  await signIn(EVE)
  const { state } = app
  const challenge = { clientId: idOf('c', 1), resourceId: idOf('d', 15) }
  const resource = { ...challenge, resourceType: 'challenge' }
  const before = await state.getChallengeGroupsCount(challenge)
  const { _id, code } = await state.createUserGroupChallenge({
    ...resource,
    data: { name: 'Owls' },
  })
  await state.updateUserGroupChallenge({ ...resource, groupId: _id, data: { name: 'Larks' } })
  expect(await state.getChallengeGroupsCount(challenge)).toEqual({ count: before!.count + 1 })
  expect((await state.getChallengeGroups({ ...challenge, code }))?.data).toMatchObject([
    { name: 'Larks' },
  ])

  await signIn(4)
  const join = () => state.joinUserGroupChallenge({ groupId: _id, userId: idOf('a', 4) })
  await join()
  expect((await state.getChallengeSingleGroup({ ...challenge, id: _id }))?.members).toHaveLength(2)
  await expect(join()).rejects.toBeDefined()
  await services.arm('/groups', { status: 500 })
  expect(await state.getSubgroupsFromGroup({ groupId: HILL })).toBeUndefined()
  expect(await state.getSubgroupsFromGroup({ groupId: HILL })).toEqual([])
})

test("a post's picture is deleted by its address, and a failed removal is told from an empty answer", async () => {
  await signIn(ANN)
  const { state } = app
  const ids = { userId: idOf('a', ANN), clientId: idOf('c', 1) }
  const imageResponse = { uri: 'blob:picked', file: new Blob(['picture']) }
  const upload = await state.uploadImageForInteraction({
    ...ids,
    parentGroupId: 'g1',
    imageResponse,
  })
  await (
    await state.deleteImageRequest({ ...ids, imageUrl: upload?.url })
  )?.request
  expect((await requests(/\/image$/))[0]?.query).toMatchObject({
    imagePath: expect.stringMatching(/^teamInteractions\/g1\/\w+\.jpg$/),
  })
  expect(await state.deleteImageRequest({ ...ids, imageUrl: '/elsewhere.jpg' })).toBeUndefined()

  await services.arm('/interactions', { status: 204 })
  await services.arm('/interactions', { status: 500 })
  expect(await state.removeActivityRequest({ activityId: 'p1' })).toEqual({})
  expect(await state.removeActivityRequest({ activityId: 'p1' })).toBeUndefined()
})
