import type { EditionTheme } from '@/theme'
import { fontOf, textStyles } from '../shared/textStyles'
import { blackLoginScreen, flat } from '../shared/tokens'

const colors = { primary: '#EB5C26', secondary: '#27377C' }

const light = { fontFamily: 'WorkSans-Light' }
const medium = { fontFamily: 'worksans-medium' }

export const corvidTheme: EditionTheme = received => ({
  colors,
  fontColor: { primary: '#27377C', secondary: received.colors.grey80 },
  ...textStyles(received, {
    font: fontOf(light, medium),
    fontBold: fontOf(
      { ...light, fontWeight: 'bold' },
      { fontFamily: 'worksans-bold', fontWeight: 'normal' },
    ),
    fontBlack: fontOf({ ...light, fontWeight: '900' }, medium),
    body: fontOf(light, { fontFamily: 'worksans-regular' }),
    topSpace: { fontBody2: 3, fontTitle3: 4, fontTitle4: 4 },
  }),
  qelWebviewFont: fontOf({ fontFamily: 'worksans-regular' }, medium),
  workoutGradient: flat('#316DCC'),
  distanceProfileGradient: flat('#FF861D'),
  pointsProfileGradient: flat('#27377C'),
  'pointsProfileGradient-dark': flat('#2577FF'),
  feed: {
    sectionTitle: { ...fontOf(light, medium), fontWeight: 'bold', fontSize: 10 },
    activityTitle: fontOf(
      { ...light, fontWeight: 'bold', fontSize: 14 },
      { ...medium, fontWeight: 'bold' },
    ),
    activitySubtitle: { ...fontOf(light, medium), fontWeight: 'normal' },
    noActivity: { title: { darkColor: received.colors.constWhite } },
  },
  loginScreen: blackLoginScreen('#FF6633'),
  challenges: { card: { color: { backgroundColor: '#13356D' } } },
  createActivityButton: { color: '#27377C' },
  pointsIcon: { height: 18, width: 18 },
  onboarding: {
    button: {
      connect: { backgroundColor: '#EB5C26' },
      newsletter: { backgroundColor: '#EB5C26' },
      skip: { fontColor: received.colors.grey80 },
    },
    health: {
      subtitleColor: received.colors.grey80,
      backgroundColor: received.colors.white,
      buttonFooter: { bottom: 0 },
    },
  },
})
