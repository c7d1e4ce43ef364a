import { Circle, Path, Svg, type SvgProps } from 'react-native-svg'

// These icons are drawn for their default size and most have no `viewBox`, so `width` and `height`
// resize only the area around the drawing.

const eyeColor = '#B3BBC9'
const line = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const

/** Shown while a password is hidden. */
export const EyeClosedIcon = (props: SvgProps) => (
  <Svg width={24} height={24} {...props}>
    <Path
      {...line}
      d="M3 9.5c2 3.3 5.2 5.25 9 5.25s7-1.95 9-5.25M5.4 12.3 3.6 14.7M9.35 14.4l-.9 3M14.65 14.4l.9 3M18.6 12.3l1.8 2.4"
      stroke={eyeColor}
      strokeWidth={1.8}
    />
  </Svg>
)

/** Shown while a password can be read. */
export const EyeOpenIcon = (props: SvgProps) => (
  <Svg width={24} height={24} {...props}>
    <Path
      {...line}
      d="M3 14c2-3.4 5.2-5.4 9-5.4s7 2 9 5.4c-2 3.2-5.2 5-9 5s-7-1.8-9-5zM5.4 10.6 3.8 8.3M9.3 8.9l-.8-2.9M14.7 8.9l.8-2.9M18.6 10.6l1.6-2.3"
      stroke={eyeColor}
      strokeWidth={1.8}
    />
    <Circle cx={12} cy={13.8} r={2.7} fill={eyeColor} />
  </Svg>
)

interface ColorProps {
  color?: string
}

/** A chevron that points down and fills its parent. */
export const ChevronIcon = ({ color = eyeColor }: ColorProps) => (
  <Svg width="100%" height="100%" viewBox="0 0 16 16">
    <Path {...line} d="m3 5.5 5 5 5-5" stroke={color} strokeWidth={2} />
  </Svg>
)

export const MessageCheckIcon = ({ color = '#FFF', ...size }: ColorProps & SvgProps) => (
  <Svg width={8} height={6} {...size}>
    <Path {...line} d="m1 3.1 2 1.9L7 1" stroke={color} strokeWidth={1.5} />
  </Svg>
)

export const MessageInfoIcon = (size: SvgProps) => (
  <Svg width={4} height={10} {...size}>
    <Circle cx={2} cy={1.3} r={1.1} fill="#FFF" />
    <Path {...line} d="M2 4.2V9" stroke="#FFF" strokeWidth={1.7} />
  </Svg>
)

export const MessageAlertIcon = (size: SvgProps) => (
  <Svg width={4} height={10} {...size}>
    <Path {...line} d="M2 1v4.8" stroke="#FFF" strokeWidth={1.7} />
    <Circle cx={2} cy={8.7} r={1.1} fill="#FFF" />
  </Svg>
)

export const SearchGlyph = () => (
  <Svg width={16} height={16}>
    <Circle {...line} cx={6.8} cy={6.8} r={4.8} stroke={eyeColor} strokeWidth={1.8} />
    <Path {...line} d="m10.4 10.4 4 4" stroke={eyeColor} strokeWidth={1.8} />
  </Svg>
)
