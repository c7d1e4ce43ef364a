import { Path } from 'react-native-svg'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

interface ContactProps extends IconProps {
  /** Colour of the speech bubble behind. */
  color2?: string
}

/** Two speech bubbles. */
export const Contact = defineIcon<ContactProps>(
  'Contact',
  ({ color = '#2196f3', color2 = '#64b5f6', width = 22, height = 22, scale = 1, style }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[22, 22]} style={style}>
      <Path d={outlines.contactBack} fill={color2} />
      <Path d={outlines.contactFront} fill={color} />
    </Surface>
  ),
)
