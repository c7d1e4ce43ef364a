import type { EditionNavigator } from '@/shell/navigation'
import {
  accountScreens,
  challengesTab,
  dashboardTab,
  explorerTab,
  hubTab,
  loginLanding,
  mainTabs,
  moreTabOf,
  rootScreens,
} from '../shared/navigation'
import { ostrelOnboarding } from './onboarding'

export const ostrelNavigator: EditionNavigator = {
  screens: [
    loginLanding,
    ostrelOnboarding.node,
    mainTabs([
      explorerTab,
      challengesTab,
      dashboardTab,
      hubTab,
      moreTabOf(
        'ConnectAppListScreen',
        ...accountScreens,
        'MoreCookiesPrivacyScreen',
        'AppearanceScreen',
      ),
    ]),
    ...rootScreens,
  ],
}
