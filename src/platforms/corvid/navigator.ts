import type { EditionNavigator } from '@/shell/navigation'
import {
  challengesTab,
  changed,
  darkLoginLanding,
  dashboardTab,
  explorerTab,
  mainTabs,
  moreTab,
  overlayScreens,
  screens,
} from '../shared/navigation'
import { corvidOnboarding } from './onboarding'

export const corvidNavigator: EditionNavigator = {
  screens: [
    darkLoginLanding,
    corvidOnboarding.node,
    mainTabs([
      changed(dashboardTab, { label: 'corvid.navigator.dashboard.title', withTitleImage: true }),
      changed(challengesTab, { label: 'corvid.navigator.challenges.title', withTitleImage: true }),
      changed(explorerTab, { label: 'corvid.navigator.articles.title', withTitleImage: true }),
      changed(moreTab, { without: ['MoreChangeGroupScreen', 'UnitiesScreen'] }),
    ]),
    ...screens('ProfileScreen', 'BadgesScreen'),
    ...overlayScreens,
    ...screens('PushAuthorizationsScreen'),
  ],
}
