import type { TextStyle } from 'react-native'
import { isAndroid } from '@/config/platform'
import { colors } from './palette'

const namedColors = {
  orvane: '#ff6A0d',
  vandrel: '#FFAA00',
  orange: '#fea932',
  yellow: '#FFC72F',
  coin: '#FFC72F',
  available: '#7ed321',
  error: '#f24949',
  carnation: '#f24949',
  disabled: colors.grey60,
  disabledTab: colors.grey60,
  white: '#ffffff',
  black: '#000000',
  marvo: '#6E56E3',
  fennrow: '#ff5630',
  brask: '#07e29e',
  lottel: '#0099ff',
  halfBlack: 'rgba(0,0,0,0.5)',
}

const fontFamily = 'System'
const bold = { fontFamily, fontWeight: 'bold' } as const

type Gradient = readonly [start: string, end: string]
const gradient = (start: string, end = start): Gradient => [start, end]

/** The theme that every edition extends. */
export const baseTheme = {
  colors: { ...colors, ...namedColors },
  fontColor: { primary: '#1F2020', secondary: colors.grey80 },
  font: { fontFamily } as TextStyle,
  fontBold: { ...bold } as TextStyle,
  fontBlack: { fontFamily, fontWeight: '900' } as TextStyle,
  fontBody1: { fontFamily, fontSize: 16, lineHeight: 24 } as TextStyle,
  fontBody2: { fontFamily, fontSize: 14, lineHeight: 20 } as TextStyle,
  fontBody3: { fontFamily, fontSize: 14, lineHeight: 24 } as TextStyle,
  fontTitle2: { ...bold, fontSize: 22 } as TextStyle,
  fontTitle3: { ...bold, fontSize: 25, lineHeight: 38 } as TextStyle,
  fontTitle4: { ...bold, fontSize: 18, lineHeight: 34 } as TextStyle,
  fontTitle5: { ...bold, fontSize: 20 } as TextStyle,
  fontTitleChallenge: {
    fontSize: 12,
    letterSpacing: 1,
    marginBottom: 8,
    textAlign: 'center',
  } as TextStyle,
  fontButton: { ...bold, fontSize: 13, lineHeight: 13 } as TextStyle,
  fontCaption: { fontFamily, fontSize: 12, lineHeight: 18 } as TextStyle,
  rewardValue: { fontSize: 14, marginRight: 4 },
  paddingDefaultIOS: { paddingLeft: 20, paddingRight: 20 },
  paddingDefaultAndroid: { paddingLeft: 13, paddingRight: 13 },
  runningGradient: gradient('#e97730', '#e94930'),
  cyclingGradient: gradient('#73c2ae', '#2e9989'),
  walkingGradient: gradient('#c86dd7', '#ae23a3'),
  skiingGradient: gradient('#e52632', '#b20c16'),
  swimmingGradient: gradient('#38aee4', '#1378a7'),
  workoutGradient: gradient('#545454', '#1E1E1C'),
  marvoGradient: gradient('#6E56E3'),
  teamGradient: gradient('#4d81a0'),
  rewardGradient: gradient('#fad25d'),
  invalidGradient: gradient(colors.grey60),
  transparentGradient: gradient('rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 1)'),
  radiusButton: { radiusButton: 40, height: 55 },
  textButton: { letterSpacing: 1, fontSize: 12 },
  onBoardingTitle: { fontFamily, fontSize: 18 } as TextStyle,
  utils: { centerize: { justifyContent: 'center', alignItems: 'center' } as const },
  tabBar: {
    backgroundColor: '#fff',
    paddingTop: 7,
    paddingBottom: 7,
    height: 60,
    borderTopWidth: 0,
    shadowColor: '#000',
    shadowOffset: { width: 0, height: 8 },
    shadowOpacity: 0.14,
    shadowRadius: 18,
    ...(isAndroid && ({ elevation: 20, overflow: 'hidden' } as const)),
  },
}
