import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import { inspect } from 'node:util'
import { FlatList } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { showAlert } from '@/device/alert'
import { selectImageFromGallery } from '@/shell/kit/imagePicker/imagePicker'
import { renderScreen } from '@/start/testing/renderScreen'
import { idOf, services, startStore } from '@/start/testing/sampleClub'
import { logout } from '@/state'
import { changeGroup } from '@/state/groups/joining'
import * as dates from '@/utils/recentDates'
import { CommentListScreen } from './comments/CommentListScreen'
import { MessageEditorScreen } from './editor/MessageEditorScreen'
import { TeamHubScreen } from './hub/TeamHubScreen'
import { TeamFeedScreen } from './wall/TeamFeedScreen'

jest.mock('@/device/alert', () => ({ showAlert: jest.fn() }))
jest.mock('@/shell/kit/imagePicker/imagePicker', () => ({ selectImageFromGallery: jest.fn() }))

const [ANN, EVE, FEMI] = [1, 5, 6]
const FEED = '/stream/v1.0/enrich/feed/'
const NEWEST = 'See you tomorrow at 12.15!'
const ANNS_POST = 'Back from holiday. How does one run again?'
const patience = { timeout: 30_000 }

const show = async (shown: { name: string; component: object }, member = ANN, params?: object) =>
  renderScreen(shown, { edition: 'marvo', params, store: await startStore(member) })
const find = (text: string | RegExp) => screen.findByText(text, {}, patience)
const until = (check: () => unknown) => waitFor(check, patience)
const sent = async (method: string, path: string) =>
  (await services.requests()).filter(
    request => request.method === method && request.path.includes(path),
  )
const list = () => screen.UNSAFE_getByType(FlatList).props
const pressTwice = (text: string) => {
  const target = screen.getByText(text)
  act(() => [1, 2].forEach(() => fireEvent.press(target)))
}

let complaints: unknown[]
beforeEach(() => {
  jest.mocked(showAlert).mockClear()
  complaints = []
  for (const level of ['warn', 'error'] as const) {
    jest.spyOn(console, level).mockImplementation((...words) => complaints.push(words))
  }
})

test('with team messages off the hub has no card for them, and no token is asked for', async () => {
  await services.arm('/core/v3/clients/', {
    body: { ...(await services.get<object>(`/core/v3/clients/${idOf('c', 1)}`)), features: {} },
  })
  await show(TeamHubScreen)
  await find('Participants')
  expect(screen.getByText('Leaderboard')).toBeTruthy()
  expect(screen.queryByText('Team messages')).toBeNull()
  expect(await sent('GET', '/token/stream')).toEqual([])
})

test('the hub has no card for the messages of a member without a team', async () => {
  await show(TeamHubScreen, EVE)
  await find('Leaderboard')
  expect(screen.queryByText('Team messages')).toBeNull()
})

