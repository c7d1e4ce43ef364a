import { useEffect } from 'react'
import { ScreenNames } from '@/config/routes'
import { defineScreen } from '@/shell/navigation'
import { useStatusBarGround } from '@/shell/theme/StatusBarArea'
import { ScreenContainer } from '@/shell/ui'
import { getThemeToken, useRegisteredTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { SignupLanding } from './SignupLanding'

/** The first screen of editions whose members join through their company. */
const Screen = () => {
  const theme = useRegisteredTheme()
  useEffect(() => {
    MixpanelService.track(mixpanelEvents.LANDING_PAGE_VIEWED)
  }, [])
  const backgroundColor = getThemeToken(theme, 'signup.backgroundColor', theme.colors.secondary)
  useStatusBarGround(backgroundColor)
  return (
    <ScreenContainer style={{ backgroundColor }}>
      <SignupLanding backgroundColor={backgroundColor} />
    </ScreenContainer>
  )
}

export const SignupScreen = defineScreen(ScreenNames.LOGIN_SIGNUP, Screen)
