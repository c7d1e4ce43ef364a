import type { MovingScene } from './moving'
import type { Colors, Sport } from './cast'
import * as moving from './moving'
import * as scenes from './scenes'
import type { Scene } from './scenes'

// Which pictures an edition has, by their place in its assets folder. A further edition is a
// further row.

export interface EditionArtwork {
  sport: Sport
  colors: Colors
  pictures: Record<string, Scene>
  /** Without the ending: the names that the edition's contexts use. */
  animations: Record<string, MovingScene>
  videos?: Record<string, MovingScene>
}

export const editions: Record<string, EditionArtwork> = {
  fennrow: {
    sport: 'running',
    colors: { primary: '#FF5630', secondary: '#DB421F', deep: '#C13821' },
    pictures: {
      'images/onboarding/no-groups': scenes.beforeStart,
      'images/noConnectedApps/noConnectedAppsRunning': scenes.unconnected,
      'images/noNetwork/noNetwork-running': scenes.offline,
      'images/splashScreen/fennrowSplashLogo': scenes.splashMark,
    },
    animations: {
      loseRunning: moving.encouragement,
      winRunning: moving.victory,
      newsletterLottie: moving.newsletter,
    },
  },
  brask: {
    sport: 'cycling',
    colors: { primary: '#07E29E', secondary: '#01BC82', deep: '#0BB27A' },
    pictures: {
      'images/onboarding/no-groups': scenes.beforeStart,
      'images/noConnectedApps/noConnectedAppsCycling': scenes.unconnected,
      'images/noNetwork/noNetwork-cycling': scenes.offline,
      'images/splashScreen/braskSplashLogo': scenes.splashMark,
    },
    animations: {
      loseCycling: moving.encouragement,
      winCycling: moving.victory,
      newsletterLottie: moving.newsletter,
    },
  },
  lottel: {
    sport: 'swimming',
    colors: { primary: '#0099FF', secondary: '#007CCF', deep: '#098BD3' },
    pictures: {
      'images/noConnectedApps/noConnectedApps': scenes.unconnected,
      'images/noNetwork/noNetwork': scenes.offline,
      'images/onboarding/team/wexa': scenes.clubCard,
      'images/onboarding/team/members': scenes.clubMembers,
      'images/onboarding/team/ranking': scenes.clubRanking,
    },
    animations: {
      loseSwimming: moving.encouragement,
      winSwimming: moving.victory,
      newsletterLottie: moving.newsletter,
    },
    videos: { 'videos/health_video': moving.healthRecord },
  },
  marvo: {
    sport: 'walking',
    colors: { primary: '#6E56E3', secondary: '#4731B4', deep: '#4731B4' },
    pictures: {
      'images/noAndroidSteptracker': scenes.uncounted,
      'images/noNetwork': scenes.offline,
      'images/noWalking': scenes.shoesOff,
      'images/syncActivitiesImg': scenes.exchange,
      'images/marvoSplashLogo': scenes.splashMark,
      'onboarding/no-groups': scenes.townGroup,
    },
    animations: {
      marvoSmileyLose: moving.encouragement,
      marvoSmileyWin: moving.victory,
      newsletterLottie: moving.newsletter,
    },
    videos: { 'onboarding/health_video': moving.healthRecord },
  },
}
