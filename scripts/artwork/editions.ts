import type { Colors, Sport } from './cast'
import { clubCard, clubMembers, clubRanking } from './scenes/clubs'
import { exchange, shoesOff, unconnected, uncounted } from './scenes/devices'
import { encouragement, victory } from './scenes/draws'
import { healthRecord } from './scenes/healthRecord'
import { newsletter } from './scenes/newsletter'
import { beforeStart, offline, splashMark, townGroup } from './scenes/outdoors'
import type { MovingScene, Scene } from './scenes/scene'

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
      'images/onboarding/no-groups': beforeStart,
      'images/noConnectedApps/noConnectedAppsRunning': unconnected,
      'images/noNetwork/noNetwork-running': offline,
      'images/splashScreen/fennrowSplashLogo': splashMark,
    },
    animations: {
      loseRunning: encouragement,
      winRunning: victory,
      newsletterLottie: newsletter,
    },
  },
  brask: {
    sport: 'cycling',
    colors: { primary: '#07E29E', secondary: '#01BC82', deep: '#0BB27A' },
    pictures: {
      'images/onboarding/no-groups': beforeStart,
      'images/noConnectedApps/noConnectedAppsCycling': unconnected,
      'images/noNetwork/noNetwork-cycling': offline,
      'images/splashScreen/braskSplashLogo': splashMark,
    },
    animations: {
      loseCycling: encouragement,
      winCycling: victory,
      newsletterLottie: newsletter,
    },
  },
  lottel: {
    sport: 'swimming',
    colors: { primary: '#0099FF', secondary: '#007CCF', deep: '#098BD3' },
    pictures: {
      'images/noConnectedApps/noConnectedApps': unconnected,
      'images/noNetwork/noNetwork': offline,
      'images/onboarding/team/wexa': clubCard,
      'images/onboarding/team/members': clubMembers,
      'images/onboarding/team/ranking': clubRanking,
    },
    animations: {
      loseSwimming: encouragement,
      winSwimming: victory,
      newsletterLottie: newsletter,
    },
    videos: { 'videos/health_video': healthRecord },
  },
  marvo: {
    sport: 'walking',
    colors: { primary: '#6E56E3', secondary: '#4731B4', deep: '#4731B4' },
    pictures: {
      'images/noAndroidSteptracker': uncounted,
      'images/noNetwork': offline,
      'images/noWalking': shoesOff,
      'images/syncActivitiesImg': exchange,
      'images/marvoSplashLogo': splashMark,
      'onboarding/no-groups': townGroup,
    },
    animations: {
      marvoSmileyLose: encouragement,
      marvoSmileyWin: victory,
      newsletterLottie: newsletter,
    },
    videos: { 'onboarding/health_video': healthRecord },
  },
}
