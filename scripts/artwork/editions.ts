import type { Colors, Sport } from './cast'
import {
  colorLogo,
  colorStackedLogo,
  darkPageLogo,
  darkPageStackedLogo,
  lightPageLogo,
  plateLogo,
  splashLogo,
  tile,
  whiteLogo,
  type Logo,
} from './logos'
import { clubCard, clubMembers, clubRanking } from './scenes/clubs'
import { exchange, shoesOff, unconnected, uncounted } from './scenes/devices'
import { encouragement, victory } from './scenes/draws'
import { healthRecord } from './scenes/healthRecord'
import { dusk, hillsDownTo, invitation } from './scenes/landings'
import { newsletter } from './scenes/newsletter'
import { beforeStart, offline, offlineOnPage, splashMark, townGroup } from './scenes/outdoors'
import { still, type MovingScene, type Scene } from './scenes/scene'
import { outTogether, present, sharedGauge, shoppingBag } from './scenes/slides'

// The pictures of each edition, by their path in its assets folder. A new edition needs a new row.

export interface EditionArtwork {
  sport: Sport
  colors: Colors
  /** Font file for the edition's name in its logos. */
  font: string
  pictures: Record<string, Scene | Logo>
  /**
   * Pictures that the application loads from the asset store. They are written to the local
   * services.
   */
  inStore?: Record<string, Scene | Logo>
  /** By file name without the ending, as the edition's contexts name them. */
  animations: Record<string, MovingScene>
  videos?: Record<string, MovingScene>
}

const jost = '@expo-google-fonts/jost/700Bold/Jost_700Bold.ttf'
const wideLogos = { color_logo: colorLogo, white_logo: whiteLogo }
const openLetter = still(newsletter, 0.5)

