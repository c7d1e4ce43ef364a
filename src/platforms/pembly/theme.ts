import type { EditionTheme } from '@/theme'
import { fontOf, textStyles } from '../shared/textStyles'
import { blackLoginScreen, flat, ownTitles } from '../shared/tokens'

const colors = { primary: '#FF6633', secondary: '#DF4714' }
const blue = '#19A8e5'

const regular = fontOf({ fontFamily: 'AvenirNext-Regular' }, { fontFamily: 'avenirnext-regular' })
const bold = fontOf(
  { fontFamily: 'AvenirNext-Regular', fontWeight: 'bold' },
  { fontFamily: 'avenirnext-bold', fontWeight: 'normal' },
)
const largeTitle = fontOf(
  { fontFamily: 'AvenirNext-Medium', fontWeight: 'bold' },
  { fontFamily: 'avenirnext-bold', fontWeight: 'normal' },
)
const feedTitle = fontOf(
  { fontFamily: 'AvenirNext-DemiBold', fontWeight: '600' },
  { fontFamily: 'avenirnext-demi' },
)
const itemTitle = fontOf(
  { fontFamily: 'AvenirNext-Medium', fontWeight: '600' },
  { fontFamily: 'avenirnext-demi' },
)

export const pemblyTheme: EditionTheme = received => ({
  colors,
  ...textStyles(received, {
    font: regular,
    fontBold: bold,
    fontBlack: fontOf(
      { fontFamily: 'AvenirNext-Regular', fontWeight: '900' },
      { fontFamily: 'avenirnext-medium' },
    ),
    largeTitle,
    topSpace: { fontBody2: 3, fontTitle3: 4 },
  }),
  fontSettings: { fontFamily: 'avenirnext-medium' },
  textButton: largeTitle,
  onBoardingTitle: largeTitle,
  qelWebviewFont: regular,
  workoutGradient: flat('#316DCC'),
  distanceProfileGradient: flat('#FF6633'),
  pointsProfileGradient: flat('#000000'),
  'pointsProfileGradient-dark': flat('#FFFFFF'),
  walkingGradient: flat('#e83723'),
  ...ownTitles(feedTitle),
  challengeTitle: itemTitle,
  validationButton: { color: '#FF6633' },
  secondaryButton: { color: '#DF4714' },
  profileItem: { icon: { color: '#FF6633' }, contentStyle: itemTitle },
  profile: { header: { backgroundColor: blue } },
  loginScreen: blackLoginScreen('#FF6633'),
  selectGroupScreen: {
    backgroundColor: '#000000',
    titleColor: '#FFFFFF',
    subtitleColor: '#FFFFFF',
    verticalPadding: '20%',
  },
  picker: { fontColor: '#1F2020' },
  onboarding: {
    changeUserSettingsForm: {
      backgroundColor: '#000000',
      titleFont: { color: '#FFFFFF' },
      button: { color: '#FFFFFF', backgroundColor: '#FF6633' },
    },
  },
  customNewsletters: {
    logo: { width: '216px' },
    backgroundColor: received.colors.constWhite,
  },
  teamHub: {
    messageIcon: { backgroundColor: blue },
    rankingsIcon: { backgroundColor: blue },
    sendMessageBox: { color: blue, secondaryColor: `${blue}10` },
  },
  moreTab: { leaderboard: { iconColor: blue } },
})
