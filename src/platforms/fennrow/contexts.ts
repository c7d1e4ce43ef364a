import type { EditionContexts } from '@/shell/contexts'
import { groupPages, logosOf, newsletter, profile, singleSport } from '../shared/contexts'

export const fennrowContexts: EditionContexts = {
  AppContext: {
    ...singleSport.app,
    ...logosOf('fennrow'),
    sports: ['Running'],
    splashLogo: 'fennrowLogo.png',
    noNetworkKeys: {
      image: 'noNetwork.png',
      en: {
        title: 'No internet access',
        subTitle:
          'Take the opportunity to get out your sneakers and go running! Your activity will be well taken into account.',
        buttonTitle: 'Retry',
      },
      fr: {
        title: 'Pas de connexion pour le moment',
        subTitle:
          'Profitez-en pour sortir vos baskets et aller courir ! Votre activité sera bien prise en compte.',
        buttonTitle: 'Réessayer',
      },
    },
  },
  LoginContext: singleSport.login,
  OnboardingContext: {
    newsletter,
    connectApps: { title: 'fennrow.onboarding.connectApps.title' },
    ...groupPages,
  },
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: {
      subTitle: 'fennrow.feed.notifications.noconnectedapps.subtitle',
      image: 'noConnectedApps.png',
    },
    statsItems: ['Points', 'Distance'],
  },
  ProfileContext: profile,
  ChallengeContext: {
    instantWin: { visual: { lose: 'loseRunning.json', win: 'winRunning.json' } },
  },
}
