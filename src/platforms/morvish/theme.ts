import type { TextStyle } from 'react-native'
import type { EditionTheme } from '@/theme'
import { fontOf, textStyles } from '../shared/textStyles'
import { flat, ownTitles } from '../shared/tokens'

const colors = { primary: '#0079C8', secondary: '#006db4' }

const medium: TextStyle = { fontFamily: 'Metropolis-Medium' }
const title = fontOf(
  { ...medium, fontWeight: 'bold' },
  { fontFamily: 'Metropolis-Bold', fontWeight: 'normal' },
)
const feedTitle = fontOf({ ...medium, fontWeight: '600' }, medium)

export const morvishTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, {
    font: medium,
    fontBold: {
      fontFamily: 'Metropolis-Bold',
      ...fontOf({ fontWeight: 'bold' }, { fontWeight: 'normal' }),
    },
    fontBlack: fontOf({ ...medium, fontWeight: '900' }, medium),
    title,
    topSpace: { fontBody2: 3, fontTitle3: 4 },
  }),
  fontSettings: medium,
  textButton: title,
  onBoardingTitle: title,
  qelWebviewFont: { ...medium, fontExtension: '.otf' },
  workoutGradient: flat('#316DCC'),
  ...ownTitles(feedTitle),
  challengeTitle: feedTitle,
  profileItem: {
    gradient: flat('#0079C8'),
    icon: { color: '#FF6633' },
    contentStyle: { fontFamily: 'Metropolis-Bold' },
  },
  loginScreen: {
    backgroundColor: '#FFFFFF',
    indicatorActiveColor: '#0079C8',
    indicatorInactiveColor: '#B3BBC9',
    buttonTitleColor: '#FFFFFF',
    buttonColor: '#0079C8',
    subtitleColor: '#333333',
  },
  selectGroupScreen: {
    backgroundColor: '#0079C8',
    titleColor: '#FFFFFF',
    subtitleColor: '#FFFFFF',
    buttonBackgroundColor: '#FFFFFF',
    buttonTextColor: '#0079C8',
    verticalPadding: '20%',
    buttonColor: '#7ED321',
  },
  // In the default colour, the buttons would not stand out from these blue pages.
  onboarding: {
    button: { connect: { backgroundColor: '#FFFFFF' } },
    health: { buttonTextColor: colors.secondary },
    stepTracker: { validateButtonColor: '#FFFFFF' },
  },
  picker: { fontColor: '#1F2020' },
})
