import { ScreenNames } from '@/config/routes'
import type { EditionContexts } from '@/shell/contexts'
import { groupPages, logosOf, newsletter, profile } from '../shared/contexts'

const logos = logosOf('marvo')

export const marvoContexts: EditionContexts = {
  AppContext: {
    ...logos,
    sports: [],
    hasIOSHealthTracker: true,
    hasHealthStepCount: true,
    hasHealthWorkouts: true,
    hasGoogleFit: true,
    hasRewardsFeature: false,
    hasLanguages: true,
    hasCollection: true,
    hasTeamFeature: true,
    hasTeamFeatureWithGroups: true,
    isExperienceRestrictedByCode: true,
    splashLogo: 'marvoLogo.png',
    noNetworkKeys: {
      image: 'noNetwork.png',
      en: {
        title: 'No internet access',
        subTitle: 'Take the opportunity to go for a walk and ventilate your mind',
        buttonTitle: 'Retry',
      },
      fr: {
        title: 'Pas de connexion pour le moment',
        subTitle: 'Profitez-en pour aller vous promener et vous aérer l’esprit. ',
        buttonTitle: 'Réessayer',
      },
    },
  },
  LoginContext: {
    titleSignup: 'marvo.welcome.title',
    bodySignup: 'marvo.welcome.body',
    appLogo: { uri: logos.horizontalWhiteLogo },
    hasSSOLogin: true,
    signupScreenContext: {
      loginNavigationParams: { screen: ScreenNames.SELECT_ENTERPRISE },
      signupNavigationParams: { screen: ScreenNames.JOIN_ROOTGROUP },
    },
  },
  OnboardingContext: {
    newsletter,
    connectApps: { title: 'marvo.onboarding.connectApps.title' },
    selectTeam: {
      ...groupPages.selectTeam,
      imageHeight: 100,
      title: 'ds-join-team.modal.title',
      subtitle: 'ds-join-team.modal.subtitle',
    },
    changeGroup: { ...groupPages.changeGroup, imageHeight: 100 },
    health: {
      title: 'onboarding.health.title',
      subtitle: 'onboarding.health.subtitle',
      video: 'healthVideo.mp4',
    },
  },
  DashboardContext: {
    hasCreateActivityFeature: true,
    statsItems: ['Points', 'Rankings'],
    noAndroidStepTrackerKeys: { image: 'noAndroidSteptracker.png' },
    noWalkingKeys: { image: 'noWalking.png' },
  },
  ProfileContext: { ...profile, hasBadgesComponent: true },
  ChallengeContext: { instantWin: { visual: { lose: 'marvoLose.json', win: 'marvoWin.json' } } },
  TeamContext: {
    ranking: {
      page: { header: { stats1: 'teams.stats.participants', stats2: 'teams.stats.teams' } },
    },
  },
}
