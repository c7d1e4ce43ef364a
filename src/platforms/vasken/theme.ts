import type { TextStyle } from 'react-native'
import type { EditionTheme } from '@/theme'
import { fontOf, textStyles } from '../shared/textStyles'
import { flat } from '../shared/tokens'

const colors = { primary: '#C4122F', secondary: '#C4122F', darkPrimary: '#F42E4E' }

const medium: TextStyle = { fontFamily: 'Agenda-Medium' }
const bold: TextStyle = { fontFamily: 'Agenda-Bold' }
const exactlyBold: TextStyle = {
  ...bold,
  ...fontOf({ fontWeight: 'bold' }, { fontWeight: 'normal' }),
}

export const vaskenTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, {
    font: medium,
    fontBold: exactlyBold,
    fontBlack: exactlyBold,
    title: bold,
  }),
  qelWebviewFont: { ...medium, fontExtension: '.ttf' },
  workoutGradient: flat(colors.primary),
  distanceProfileGradient: flat('#646565'),
  walkingGradient: flat('#4731B4'),
  loginScreen: { buttonColor: colors.primary, buttonTitlePaddingTop: 4 },
  challenges: { card: { color: { activeColorOnBlack: colors.darkPrimary } } },
  secondaryButton: { color: '#9D0E26' },
  validationButton: { color: colors.primary },
  onboarding: {
    health: {
      subtitleColor: received.colors.black,
      backgroundColor: received.colors.white,
    },
  },
  customNewsletters: { logo: { width: '70px' }, backgroundColor: received.colors.white },
})
