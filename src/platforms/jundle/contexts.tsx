import type { EditionContexts } from '@/shell/contexts'
import {
  draws,
  loginKeys,
  logosOf,
  noActivity,
  organisation,
  profile,
  teamStatistics,
  walkingOffline,
} from '../shared/contexts'
import { Playlist, Running, Shop, Walking } from './icons'
import { jundleOnboarding } from './onboarding'

export const jundleContexts: EditionContexts = {
  AppContext: {
    ...organisation,
    ...logosOf('jundle'),
    hasRewardsFeature: true,
    hasTeamFeatureWithGroups: false,
    titleImage: 'appLogoWhite.png',
    noNetworkKeys: {
      ...walkingOffline,
      image: 'appLogoBlack.png',
      imageStyle: { width: '100%', height: 150 },
      backgroundColor: '#1F2020',
      textColor: 'white',
      buttonTextColor: 'white',
      en: { ...walkingOffline.en, buttonTitle: 'Refresh' },
    },
    contextIcons: ({ color, isValid = true } = {}) => ({
      running: <Running color={color} isValid={isValid} />,
      walking: <Walking color={color} isValid={isValid} />,
      challenge: <Playlist color="#fff" height="55%" width="55%" />,
    }),
    profileContextIcons: {
      running: () => <Running withContainer={false} />,
      steps: () => <Walking height="100%" width="150%" withContainer={false} />,
    },
    moreContextIcons: () => ({ shop: <Shop />, playlist: <Playlist /> }),
  },
  LoginContext: {
    hasSSOLogin: true,
    loginBackgroundImage: 'loginBackground.png',
    loginBackgroundImageIsFullScreen: true,
    loginKeys: {
      primaryButtonTitle: 'jundle.loginOnboarding.signin.button.title',
      secondaryButton: { ...loginKeys.secondaryButton, isSSOSignin: true },
    },
  },
  OnboardingContext: jundleOnboarding.contexts.OnboardingContext,
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: {
      subTitle: 'jundle.feed.notifications.noconnectedapps.subtitle',
      image: 'noActivity.png',
    },
    noActivityKeys: noActivity('noActivity.png', 'jundle'),
    statsItems: ['Points', 'Coins'],
  },
  ProfileContext: { ...profile, hasBadgesComponent: true },
  TeamContext: teamStatistics,
  ChallengeContext: draws('marvoSmileyLose.json', 'marvoSmileyWin.json'),
}