export const editions: Record<string, EditionArtwork> = {
  fennrow: {
    sport: 'running',
    colors: { primary: '#FF5630', secondary: '#DB421F', deep: '#C13821' },
    font: jost,
    inStore: wideLogos,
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
    font: jost,
    inStore: wideLogos,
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
    font: jost,
    inStore: wideLogos,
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
    font: jost,
    inStore: wideLogos,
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
  dellin: {
    sport: 'running',
    colors: { primary: '#FF0042', secondary: '#00004D', deep: '#B8002F' },
    font: '@expo-google-fonts/figtree/700Bold/Figtree_700Bold.ttf',
    pictures: {
      'images/headerLogo/headerLogo': lightPageLogo,
      'images/headerLogo/appLogoDark': darkPageLogo,
      'images/onboarding/icon': tile,
      'images/noActivities/noActivities': shoesOff,
      'images/noConnectedApps/noConnectedApps': unconnected,
      'images/noNetwork/noNetwork': offlineOnPage,
      'images/onboarding/newsletter': openLetter,
      'images/onboarding/stepTracker': exchange,
      'images/enroll': invitation,
    },
    animations: { loseRunning: encouragement, winRunning: victory },
    videos: { 'videos/health': healthRecord },
  },
  pembly: {
    sport: 'running',
    colors: { primary: '#FF6633', secondary: '#19A8E5', deep: '#DF4714' },
    font: '@expo-google-fonts/nunito-sans/700Bold/NunitoSans_700Bold.ttf',
    pictures: {
      'images/appLogo/appLogo': colorLogo,
      'images/splashScreen/pemblySplashLogo': splashLogo,
      'images/onboarding/custom-background': hillsDownTo('#000000'),
      'images/noNetwork/noNetwork': offline,
      'images/onboarding/earth-map': beforeStart,
      'images/newsletter/newsletterImage': openLetter,
      'images/noConnectedApps/noConnectedApps': unconnected,
      'images/noActivities/noActivities': shoesOff,
    },
    animations: { smileyLose: encouragement, smileyWin: victory },
    videos: { 'videos/health_video': healthRecord },
    inStore: { ...wideLogos, icon: tile },
  },
  corvid: {
    sport: 'running',
    colors: { primary: '#EB5C26', secondary: '#27377C', deep: '#27377C' },
    font: '@expo-google-fonts/work-sans/700Bold/WorkSans_700Bold.ttf',
    pictures: {
      'images/appLogo/appLogo': colorStackedLogo,
      'images/appLogo/appLogoDark': darkPageStackedLogo,
      'images/splashScreen/corvidSplashLogo': splashLogo,
      'images/onboarding/custom-background': dusk,
      'images/noNetwork/noNetwork': offline,
      'images/noConnectedApps/noConnectedApps': unconnected,
      'images/noActivities/noActivities': shoesOff,
      'images/onboarding/pageSlider/page1': outTogether,
      'images/onboarding/pageSlider/page2': sharedGauge,
      'images/onboarding/pageSlider/page3': clubRanking,
    },
    animations: { loseRunning: encouragement, winRunning: victory, newsletterLottie: newsletter },
    videos: { 'videos/healthVideo': healthRecord },
  },
  yelk: {
    sport: 'walking',
    colors: { primary: '#472583', secondary: '#F9B113', deep: '#82358B' },
    font: '@expo-google-fonts/rubik/700Bold/Rubik_700Bold.ttf',
    pictures: {
      'images/appLogo/appLogo': tile,
      'images/noNetwork': offline,
      'images/splashLogo': splashLogo,
      'images/noActivity': shoesOff,
      'onboarding/newsletter/onboarding_newsletter': openLetter,
    },
    animations: { marvoSmileyLose: encouragement, marvoSmileyWin: victory },
    videos: { 'onboarding/health_video': healthRecord },
    inStore: { ...wideLogos, onboarding_header: clubMembers },
  },
  morvish: {
    sport: 'walking',
    colors: { primary: '#0079C8', secondary: '#006DB4', deep: '#00568F' },
    font: '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf',
    pictures: {
      'images/appLogo/appLogo': tile,
      'images/appPicto/appPicto': tile,
      'images/splashScreen/morvishSplashLogo': splashLogo,
      'images/onboarding/custom-background': hillsDownTo('#FFFFFF'),
      'images/noNetwork/noNetwork': offline,
      'images/onboarding/no-groups': clubMembers,
      'images/noConnectedApps/noConnectedApps': unconnected,
      'images/noActivities/noActivities': shoesOff,
    },
    animations: { smileyLose: encouragement, smileyWin: victory, newsletterLottie: newsletter },
    videos: { 'videos/health_video': healthRecord },
    inStore: wideLogos,
  },
  ostrel: {
    sport: 'walking',
    colors: { primary: '#FECC00', secondary: '#1C4F96', deep: '#1C4F96' },
    font: '@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf',
    pictures: {
      'images/appLogo/appLogo': tile,
      'images/noNetwork': offline,
      'images/splashLogo': splashLogo,
      'images/noActivity': shoesOff,
    },
    animations: { marvoSmileyLose: encouragement, marvoSmileyWin: victory },
    videos: { 'onboarding/health_video': healthRecord },
    inStore: { logo: plateLogo },
  },
  jundle: {
    sport: 'running',
    colors: { primary: '#BD71C5', secondary: '#B4DB78', deep: '#7C4182' },
    font: '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf',
    pictures: {
      'images/appLogo/appLogoBlack': colorLogo,
      'images/appLogo/appLogoWhite': colorLogo,
      'images/appLogo/appLogoSmallWhite': tile,
      'images/appLogo/appLogoSmallBlack': tile,
      'images/noNetwork': offline,
      'images/noActivity': shoesOff,
      'images/noConnectedApps': unconnected,
      'images/onboarding/loginBackground': dusk,
      'images/onboarding/pageSlider/page1': outTogether,
      'images/onboarding/pageSlider/page2': exchange,
      'images/onboarding/pageSlider/page3': clubRanking,
      'images/onboarding/pageSlider/page4': present,
      'images/onboarding/androidStepTracker': exchange,
      'images/shopLogo': shoppingBag,
    },
    animations: { marvoSmileyLose: encouragement, marvoSmileyWin: victory },
    videos: { 'onboarding/health_video': healthRecord },
    inStore: { ...wideLogos, onboarding_header: beforeStart },
  },
  vasken: {
    sport: 'running',
    colors: { primary: '#C4122F', secondary: '#646565', deep: '#9D0E26' },
    font: '@expo-google-fonts/cabin/700Bold/Cabin_700Bold.ttf',
    pictures: {
      'images/splashScreen/vasken-splash-logo': tile,
      'images/noActivity/noActivity': shoesOff,
      'images/noConnectedApps/noApps': unconnected,
      'images/noNetwork/noNetwork': offline,
    },
    animations: { loseRunning: encouragement, winRunning: victory },
    videos: { healthVideo: healthRecord },
    inStore: wideLogos,
  },
  gallivo: {
    sport: 'walking',
    colors: { primary: '#A88F46', secondary: '#262626', deep: '#6B5A28' },
    font: jost,
    pictures: {
      'images/noActivity': shoesOff,
      'images/noConnectedApps': unconnected,
      'images/noAndroidSteptracker': uncounted,
      'images/noNetwork': offline,
      'images/noWalking': shoesOff,
      'images/horizontalAppLogo': colorLogo,
      'images/squareAppLogo': tile,
      'onboarding/no-groups': townGroup,
    },
    animations: {
      newsletterLottie: newsletter,
      marvoSmileyLose: encouragement,
      marvoSmileyWin: victory,
    },
    videos: { 'onboarding/health_video': healthRecord },
    inStore: { color_logo: colorLogo },
  },
}
