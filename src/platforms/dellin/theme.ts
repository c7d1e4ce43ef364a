import type { TextStyle } from 'react-native'
import type { EditionTheme } from '@/theme'
import { fontOf, textStyles } from '../shared/textStyles'
import { flat, ownTitles } from '../shared/tokens'

const colors = { primary: '#FF0042', secondary: '#00004D', available: '#FF0042' }

const regular: TextStyle = { fontFamily: 'Dellin-Regular' }
const bold = fontOf(
  { ...regular, fontWeight: 'bold' },
  { fontFamily: 'Dellin-Bold', fontWeight: 'normal' },
)
const feedTitle = fontOf(
  { fontFamily: 'Dellin-Semibold', fontWeight: '600' },
  { fontFamily: 'Dellin-Semibold' },
)
const itemTitle = fontOf({ ...regular, fontWeight: '600' }, { fontFamily: 'Dellin-Semibold' })

export const dellinTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, {
    font: regular,
    fontBold: bold,
    fontBlack: fontOf({ ...regular, fontWeight: '900' }, { fontFamily: 'Dellin-Bold' }),
    topSpace: { fontBody2: 3, fontTitle3: 4 },
  }),
  fontSettings: regular,
  textButton: bold,
  onBoardingTitle: bold,
  qelWebviewFont: { fontFamily: 'SourceSansPro-Regular' },
  workoutGradient: flat('#316DCC'),
  distanceProfileGradient: flat('#00004D'),
  'distanceProfileGradient-dark': flat('#69B6FF'),
  ...ownTitles(feedTitle),
  challengeTitle: itemTitle,
  secondaryButton: { color: '#FF0042' },
  profileItem: {
    gradient: flat('#FF0042'),
    color: '#FFFFFF',
    icon: { color: '#FFC83E' },
    contentStyle: itemTitle,
  },
  loginScreen: {
    backgroundColor: '#FFFFFF',
    indicatorActiveColor: '#FF0042',
    indicatorInactiveColor: received.colors.grey40,
    buttonTitleColor: received.colors.constWhite,
    buttonColor: '#FF0042',
    subtitleColor: received.colors.constBlack80,
  },
  splashScreenBackground: '#FFFFFF',
  splashScreen: { logo: { width: '650px', height: '100%' } },
  titleStyleImage: { height: '44px', width: '120px' },
  noChallengesBackground: '#FF0042',
})
