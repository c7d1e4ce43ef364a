import { Circle, Ellipse, G, Path, Rect, Svg } from 'react-native-svg'
import { drawing } from '@/design-system/vek-icons/drawing'

export const ReplyIcon = drawing(
  'ReplyIcon',
  'M10 3v5.5c8 .5 12 5 13 12.5c-3-4.5-7-6.2-13-6.2v5.7l-9-8.75z',
  { size: 16 },
)

export const PaperPlaneIcon = drawing(
  'PaperPlaneIcon',
  'M22.5 2l-4 18.5l-6-4.2l-3.5 4.7v-6.5l10-9.5l-12.2 8l-5.3-2.5z',
  { size: 24 },
)

/**
 * A speech bubble, a star, a smiley, a heart and a raised thumb. Without a `viewBox`, the
 * coordinates are points in an area of 200 by 150.
 */
export const TeamFeedEmptyDrawing = ({ accentColor }: { accentColor: string }) => (
  <Svg width="100%" height="100%">
    <G transform="rotate(-8 95 45)">
      <Path
        d="M66 12h62a12 12 0 0 1 12 12v32a12 12 0 0 1-12 12h-42l-16 14v-14h-4a12 12 0 0 1-12-12v-32a12 12 0 0 1 12-12z"
        fill={accentColor}
      />
      <Path d="M70 28h54M70 40h54M70 52h32" stroke="#FFF" strokeLinecap="round" strokeWidth={5} />
    </G>
    <Path
      d="M30 22l5 10.5l11.5 1.5l-8.4 8l2.1 11.4l-10.2-5.5l-10.2 5.5l2.1-11.4l-8.4-8l11.5-1.5z"
      fill={YELLOW}
    />
    <Circle cx={42} cy={102} r={26} fill={YELLOW} />
    <Circle cx={33} cy={96} r={3} fill={INK} />
    <Circle cx={51} cy={96} r={3} fill={INK} />
    <Path d="M30 107q12 14 24 0" fill="none" stroke={INK} strokeLinecap="round" strokeWidth={3} />
    <Ellipse cx={160} cy={76} rx={25} ry={20} fill={RED} />
    <Path d="M164 93l14 10l-2-15z" fill={RED} />
    <Path d="M160 87l-10-10a6.3 6.3 0 0 1 10-7.5a6.3 6.3 0 0 1 10 7.5z" fill="#FFF" />
    <Path
      d="M101 106l9-12v-8c7-2 10 5 7 16h13a5 5 0 0 1 5 6l-4 17a6 6 0 0 1-6 4h-24z"
      fill="#F5BE96"
    />
    <Rect x={89} y={103} width={13} height={28} rx={3} fill={accentColor} />
  </Svg>
)

const YELLOW = '#FFC72F'
const RED = '#F24949'
const INK = '#5A4210'