describe('the wall', () => {
  test.each([
    ['a failed token', `/users/users/${idOf('a', ANN)}/token`, { status: 500 }, []],
    [
      'an unfit token',
      `/users/users/${idOf('a', ANN)}/token`,
      { body: { token: 'a.b.c' } },
      [/user info/],
    ],
    [
      'a refused connection',
      '/stream/v1.0/user',
      { status: 403, body: { detail: 'No' } },
      [/^No$/],
    ],
    ['a broken-off connection', '/stream/v1.0/user', { cut: true }, [/user info/]],
    ['a failed first read', FEED, { status: 500 }, [/loading the feed\. Is your internet/]],
    ['a broken-off first read', FEED, { cut: true }, [/loading the feed/]],
  ])('tells of %s without the token, and recovers', async (_, path, fault, alerts) => {
    await services.arm(path, fault)
    const { store } = await show(TeamFeedScreen)
    const retry = await find('Try again')
    expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy()
    expect(screen.queryByText('Cheer your team on!')).toBeNull()
    expect(jest.mocked(showAlert).mock.calls.flat()).toEqual(
      alerts.map(words => expect.stringMatching(words)),
    )

    fireEvent.press(retry)
    await find(NEWEST)
    expect(inspect(complaints, { depth: 9 })).not.toContain(store.getState().users.streamAppToken)
  })

  test('is empty for a silent team, and has a way back for a member without one', async () => {
    await show(TeamFeedScreen, FEMI)
    await find(/^Encouragez votre équipe/)
    screen.unmount()
    await show(TeamFeedScreen, EVE)
    expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy()
    expect(screen.queryByLabelText('Loading')).toBeNull()
  })

  test("starts anew when the member's team changes", async () => {
    const { store } = await show(TeamFeedScreen)
    await find(NEWEST)
    const change = { groupId: idOf('b', 12), oldGroupId: idOf('b', 11) }
    await act(() => store.dispatch(changeGroup(change)))
    await find('Hill Walkers')
    await until(async () =>
      expect((await sent('GET', FEED)).at(-1)?.path).toContain(change.groupId),
    )
    expect(screen.queryByText(NEWEST)).toBeNull()
  })

  test('asks again for a failed page, and drops one from before a refresh', async () => {
    await show(TeamFeedScreen)
    await find(NEWEST)
    await services.arm(FEED, { status: 500 })
    act(() => list().onEndReached())
    fireEvent.press(await find('Try again'))
    await until(() => expect(list().data).toHaveLength(20))

    await services.arm(FEED, { delay: 500 })
    act(() => list().onEndReached())
    await until(async () => expect(await sent('GET', FEED)).toHaveLength(4))
    act(() => list().refreshControl.props.onRefresh())
    await until(async () => expect((await sent('GET', FEED)).every(each => each.status)).toBe(true))
    await until(() => expect(list().data).toHaveLength(10))
  })

  test('keeps a post whose deletion is refused, and lets it go even if the refresh fails', async () => {
    const { store } = await show(TeamFeedScreen)
    await services.arm('/interactions/activity/', { status: 500 })
    fireEvent(await find(ANNS_POST), 'longPress')
    fireEvent.press(await find('DELETE MESSAGE'))
    await until(() => expect(store.getState().snackbarReducer).toMatchObject({ type: 'error' }))
    await until(async () => expect((await sent('GET', FEED))[1]?.status).toBe(200))

    await services.arm(FEED, { status: 500 })
    fireEvent(screen.getByText(ANNS_POST), 'longPress')
    await find('DELETE MESSAGE')
    pressTwice('DELETE MESSAGE')
    await find('Try again')
    expect(screen.queryByText(ANNS_POST)).toBeNull()
    expect(await sent('DELETE', '/interactions/activity/')).toHaveLength(2)
  })
})

