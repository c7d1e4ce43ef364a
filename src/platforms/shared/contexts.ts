import { getBuildValue } from '@/config/build'
import type { EditionContexts } from '@/shell/contexts'

/** The URL of one of an edition's pictures in the asset store. */
export const storePictureOf = (edition: string, path: string) =>
  `${getBuildValue('ASSETS_URL')}/0_client_icons/app_clients_logo/${edition}/${path}`

/** The wide logos that the asset store holds for an edition. */
export const logosOf = (edition: string) => ({
  horizontalLogo: storePictureOf(edition, 'color_logo.png'),
  horizontalWhiteLogo: storePictureOf(edition, 'white_logo.png'),
})

/** What the application reads from the health store of an iPhone. */
export const workoutsOnly = {
  hasIOSHealthTracker: true,
  hasHealthStepCount: false,
  hasHealthWorkouts: true,
}
export const stepsAndWorkouts = { ...workoutsOnly, hasHealthStepCount: true }

const prefixOf = (edition?: string) => (edition ? `${edition}.` : '')

const offlinePage = (en: string, fr: string) => ({
  image: 'noNetwork.png',
  en: { title: 'No internet access', subTitle: en, buttonTitle: 'Retry' },
  fr: { title: 'Pas de connexion pour le moment', subTitle: fr, buttonTitle: 'Réessayer' },
})

export const walkingOffline = offlinePage(
  'Take the opportunity to go for a walk and ventilate your mind',
  'Profitez-en pour aller vous promener et vous aérer l’esprit. ',
)

export const runningOffline = offlinePage(
  'Take the opportunity to get out your sneakers and go running! Your activity will be well taken into account.',
  'Profitez-en pour sortir vos baskets et aller courir ! Votre activité sera bien prise en compte.',
)

export const signupTexts = {
  titleSignup: 'onboarding.signup.title',
  bodySignup: 'onboarding.signup.description',
}

export const loginKeys = {
  primaryButtonTitle: 'loginOnboarding.signup.title',
  secondaryButton: {
    subtitle: 'loginOnboarding.signin.haveAccount',
    title: 'global.button.toConnect',
  },
}

/**
 * A landing with a background picture. With `edition`, the line below the button has that edition's
 * texts.
 */
export const landingOnPicture = (edition?: string) => {
  const texts = `${prefixOf(edition)}loginOnboarding.signup`
  return {
    ...signupTexts,
    loginBackgroundImage: 'loginBackground.png',
    loginKeys: {
      primaryButtonTitle: 'onboarding.button.signup',
      secondaryButton: { subtitle: `${texts}.haveAccount`, title: `${texts}.button.title` },
    },
  }
}

/** Settings shared by the editions for a single sport. */
export const singleSport = {
  app: {
    ...workoutsOnly,
    hasRewardsFeature: true,
    hasLanguages: false,
    hasCollection: true,
    isExperienceRestrictedByCode: false,
  },
  login: { hasVideo: true, ...signupTexts, loginKeys: { ...loginKeys, hasIcon: true } },
} satisfies { app: EditionContexts['AppContext']; login: EditionContexts['LoginContext'] }

/** Default settings of editions for the members of an organisation. */
export const organisation = {
  ...stepsAndWorkouts,
  hasGoogleFit: true,
  hasRewardsFeature: false,
  hasLanguages: true,
  hasCollection: true,
  hasTeamFeature: true,
  hasTeamFeatureWithGroups: true,
  isExperienceRestrictedByCode: false,
}

/** Settings of an organisation whose members walk, without a tab for rewards. */
export const walkersWithoutShop = (edition: string) => ({
  ...organisation,
  ...logosOf(edition),
  hasGoogleFit: false,
  hasRewardsTab: false,
  splashLogo: `${edition}SplashLogo.png`,
  noNetworkKeys: walkingOffline,
})

/**
 * The notice for a member whose trackers have sent nothing. With `edition`, it has that edition's
 * texts.
 */
export const noActivity = (visual: string, edition?: string) => {
  const texts = `${prefixOf(edition)}feed.notifications.noactivity`
  return { title: `${texts}.title`, subtitle: `${texts}.subtitle`, visual, animated: false }
}

export const noConnectedApps = {
  subTitle: 'feed.notifications.noconnectedapps.subtitle',
  image: 'noConnectedApps.png',
}

export const teamStatistics = {
  ranking: {
    page: { header: { stats1: 'teams.stats.participants', stats2: 'teams.stats.teams' } },
  },
}

/** The animations for the outcome of a draw. */
export const draws = (lose: string, win: string) => ({ instantWin: { visual: { lose, win } } })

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

/** `groupPages` with the texts for joining a company's team and a lower header. */
export const companyGroupPages = {
  selectTeam: {
    ...groupPages.selectTeam,
    imageHeight: 100,
    title: 'ds-join-team.modal.title',
    subtitle: 'ds-join-team.modal.subtitle',
  },
  changeGroup: { ...groupPages.changeGroup, imageHeight: 100 },
}

export const profile = {
  hasTeamComponent: true,
  statsItems: ['pointsSum', 'distanceSum'],
}
