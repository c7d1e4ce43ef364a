import { useEffect } from 'react'
import { ScreenNames } from '@/config/routes'
import { defineScreen } from '@/shell/navigation'
import { withStatusBar } from '@/shell/theme'
import { ScreenContainer } from '@/shell/ui'
import { compose, type InputsOf } from '@/state'
import { getThemeToken, withTheme } from '@/theme'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { SignupLanding } from './SignupLanding'

const wrap = compose(withStatusBar({ withThemeColor: true }), withTheme)

/** The first screen of editions whose members join through their company. */
const Screen = ({ theme }: InputsOf<typeof wrap>) => {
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

export const SignupScreen = defineScreen(ScreenNames.LOGIN_SIGNUP, wrap(Screen))
