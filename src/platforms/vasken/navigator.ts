import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  changed,
  dashboardTab,
  explorerTab,
  groupChoice,
  hubTab,
  loginLanding,
  mainTabs,
  moreTab,
  rootScreensRankingsFirst,
  screens,
} from '../shared/navigation'
import { vaskenOnboarding } from './onboarding'

export const vaskenNavigator: EditionNavigator = {
  screens: [
    loginLanding,
    vaskenOnboarding.node,
    mainTabs([
      explorerTab,
      challengesTab,
      dashboardTab,
      changed(hubTab, { label: 'nav.menu.team', icon: 'TeamsIcon' }),
      changed(moreTab, { without: ['CookiesPrivacyScreen'] }),
    ]),
    groupChoice,
    ...screens('CookiesPrivacyScreen'),
    ...rootScreensRankingsFirst,
  ],
}
