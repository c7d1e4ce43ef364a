import type { EditionTheme } from '@/theme'
import { furtherTextStyles, textStyles } from '../shared/textStyles'
import { flat, framelessBadge, framelessChallengeBadges, medalOn } from '../shared/tokens'

const colors = {
  primary: '#FECC00',
  secondary: '#FFFFFF',
  tertiary: '#1C4F96',
  primaryOnLight: '#1C4F96',
  grey80: '#1F2020',
  grey20: '#F3F5F6',
  grey: '#F3F5F6',
  available: '#FECC00',
}
const fontColor = { primary: '#1F2020' }

const regular = { fontFamily: 'Lato-Regular' }
const bold = { fontFamily: 'Lato-Bold' }

export const ostrelTheme: EditionTheme = received => {
  // The onboarding pages have dark texts on white in both modes.
  const { constWhite } = received.colors
  return {
    colors,
    fontColor,
    ...textStyles(received, {
      font: regular,
      fontBold: bold,
      fontBlack: { ...bold, fontWeight: '900' },
      largeTitle: regular,
    }),
    ...furtherTextStyles(received, regular),
    workoutGradient: flat('#1C4F96'),
    pointsProfileGradient: flat(colors.primary),
    secondaryButton: { color: '#dbb82a' },
    loginScreen: {
      buttonColor: colors.primary,
      buttonTitleColor: colors.tertiary,
      subtitleLinkColor: colors.tertiary,
    },
    confirmModal: { confirmButtonColor: colors.primary, confirmTextColor: colors.tertiary },
    login: { selectEnterprise: { titleColor: '#1F2020', titleFontSize: '14px' } },
    challenges: framelessChallengeBadges({ activeColorOnBlack: '#F9B113' }),
    badge: framelessBadge,
    teamHub: {
      themeColor: colors.tertiary,
      rankingsIcon: medalOn(colors.tertiary, received),
      messageIcon: { backgroundColor: colors.tertiary },
      sendMessageBox: { color: colors.tertiary },
    },
    onboarding: {
      changeUserSettingsForm: {
        paddingVertical: '15%',
        backgroundColor: constWhite,
        titleFont: { color: '#1F2020' },
        button: { backgroundColor: colors.primary, color: colors.tertiary },
      },
      button: {
        connect: { backgroundColor: colors.primary },
        newsletter: { backgroundColor: colors.primary },
        skip: { fontColor: '#1F2020' },
      },
      health: {
        buttonTextColor: colors.tertiary,
        backgroundColor: constWhite,
        titleColor: '#1F2020',
        subtitleColor: '#1F2020',
        buttonColor: colors.tertiary,
      },
      stepTracker: { backgroundColor: constWhite, validateButtonColor: colors.primary },
    },
    selectGroupScreen: {
      backgroundColor: constWhite,
      titleColor: '#1F2020',
      subtitleColor: fontColor.primary,
      buttonColor: colors.primary,
    },
    signup: {
      backgroundColor: colors.primary,
      createAccountButton: { backgroundColor: constWhite },
    },
    companyGroupSplashScreen: { backgroundColor: colors.primary },
    splashScreen: { logo: { width: '240px', height: '240px' } },
    leaderboardFilters: { primaryColor: colors.primary, contentColor: colors.tertiary },
  }
}
