import { useSelector } from 'react-redux'
import { getEnvironment } from '@/config/build'
import { isStore } from '@/config/platform'
import { ScreenNames } from '@/config/routes'
import { useHasScreen, useOpenScreen } from '@/shell/navigation'
import { isAdminUser, updateUserMeta, useQelDispatch } from '@/state'
import { reportError, reportMessage } from '@/tracking'
import { MoreMenuRow } from '../menu/MoreMenuRow'

// Tools for those who test the application. Their texts are not translated.

export const OnBoarding = () => {
  const dispatch = useQelDispatch()
  if (!useIsTester()) return null
  return (
    <MoreMenuRow
      onPress={() => dispatch(updateUserMeta({ onboardedAtApp: null }))}
      title="On Boarding"
    />
  )
}

export const OnBoardingClub = () => {
  const openScreen = useOpenScreen()
  const hasScreen = useHasScreen()
  if (!useIsTester() || !hasScreen(ScreenNames.ONBOARDING_TEAM)) return null
  return (
    <MoreMenuRow onPress={() => openScreen(ScreenNames.ONBOARDING_TEAM)} title="On Boarding Club" />
  )
}

export const SentryCrashButtons = () =>
  isStore ? null : (
    <>
      <MoreMenuRow
        onPress={() => reportError(new Error('Simulate App Crash'))}
        title="Simulate App Crash"
      />
      <MoreMenuRow onPress={() => reportMessage('Simulate Log Error')} title="Non Fatal Crash" />
    </>
  )

const useIsTester = () => useSelector(isAdminUser) || getEnvironment() === 'stage'