describe('the comments', () => {
  const showComments = async () => {
    const { navigation, store } = await show(TeamFeedScreen)
    fireEvent.press(await find('See 12 comments'))
    const { params } = navigation.getCurrentRoute()!
    screen.unmount()
    renderScreen(CommentListScreen, { edition: 'marvo', params, store })
    await find('Cake for the winners!')
  }
  const field = () => screen.getByLabelText('Add a comment…')
  const texts = () => list().data.map(({ data }: { data: { text: string } }) => data.text)

  test('go on with the older ones, and only own ones can be deleted', async () => {
    await showComments()
    expect(texts()).toHaveLength(5)
    fireEvent.press(screen.getByText('Show older comments'))
    await find('Well done everybody!')
    expect(texts()).toHaveLength(12)
    expect([texts()[0], texts()[11]]).toEqual(['Well done everybody!', 'Cake for the winners!'])
    expect(screen.queryByText('Show older comments')).toBeNull()

    fireEvent(screen.getByText('My legs agree.'), 'longPress')
    expect(screen.queryByText('DELETE MESSAGE')).toBeNull()
    fireEvent(screen.getByText('Well done everybody!'), 'longPress')
    fireEvent.press(await find('DELETE MESSAGE'))
    await until(() => expect(texts()).toHaveLength(11))
    expect(await sent('POST', '/stream/v1.0/user')).toHaveLength(1)
  })

  test('a refused one returns to the field and leaves no record', async () => {
    await showComments()
    const drawDate = jest.spyOn(dates, 'getHumanizedDateFromNow')
    fireEvent.changeText(field(), ' Bravo ')
    expect(drawDate).not.toHaveBeenCalled()

    await services.arm('/stream/v1.0/reaction', { status: 500 })
    fireEvent.press(screen.getByText('PUBLISH'))
    await until(() => expect(field().props.value).toBe(' Bravo '))
    expect(showAlert).toHaveBeenCalledWith(expect.stringContaining('submitting your comment'))
    expect(await sent('POST', '/interactions/reaction')).toEqual([])

    pressTwice('PUBLISH')
    await until(async () =>
      expect(await sent('POST', '/interactions/reaction')).toMatchObject([
        { body: { reaction: { actor: { id: idOf('a', 2) }, object: ' Bravo ' } } },
      ]),
    )
    expect(texts().slice(4)).toEqual(['Cake for the winners!', ' Bravo '])
    expect(drawDate).toHaveBeenCalled()
  })

  test.each([
    ['has arrived is not sent again', { cut: true }, 2],
    ['was refused is not taken for an earlier one of the same words', { status: 500 }, 3],
  ])('a failed one that %s', async (_, fault, requests) => {
    await showComments()
    const publish = () => fireEvent.press(screen.getByText('PUBLISH'))
    fireEvent.changeText(field(), 'Bravo')
    publish()
    await until(() => expect(texts()).toContain('Bravo'))

    await services.arm('/stream/v1.0/reaction', fault)
    fireEvent.changeText(field(), 'Bravo')
    publish()
    await until(() => expect(field().props.value).toBe('Bravo'))
    publish()
    await until(() => expect(texts().slice(5)).toEqual(['Bravo', 'Bravo']))
    expect(await sent('POST', '/stream/v1.0/reaction')).toHaveLength(requests)
  })

  test('one that was refused is sent again below a thread that could not be read', async () => {
    const { navigation, store } = await show(TeamFeedScreen)
    await find('See 12 comments')
    fireEvent.press(screen.getByText('See 12 comments'))
    const { params } = navigation.getCurrentRoute()!
    screen.unmount()
    const publish = () => fireEvent.press(screen.getByText('PUBLISH'))
    // Lets the first request for the post fail, and the one after the first comment.
    for (const _ of [1, 2]) await services.arm(FEED, { status: 500 })
    renderScreen(CommentListScreen, { edition: 'marvo', params, store })
    await find('Try again')
    const comments = '/stream/v1.0/reaction'
    fireEvent.changeText(field(), 'Bravo')
    publish()
    await until(async () => expect(await sent('GET', FEED)).toHaveLength(3))
    await find('Try again')

    await services.arm(comments, { method: 'POST', status: 500 })
    fireEvent.changeText(field(), 'Bravo')
    publish()
    await until(() => expect(field().props.value).toBe('Bravo'))
    publish()
    await until(async () => expect(await sent('POST', comments)).toHaveLength(3))
  })

  test.each([undefined, { activity: 'text', activityId: 'gone' }])(
    'give way to the wall when opened with %j',
    async params => {
      const { navigation } = await show(CommentListScreen, ANN, params)
      await until(() =>
        expect(navigation.getRootState()?.routes).toMatchObject([{ name: ScreenNames.TEAM_FEED }]),
      )
    },
  )
})

