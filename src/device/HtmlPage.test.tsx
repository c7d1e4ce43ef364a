import { render } from '@testing-library/react-native'
import { Linking } from 'react-native'
import type { WebViewProps } from 'react-native-webview'
import { HtmlPage } from './HtmlPage'

jest.mock('expo-application', () => ({ applicationId: 'com.example.Sports' }))

const page = 'https://com.example.sports/'
const android = {}
const [ios, iosLink, iosFrame] = [
  { isTopFrame: true, navigationType: 'other' },
  { isTopFrame: true, navigationType: 'click' },
  { isTopFrame: false, navigationType: 'other' },
]

test.each([
  ['a link', 'https://example.org/', iosLink, 'outside'],
  ['a link on Android', 'https://example.org/', android, 'outside'],
  ['a mail', 'mailto:club@example.org', android, 'outside'],
  ['new content', page, ios, 'inside'],
  ['a place in the page', `${page}#needs`, iosLink, 'inside'],
  ['a place in the page on Android', `${page}#needs`, android, 'inside'],
  ['a video', 'https://www.youtube.com/embed/1', iosFrame, 'inside'],
  ['a relative link', `${page}shop`, iosLink, 'nowhere'],
  ['an empty link on Android', page, android, 'nowhere'],
])('%s', (_, url, request, place) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true)
  open.mockClear()
  const { UNSAFE_getByType } = render(
    <HtmlPage html="" onMessage={jest.fn()} script="" sendsLinksAway />,
  )
  const view = UNSAFE_getByType('WebView' as never).props as WebViewProps
  expect(view.source).toMatchObject({ baseUrl: 'https://com.example.sports' })
  const isInside = view.onShouldStartLoadWithRequest!({ url, ...request } as never)
  expect(isInside ? 'inside' : open.mock.calls.length ? 'outside' : 'nowhere').toBe(place)
})
