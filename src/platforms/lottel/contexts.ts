import type { EditionContexts } from '@/shell/contexts'
import { logosOf, newsletter, profile, singleSport } from '../shared/contexts'

export const lottelContexts: EditionContexts = {
  AppContext: {
    ...singleSport.app,
    ...logosOf('lottel'),
    sports: ['Swimming'],
    hasTeamFeature: true,
    hasTeamFeatureWithGroups: false,
    noNetworkKeys: {
      image: 'noNetwork.png',
      en: {
        title: 'No internet access',
        subTitle:
          'Take the opportunity to go swimming! Your activity will be well taken into account',
        buttonTitle: 'Retry',
      },
      fr: {
        title: 'Pas de connexion pour le moment',
        subTitle: 'Profitez-en pour aller nager ! Votre activité sera bien prise en compte.',
        buttonTitle: 'Réessayer',
      },
    },
  },
  LoginContext: singleSport.login,
  OnboardingContext: {
    newsletter,
    connectApps: { title: 'lottel.onboarding.connectApps.title' },
    health: {
      title: 'lottel.onboarding.health.title',
      subtitle: 'lottel.onboarding.health.subtitle',
      video: 'healthVideo.mp4',
    },
  },
  DashboardContext: {
    hasCreateActivityFeature: true,
    noConnectedAppsKeys: {
      subTitle: 'lottel.feed.notifications.noconnectedapps.subtitle',
      image: 'noConnectedApps.png',
    },
    statsItems: ['Points', 'Rankings'],
  },
  ProfileContext: profile,
  ChallengeContext: {
    instantWin: { visual: { lose: 'loseSwimming.json', win: 'winSwimming.json' } },
  },
  TeamContext: {
    team: {
      title: 'onboarding.team.title',
      subtitle: 'onboarding.team.subtitle',
      img: 'wexa.png',
      button: 'onboarding.team.licensee',
      button2: 'onboarding.elicence.button',
    },
    members: {
      title: 'onboarding.members.title',
      subtitle: 'onboarding.members.subtitle',
      img: 'members.png',
    },
    ranking: {
      title: 'onboarding.ranking.title',
      subtitle: 'onboarding.ranking.subtitle',
      img: 'ranking.png',
      button: 'onboarding.ranking.button',
      page: { header: { stats1: 'global.button.licence', stats2: 'global.button.club' } },
    },
  },
}
