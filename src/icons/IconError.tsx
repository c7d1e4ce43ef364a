import { Circle, Path } from 'react-native-svg'
import { defineIcon, Surface, type IconProps } from './icon'

interface IconErrorProps extends IconProps {
  backgroundColor?: string
}

/** A cross on a red disc. */
export const IconError = defineIcon<IconErrorProps>(
  'IconError',
  ({
    backgroundColor = '#f24949',
    color = '#FFFFFF',
    width = 16,
    height = 16,
    scale = 1,
    style,
  }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[72, 72]} style={style}>
      <Circle cx={36} cy={36} r={36} fill={backgroundColor} />
      <Path
        d="M26.5 26.5l19 19M45.5 26.5l-19 19"
        stroke={color}
        strokeWidth={5}
        strokeLinecap="round"
      />
    </Surface>
  ),
)
