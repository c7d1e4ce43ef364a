import type { EditionContexts } from '@/shell/contexts'
import { groupPages, logosOf, newsletter, profile, singleSport } from '../shared/contexts'

export const braskContexts: EditionContexts = {
  AppContext: {
    ...singleSport.app,
    ...logosOf('brask'),
    sports: ['Cycling'],
    splashLogo: 'braskLogo.png',
    noNetworkKeys: {
      image: 'noNetwork.png',
      en: {
        title: 'No internet access',
        subTitle:
          'Take the opportunity to get out take a ride with your bike!\nYour activity will be well taken into account.',
        buttonTitle: 'Retry',
      },
      fr: {
        title: 'Pas de connexion pour le moment',
        subTitle:
          'Profitez-en pour sortir faire un tour avec votre vélo!\nVotre activité sera bien prise en compte.',
        buttonTitle: 'Réessayer',
      },
    },
  },
  LoginContext: singleSport.login,
  OnboardingContext: {
    newsletter,
    connectApps: { title: 'brask.onboarding.connectApps.title' },
    ...groupPages,
  },
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: {
      subTitle: 'brask.feed.notifications.noconnectedapps.subtitle',
      image: 'noConnectedAppsCycling.png',
    },
    statsItems: ['Points', 'Distance'],
  },
  ProfileContext: profile,
  ChallengeContext: {
    instantWin: { visual: { lose: 'loseCycling.json', win: 'winCycling.json' } },
  },
}
