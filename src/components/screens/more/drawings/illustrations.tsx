import { Circle, G, Path, Rect } from 'react-native-svg'
import { Surface } from '@/icons/icon'
import { useTheme } from '@/theme'
import { own, sparkle } from './outlines'

const star = 'M0-14l4.3 8.8l9.7 1.4l-7 6.8l1.7 9.7L0 8.1l-8.7 4.6L-7 3l-7-6.8l9.7-1.4z'

/** A phone with a heart, behind a row of five stars. */
export const RateAppIllustration = () => {
  const { colors } = useTheme()
  return (
    <Surface height={155} viewBox={[223, 156]} width={220}>
      <Circle cx={111} cy={78} fill={colors.primary} opacity={0.14} r={76} />
      <Rect fill={colors.grey100} height={132} rx={13} width={74} x={74} y={12} />
      <Rect fill={colors.white} height={120} rx={8} width={64} x={79} y={18} />
      <Path d="M111 70L95 54a10 10 0 0 1 16-12a10 10 0 0 1 16 12z" fill={colors.primary} />
      <Rect
        fill={colors.white}
        height={44}
        rx={22}
        stroke={colors.grey40}
        strokeWidth={2}
        width={190}
        x={16}
        y={82}
      />
      {[43, 77, 111, 145, 179].map(x => (
        <Path key={x} d={star} fill={colors.yellow} transform={`translate(${x} 104)`} />
      ))}
      <Path
        d={sparkle(34, 40, 10) + sparkle(190, 30, 8) + sparkle(204, 58, 5)}
        fill={colors.primary}
      />
    </Surface>
  )
}

/** A card with a member's details, protected by a shield. */
export const PrivacyIllustration = () => {
  const { colors } = useTheme()
  return (
    <Surface height={143} viewBox={[240, 143]} width="100%">
      <Circle cx={120} cy={72} fill={colors.primary} opacity={0.14} r={70} />
      <Rect
        fill={colors.white}
        height={88}
        rx={10}
        stroke={colors.grey40}
        strokeWidth={2}
        width={140}
        x={36}
        y={22}
      />
      <Circle cx={68} cy={52} fill={colors.grey60} r={10} />
      <Path d="M51 84a17 17 0 0 1 34 0z" fill={colors.grey60} />
      <Path
        d="M100 48h56M100 63h40M100 78h28"
        stroke={colors.grey40}
        strokeLinecap="round"
        strokeWidth={6}
      />
      <G transform="translate(142 58) scale(3.2)">
        <Circle cx={10} cy={11} fill={colors.constWhite} r={8} />
        <Path d={own.shield} fill={colors.primary} fillRule="evenodd" />
      </G>
      <Path d={sparkle(204, 30, 9) + sparkle(22, 116, 7)} fill={colors.yellow} />
    </Surface>
  )
}
