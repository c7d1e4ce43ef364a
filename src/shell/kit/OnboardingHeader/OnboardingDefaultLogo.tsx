import type { StyleProp, ViewStyle } from 'react-native'
import { Circle, Path } from 'react-native-svg'
import { Surface } from '@/icons/icon'

interface OnboardingDefaultLogoProps {
  color?: string
  style?: StyleProp<ViewStyle>
}

/** The logo for editions without one of their own: a disc with a runner cut out of it. */
export const OnboardingDefaultLogo = ({ color, style }: OnboardingDefaultLogoProps) => (
  <Surface width={41} height={40} viewBox={[41, 40]} style={style}>
    <Circle cx={20} cy={20} r={14.8} fill="#fff" />
    <Path d={emblem} fill={color} fillRule="evenodd" />
  </Surface>
)

// The disc, then the runner's head and two strides, which `evenodd` cuts out of it.
const emblem =
  'M20 0a20 20 0 1 1 0 40 20 20 0 1 1 0-40z' +
  'M25.5 8.6a3.1 3.1 0 1 0 0 6.2 3.1 3.1 0 1 0 0-6.2z' +
  'M9.5 22.5 18 14l4.5 4.5 4-1.5 1.2 3.2-6 2.3-3.7-3.7-6.1 6.1z' +
  'M9.5 30.5 18 22l4.8 4.8 5.7-5.7 2.4 2.4-8.1 8.1-4.8-4.8-6.1 6.1z'
