import { memo, type ReactElement, type ReactNode } from 'react'
import { View, type DimensionValue, type StyleProp, type ViewStyle } from 'react-native'
import { Svg } from 'react-native-svg'

import { checkInputs, type InputChecks } from './checkInputs'

export interface IconProps {
  color?: string
  width?: number
  height?: number
  /** Factor on width and height. */
  scale?: number
  style?: StyleProp<ViewStyle>
}

export type Size = readonly [width: number, height: number]

/** Makes an icon of a drawing function. It is drawn again only when one of its inputs changes. */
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
  /** null is a value and gives an empty box. */
  width: DimensionValue
  height: DimensionValue
  /** Absent: the shapes are laid out in display units from the top left corner. */
  viewBox?: Size
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/**
 * The box of a drawing, its view box fitted whole and centred. The box is a view around the
 * drawing, because the drawing itself rounds its sides down to whole units on phones and ignores
 * a side of 0.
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

// A browser would cut the right and lower edge off a drawing whose box is 17.6 wide: it clips at
// whole units.
const wholeEdges = { overflow: 'visible' } as const
