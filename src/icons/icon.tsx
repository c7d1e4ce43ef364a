import { memo, type ReactElement, type ReactNode } from 'react'
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import { Svg } from 'react-native-svg'

import { checkInputs, type InputChecks } from './checkInputs'

export interface IconProps {
  color?: string
  width?: number
  height?: number
  /** Factor for width and height. */
  scale?: number
  style?: StyleProp<ViewStyle>
}

export type Size = readonly [width: number, height: number]

/** Creates a memoised icon component from its render function. */
export const defineIcon = <Inputs extends object>(
  name: string,
  draw: (inputs: Inputs) => ReactElement,
  checks?: InputChecks,
) => {
  const Icon = (inputs: Inputs) => {
    if (__DEV__ && checks) checkInputs(name, inputs, checks)
    return draw(inputs)
  }
  Icon.displayName = name
  return memo(Icon)
}

interface SurfaceProps {
  /** null counts as 0 and leaves the box empty. */
  width: DimensionValue
  height: DimensionValue
  /** Without a view box, the shapes are laid out in points from the top left corner. */
  viewBox?: Size
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * The SVG of an icon, with its view box fitted and centred. The size is set on a `View` around it,
 * because `Svg` rounds its own width and height down to whole points on phones and ignores a size
 * of 0.
 */
export const Surface = ({ width, height, viewBox, style, children }: SurfaceProps) => (
  <View style={[style, { width: width ?? 0, height: height ?? 0 }]}>
    <Svg
      width="100%"
      height="100%"
      viewBox={viewBox && `0 0 ${viewBox.join(' ')}`}
      fill="none"
      style={viewBox && wholeEdges}
    >
      {children}
    </Svg>
  </View>
)

// Browsers clip an SVG at whole pixels. In a box 17.6 wide, the right and lower edge would be cut off.
const wholeEdges = { overflow: 'visible' } as const
