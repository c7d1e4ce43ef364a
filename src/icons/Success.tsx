import { Circle, Path } from 'react-native-svg'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

interface SuccessProps extends IconProps {
  backgroundColor?: string
}

/** A check mark on a green disc. */
export const Success = defineIcon<SuccessProps>(
  'Success',
  ({
    backgroundColor = '#7ed321',
    color = '#FFFFFF',
    width = 16,
    height = 16,
    scale = 1,
    style,
  }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[72, 72]} style={style}>
      <Circle cx={36} cy={36} r={36} fill={backgroundColor} />
      <Path d={outlines.successMark} fill={color} />
    </Surface>
  ),
  { ...checks.sizeAndColor, backgroundColor: 'text' },
)
