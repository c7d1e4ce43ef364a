import { getBuildValue } from '@/config/build'
import type { EditionContexts } from '@/shell/contexts'

/** The wide logos that the asset store holds for every edition. */
export const logosOf = (edition: string) => {
  const folder = `${getBuildValue('ASSETS_URL')}/0_client_icons/app_clients_logo/${edition}`
  return {
    horizontalLogo: `${folder}/color_logo.png`,
    horizontalWhiteLogo: `${folder}/white_logo.png`,
  }
}

/** What the editions of one sport have in common. */
export const singleSport = {
  app: {
    hasIOSHealthTracker: true,
    hasHealthStepCount: false,
    hasHealthWorkouts: true,
    hasRewardsFeature: true,
    hasLanguages: false,
    hasCollection: true,
    isExperienceRestrictedByCode: false,
  },
  login: {
    hasVideo: true,
    titleSignup: 'onboarding.signup.title',
    bodySignup: 'onboarding.signup.description',
    loginKeys: {
      primaryButtonTitle: 'loginOnboarding.signup.title',
      hasIcon: true,
      secondaryButton: {
        subtitle: 'loginOnboarding.signin.haveAccount',
        title: 'global.button.toConnect',
      },
    },
  },
} satisfies { app: EditionContexts['AppContext']; login: EditionContexts['LoginContext'] }

export const newsletter = { image: 'newsletterLottie.json' }

/** The two pages on which members choose their group. */
export const groupPages = {
  selectTeam: {
    headerImage: 'selectGroupHeader.png',
    imageHeight: 240,
    title: 'ds-leaderboard.join_modal.title',
    subtitle: 'ds-leaderboard.join_modal.subtitle',
    withTopBar: true,
  },
  changeGroup: {
    headerImage: 'selectGroupHeader.png',
    imageHeight: 240,
    title: 'ds-settings.modal.change_team.title',
    subtitle: 'ds-settings.modal.change_team.subtitle',
  },
}

export const profile = {
  hasTeamComponent: true,
  statsItems: ['pointsSum', 'distanceSum'],
}
