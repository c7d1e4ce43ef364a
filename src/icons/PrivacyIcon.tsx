import { Path } from 'react-native-svg'
import { baseTheme } from '@/theme'
import { defineIcon, Surface } from './icon'
import { outlines } from './outlines'

/** A padlock in colours of its own. */
export const PrivacyIcon = defineIcon<{ size?: number }>('PrivacyIcon', ({ size = 22 }) => (
  <Surface width={size} height={size} viewBox={[17, 22]}>
    <Path d={outlines.shackle} fill={baseTheme.colors.grey80} fillRule="evenodd" />
    <Path d={outlines.lockBody} fill="#F8D064" fillRule="evenodd" />
  </Surface>
))
