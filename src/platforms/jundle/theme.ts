import type { EditionTheme } from '@/theme'
import { furtherTextStyles, textStyles } from '../shared/textStyles'
import {
  blackLoginScreen,
  flat,
  framelessBadge,
  framelessChallengeBadges,
  medalOn,
} from '../shared/tokens'

const colors = { primary: '#BD71C5', secondary: '#B4DB78', available: '#B4DB78' }

const medium = { fontFamily: 'Gotham-Medium' }
const bold = { fontFamily: 'Gotham-Bold' }

export const jundleTheme: EditionTheme = received => {
  // Texts on the edition's own colours use `constWhite`, which stays white in dark mode. Texts on
  // `black` use `white`, since these two swap there.
  const { black, constBlack, constWhite, grey40, white } = received.colors
  return {
    colors,
    fontColor: { secondary: received.colors.grey80 },
    ...textStyles(received, {
      font: medium,
      fontBold: bold,
      fontBlack: { ...bold, fontWeight: '900' },
      largeTitle: medium,
    }),
    ...furtherTextStyles(received, medium),
    fontRegular: medium,
    qelWebviewFont: { ...medium, fontExtension: '.otf' },
    workoutGradient: flat('#316DCC'),
    distanceProfileGradient: flat('#000'),
    'distanceProfileGradient-dark': flat('#B3BBC9'),
    pointsProfileGradient: flat('#7C4182'),
    'pointsProfileGradient-dark': flat('#DEA4E3'),
    validationButton: { color: colors.secondary },
    secondaryButton: { color: colors.primary },
    challenges: framelessChallengeBadges({ activeColorOnBlack: colors.primary }),
    badge: framelessBadge,
    teamHub: {
      rankingsIcon: medalOn(colors.primary, received),
    },
    onboarding: {
      changeUserSettingsForm: {
        paddingVertical: '15%',
        backgroundColor: colors.primary,
        titleFont: { color: constWhite },
        button: { backgroundColor: colors.secondary },
      },
      button: {
        connect: { backgroundColor: colors.primary },
        newsletter: { backgroundColor: colors.secondary },
      },
      stepTracker: { backgroundColor: black, validateButtonColor: colors.primary },
      header: { title: { color: white } },
      connectAppTrackers: { titleColor: black, width: 40, height: 40 },
      health: { subtitleMarginBottom: 152, subtitleSize: 16, backgroundColor: black },
    },
    selectGroupScreen: { verticalPadding: 25 },
    signup: {
      backgroundColor: colors.primary,
      createAccountButton: { backgroundColor: colors.secondary },
    },
    companyGroupSplashScreen: { backgroundColor: colors.primary },
    loginScreen: {
      ...blackLoginScreen('#BD71C5'),
      buttonTitleSize: 12,
      buttonTitlePaddingTop: 4,
    },
    imagePreview: { closeButton: { color: colors.secondary } },
    titleStyleImage: { height: '40px', width: '120px' },
    splashScreen: { logo: { width: 100 } },
    splashScreenBackground: constBlack,
    pageSlider: {
      subtitle: { color: white, fontSize: 16, marginTop: 40, marginBottom: 40 },
      logoImage: { width: 240, height: 75 },
      backgroundColor: black,
    },
    profile: { header: { backgroundColor: black, darkStatusBar: true } },
    checkbox: {
      checkedColor: colors.primary,
      borderColor: grey40,
      backgroundColor: white,
      label: { color: white, ...medium },
    },
  }
}
