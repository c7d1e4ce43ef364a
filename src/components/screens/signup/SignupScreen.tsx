import { useEffect } from 'react'
import { ScreenNames } from '@/config/routes'
import { withStatusBar } from '@/shell/theme'
import { ScreenContainer } from '@/shell/ui'
import { getThemeToken, withTheme, type Theme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { SignupLanding } from './SignupLanding'

/** The first screen of editions that take new members through their company. */
const Screen = ({ theme }: { theme: Theme }) => {
  useEffect(() => {
    MixpanelService.track(mixpanelEvents.LANDING_PAGE_VIEWED)
  }, [])
  const backgroundColor = getThemeToken(theme, 'signup.backgroundColor', theme.colors.secondary)
  return (
    <ScreenContainer style={{ backgroundColor }}>
      <SignupLanding backgroundColor={backgroundColor} />
    </ScreenContainer>
  )
}

export const SignupScreen = {
  name: ScreenNames.LOGIN_SIGNUP,
  component: withStatusBar({ withThemeColor: true })(withTheme(Screen)),
}
