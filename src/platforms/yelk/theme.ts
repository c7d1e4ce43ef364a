import type { EditionTheme } from '@/theme'
import { furtherTextStyles, textStyles } from '../shared/textStyles'
import { flat, framelessBadge, framelessChallengeBadges, medalOn } from '../shared/tokens'

const colors = { primary: '#472583', secondary: '#F9B113', darkPrimary: '#A98BE6' }

const regular = { fontFamily: 'Wigrum-Regular' }
const bold = { fontFamily: 'Wigrum-Bold' }

export const yelkTheme: EditionTheme = received => {
  // The pages have the edition's own background colours in both modes, so their titles stay white.
  const { constWhite } = received.colors
  return {
    colors,
    ...textStyles(received, {
      font: regular,
      fontBold: bold,
      fontBlack: { ...bold, fontWeight: '900' },
      largeTitle: regular,
    }),
    ...furtherTextStyles(received, regular),
    workoutGradient: flat('#316DCC'),
    pointsProfileGradient: flat(colors.primary),
    validationButton: { color: colors.secondary },
    secondaryButton: { color: '#82358B' },
    challenges: framelessChallengeBadges({ activeColorOnBlack: '#F9B113' }),
    badge: framelessBadge,
    teamHub: {
      rankingsIcon: medalOn(colors.primary, received),
      messageIcon: { backgroundColor: '#2CBCD7' },
    },
    onboarding: {
      changeUserSettingsForm: {
        paddingVertical: '15%',
        backgroundColor: colors.primary,
        titleFont: { color: constWhite },
        button: { backgroundColor: colors.secondary },
      },
      button: {
        connect: { backgroundColor: colors.secondary },
        newsletter: { backgroundColor: colors.secondary },
      },
      // On the default background, the secondary colour, the button would be invisible.
      health: { backgroundColor: colors.primary },
      stepTracker: { backgroundColor: colors.primary, validateButtonColor: colors.secondary },
    },
    selectGroupScreen: {
      backgroundColor: colors.primary,
      titleColor: constWhite,
      buttonColor: colors.secondary,
    },
    signup: {
      backgroundColor: colors.primary,
      createAccountButton: { backgroundColor: colors.secondary },
    },
    splashScreenBackground: colors.primary,
    companyGroupSplashScreen: { backgroundColor: colors.primary },
    splashScreen: { logo: { width: '80%', height: '300px' } },
    leaderboardFilters: { primaryColor: colors.secondary },
    imagePreview: { closeButton: { color: colors.secondary } },
  }
}
