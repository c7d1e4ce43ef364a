import { useNetInfo } from '@react-native-community/netinfo'
import { screen } from '@testing-library/react-native'
import { StatusBar } from 'react-native'
import { startStore } from '@/start/testing/sampleClub'
import { renderScreen } from '@/start/testing/renderScreen'
import { StatusBarArea, useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { OfflineBanner } from './OfflineBanner'

const DarkPage = () => {
  useStatusBarGround('#102030')
  return null
}

test('the clock can be read on the banner, whatever screen opens below it', async () => {
  const store = await startStore()
  const showWith = (isConnected: boolean) => {
    jest.mocked(useNetInfo).mockReturnValue({ isConnected } as ReturnType<typeof useNetInfo>)
    renderScreen(
      <>
        <StatusBarArea />
        <OfflineBanner />
        <DarkPage />
      </>,
      { store, isDark: true },
    )
    const { barStyle } = screen.UNSAFE_getByType(StatusBar).props
    screen.unmount()
    return barStyle
  }
  expect([showWith(true), showWith(false)]).toEqual(['light-content', 'dark-content'])
})
