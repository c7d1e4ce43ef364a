import { act, screen } from '@testing-library/react-native'
import { ScreenNames } from '@/config/routes'
import type { WebPageProps } from '@/device/webPageTypes'
import { renderScreen } from '@/start/testing/renderScreen'
import { startStore } from '@/start/testing/sampleClub'
import { WebviewScreen } from './WebviewScreen'

let mockPage: WebPageProps
jest.mock('@/device/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    mockPage = props
    return null
  },
}))

test('a page that reports a pairing while it is being closed leads nowhere else', async () => {
  const { navigation } = renderScreen(WebviewScreen, { store: await startStore(1) })
  const path = 'https://tracker.example'
  act(() => navigation.reset({ routes: [{ name: ScreenNames.MAIN }] }))
  const { routes } = navigation.getRootState()!
  act(() => navigation.navigate(ScreenNames.WEBVIEW, { absolute: true, connect: false, path }))
  await screen.findByText('tracker.example')
  act(() => navigation.goBack())
  act(() => mockPage.onNavigationChange({ url: `${path}/?info=appConnectionSuccess` }))
  expect(navigation.getRootState()!.routes).toEqual(routes)
})
