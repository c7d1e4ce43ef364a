import { Circle, Rect } from 'react-native-svg'
import { baseTheme } from '@/theme'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'

interface AlertProps extends IconProps {
  /** Colour of the exclamation mark. */
  textColor?: string
}

/** An exclamation mark on a disc. `scale` enlarges only the box around it. */
export const Alert = defineIcon<AlertProps>(
  'Alert',
  ({
    color = '#ffffff',
    textColor = baseTheme.colors.grey80,
    width = 16,
    height = 16,
    scale = 1,
    style,
  }) => (
    <Surface width={width * scale} height={height * scale} style={style}>
      <Circle cx={8} cy={8} r={8} fill={color} />
      <Rect x={7} y={3} width={2} height={7} rx={1} fill={textColor} />
      <Rect x={7} y={11} width={2} height={2} rx={1} fill={textColor} />
    </Surface>
  ),
  { ...checks.sizeAndColor, textColor: 'text' },
)
