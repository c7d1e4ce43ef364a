import { Running } from '@/icons'
import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  loginKeys,
  noActivity,
  noConnectedApps,
  runningOffline,
  signupTexts,
  workoutsOnly,
} from '../shared/contexts'
import { Dellin } from './icons'
import { dellinOnboarding } from './onboarding'

export const dellinContexts: EditionContexts = {
  AppContext: {
    ...workoutsOnly,
    hasRewardsFeature: false,
    hasPointsFeature: false,
    hasNoArticlesTag: true,
    hasLanguages: false,
    hasCollection: false,
    isExperienceRestrictedByCode: false,
    titleImage: 'headerLogo.png',
    darkTitleImage: 'headerLogoDark.png',
    noNetworkKeys: {
      ...runningOffline,
      imageStyle: { width: 200, height: 200 },
      textColor: '#000000',
      backgroundColor: '#FFF',
      buttonTextColor: '#FFF',
      en: {
        ...runningOffline.en,
        title: 'Something went wrong',
        subTitle: 'There was a problem loading data. Check your internet and try again',
      },
      fr: {
        ...runningOffline.fr,
        subTitle:
          'Profitez-en pour sortir tes baskets et aller courir ! Ton activité sera bientôt prise en compte.',
      },
    },
    contextIcons: ({ color } = {}) => ({
      dashboard: <Running color={color} height={20} width={20} />,
    }),
    moreContextIcons: () => ({ dellin: <Dellin /> }),
  },
  LoginContext: {
    ...signupTexts,
    loginViewPagerWithoutBackground: true,
    loginKeys: {
      ...loginKeys,
      secondaryButton: {
        isSSOSignin: true,
        subtitle: 'loginOnboarding.signup.noaccount',
        title: 'loginOnboarding.signup.button.title',
      },
    },
  },
  OnboardingContext: dellinOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    noConnectedAppsKeys: noConnectedApps,
    noActivityKeys: { ...noActivity('noActivities.png'), radiusBackground: 0 },
    statsItems: ['Distance', 'Challenges'],
    noChallengesBackground: 'noChallengesBackground.png',
  },
  ProfileContext: { hasBadgesComponent: true, statsItems: ['distanceSum'] },
  ChallengeContext: draws('loseRunning.json', 'winRunning.json'),
}
