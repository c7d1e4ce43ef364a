import type { EditionTheme } from '@/theme'
import { neuzeit, neuzeitProfileFont } from '../shared/neuzeit'
import { furtherTextStyles, textStyles } from '../shared/textStyles'
import { flat, framelessBadge, framelessChallengeBadges, medalOn } from '../shared/tokens'

const colors = {
  primary: '#6E56E3',
  secondary: '#4731B4',
  deep: '#4731B4',
  darkPrimary: '#9783FB',
}

export const marvoTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, neuzeit),
  ...furtherTextStyles(received, neuzeitProfileFont),
  workoutGradient: flat('#316DCC'),
  distanceProfileGradient: flat(colors.deep),
  'distanceProfileGradient-dark': flat('#7A60FB'),
  challenges: framelessChallengeBadges({ activeColorOnBlack: '#9783FB' }),
  badge: framelessBadge,
  teamHub: {
    rankingsIcon: medalOn(colors.primary, received),
    messageIcon: { backgroundColor: '#F8E86D', color: colors.secondary },
  },
  selectGroupScreen: {
    backgroundColor: colors.secondary,
    titleColor: '#FFFFFF',
    subtitleColor: '#FFFFFF',
  },
})
