import { getBuildValue, getClientId } from '@/config/build'
import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  loginKeys,
  logosOf,
  noActivity,
  noConnectedApps,
  organisation,
  profile,
  teamStatistics,
  walkingOffline,
} from '../shared/contexts'
import { Coaching, OneSaxby, SaxbyEmblem } from './icons'
import { gallivoOnboarding } from './onboarding'

const { horizontalLogo } = logosOf('gallivo')

export const gallivoContexts: EditionContexts = {
  AppContext: {
    ...organisation,
    isExperienceRestrictedByCode: true,
    splashLogo: 'squareAppLogo.png',
    horizontalLogo,
    horizontalWhiteLogo: horizontalLogo,
    titleImage: 'horizontalAppLogo.png',
    noNetworkKeys: walkingOffline,
    moreContextIcons: () => ({
      coaching: <Coaching />,
      oneSaxby: <OneSaxby />,
      gallivo: <SaxbyEmblem />,
    }),
  },
  LoginContext: {
    hasSSOLogin: true,
    appLogo: { uri: `${getBuildValue('ASSETS_URL')}/clients/${getClientId()}/horizontalLogo.png` },
    isBackgroundImageDisplayed: false,
    loginKeys,
  },
  OnboardingContext: gallivoOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: noConnectedApps,
    noActivityKeys: { ...noActivity('noActivity.png'), radiusBackground: '0' },
    statsItems: ['Points', 'Rankings'],
  },
  ProfileContext: { ...profile, hasBadgesComponent: true },
  TeamContext: teamStatistics,
  ChallengeContext: draws('marvoSmileyLose.json', 'marvoSmileyWin.json'),
}
