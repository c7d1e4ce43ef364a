import type { EditionTheme } from '@/theme'
import { neuzeit, neuzeitProfileFont } from '../shared/neuzeit'
import { furtherTextStyles, textStyles } from '../shared/textStyles'
import { flat, framelessBadge, framelessChallengeBadges } from '../shared/tokens'

const colors = {
  primary: '#A88F46',
  secondary: '#262626',
  deep: '#262626',
  darkPrimary: '#A88F46',
}

export const gallivoTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, neuzeit),
  ...furtherTextStyles(received, neuzeitProfileFont),
  workoutGradient: flat('#316DCC'),
  distanceProfileGradient: flat(colors.deep),
  'distanceProfileGradient-dark': flat('#7A60FB'),
  challenges: framelessChallengeBadges(),
  badge: framelessBadge,
  teamHub: {
    rankingsIcon: {
      backgroundColor: colors.primary,
      ribbonColor: colors.secondary,
      medalColor: received.colors.grey40,
    },
  },
  selectGroupScreen: {
    backgroundColor: colors.secondary,
    titleColor: '#FFFFFF',
    subtitleColor: '#FFFFFF',
  },
  loginScreen: { backgroundColor: colors.secondary },
  // White in dark mode too, since the pager lies on the login screen's own background.
  onBoardingViewPager: { fontColor: received.colors.constWhite },
  titleStyleImage: { height: '40px', width: '120px' },
})
