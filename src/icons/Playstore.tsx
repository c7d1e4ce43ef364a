import { Path } from 'react-native-svg'
import { checks } from './checkInputs'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

/** The mark of Android's app store, in colours of its own. */
export const Playstore = defineIcon<IconProps>(
  'Playstore',
  ({ width = 20, height = 20, scale = 1, style }) => (
    <Surface width={width * scale} height={height * scale} viewBox={[20, 21]} style={style}>
      <Path d={outlines.playTip} fill="#FFD400" />
      <Path d={outlines.playLower} fill="#FF3333" />
      <Path d={outlines.playUpper} fill="#48FF48" />
      <Path d={outlines.playLeft} fill="#3BCCFF" />
    </Surface>
  ),
  checks.size,
)