describe('the editor', () => {
  const POSTS = '/stream/v1.0/feed/'
  const field = () => screen.findByLabelText('Write a message…', {}, patience)
  const publishButton = () => screen.getByRole('button', { name: 'PUBLISH' })
  const choosePhoto = async (name: string) => {
    const photo = { uri: `file:///${name}`, type: 'image/jpeg', file: new Blob([name]) }
    jest.mocked(selectImageFromGallery).mockResolvedValueOnce(photo)
    await act(async () => fireEvent.press(screen.getByLabelText('Choose from my photos')))
  }

  test("keeps a refused post, and publishes once, on the member's own wall", async () => {
    await show(MessageEditorScreen, ANN, { groupId: idOf('b', 12), setFocusRefresh: 'text' })
    fireEvent.changeText(await field(), '   ')
    expect(publishButton()).toBeDisabled()
    fireEvent.changeText(await field(), ' Hello ')
    await services.arm('/interactions/upload', { body: { url: 'https://pictures.example/1.jpg' } })
    await choosePhoto('one')
    await until(() => expect(publishButton()).toBeEnabled())

    await services.arm(POSTS, { status: 500 })
    fireEvent.press(publishButton())
    await until(() => expect(showAlert).toHaveBeenCalledWith(expect.stringContaining('your post')))
    await until(() => expect(publishButton()).toBeEnabled())
    pressTwice('PUBLISH')
    await until(async () =>
      expect(await sent('POST', '/interactions/activity')).toMatchObject([
        { body: { activity: { actor: { name: 'Ann Lee' }, object: 'Hello' } } },
      ]),
    )
    const post = {
      path: expect.stringContaining(`group_${idOf('b', 11)}`),
      body: { text: 'Hello', image: 'https://pictures.example/1.jpg' },
    }
    expect(await sent('POST', POSTS)).toMatchObject([post, post])
  })

  test.each([
    ['has arrived is not sent again', { cut: true }, 2],
    ['was refused is not taken for an earlier one of the same words', { status: 500 }, 3],
  ])('a failed post that %s', async (_, fault, requests) => {
    const records = () => sent('POST', '/interactions/activity')
    await show(MessageEditorScreen)
    fireEvent.changeText(await field(), 'Hello')
    fireEvent.press(publishButton())
    await until(async () => expect(await records()).toHaveLength(1))
    screen.unmount()

    await show(MessageEditorScreen)
    fireEvent.changeText(await field(), 'Hello')
    await services.arm(POSTS, fault)
    fireEvent.press(publishButton())
    await until(() => expect(showAlert).toHaveBeenCalled())
    await until(() => expect(publishButton()).toBeEnabled())
    fireEvent.press(publishButton())
    await until(async () => expect(await records()).toHaveLength(2))
    expect(await sent('POST', POSTS)).toHaveLength(requests)
  })

  test('publishes the photo chosen last, also when the first upload ends last', async () => {
    await show(MessageEditorScreen)
    await field()
    await services.arm('/interactions/upload', { body: { url: 'first' }, delay: 1000 })
    await services.arm('/interactions/upload', { body: { url: 'second' } })
    await choosePhoto('one')
    await until(async () => expect((await sent('POST', '/upload'))[0]?.body).toBeDefined())
    await choosePhoto('two')
    await until(async () =>
      expect(await sent('POST', '/upload')).toMatchObject([{ status: 200 }, { status: 200 }]),
    )
    await until(() => expect(publishButton()).toBeEnabled())
    fireEvent.press(publishButton())
    await until(async () =>
      expect(await sent('POST', POSTS)).toMatchObject([
        { body: { image: 'second', object: ' ', text: '' } },
      ]),
    )
  })

  test('leaves no record of a post that is answered after the sign-out', async () => {
    const { store } = await show(MessageEditorScreen)
    fireEvent.changeText(await field(), 'Bye')
    await services.arm(POSTS, { method: 'POST', delay: 2000 })
    fireEvent.press(publishButton())
    await until(async () => expect(await sent('POST', POSTS)).toHaveLength(1))
    await act(() => store.dispatch(logout()))
    await until(async () => expect(await sent('POST', POSTS)).toMatchObject([{ status: 200 }]))
    // Starting another session takes several requests, after which a record would have arrived.
    await startStore(FEMI)
    expect(await sent('POST', '/interactions/activity')).toEqual([])
  })
})
