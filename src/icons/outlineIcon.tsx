import { Path } from 'react-native-svg'
import { checks as knownChecks, type InputChecks } from './checkInputs'
import { defineIcon, Surface, type IconProps, type Size } from './icon'

/**
 * The view box of an outline. With "none", the outline keeps its size in points and only the box
 * grows.
 */
type ViewBox = Size | 'none'

interface Usual {
  /** Width and height at scale 1. Defaults to those of the view box. */
  size?: Size
  scale?: number
  /** Without a default colour, the icon is invisible until its caller passes one. */
  color?: string
}

/** An icon of one outline that its callers size by width, height and scale. */
export const outlineIcon = (
  name: string,
  outline: string,
  viewBox: ViewBox,
  usual: Usual = {},
  checks?: InputChecks,
) => {
  const size = sizeOf(viewBox, usual)
  return defineIcon<IconProps>(
    name,
    ({ width = size[0], height = size[1], scale = usual.scale ?? 1, color = usual.color, style }) =>
      drawOutline(outline, viewBox, [width * scale, height * scale], color, style),
    checks,
  )
}

/** Like `outlineIcon`, but warns about props of the wrong type in development builds. */
export const checkedIcon = (
  name: string,
  outline: string,
  viewBox: ViewBox,
  usual?: Usual,
  checks: InputChecks = knownChecks.sizeAndColor,
) => outlineIcon(name, outline, viewBox, usual, checks)

/** An icon of one outline in a square box. */
export const squareIcon = (name: string, outline: string, viewBox: ViewBox, usual: Usual = {}) => {
  const [side] = sizeOf(viewBox, usual)
  return defineIcon<{ size?: number; color?: string }>(
    name,
    ({ size = side, color = usual.color }) => drawOutline(outline, viewBox, [size, size], color),
  )
}

/** An icon of one outline that its callers size by width and height alone. */
export const unscaledIcon = (
  name: string,
  outline: string,
  viewBox: ViewBox,
  usual: Usual = {},
) => {
  const size = sizeOf(viewBox, usual)
  return defineIcon<Pick<IconProps, 'width' | 'height' | 'color'>>(
    name,
    ({ width = size[0], height = size[1], color = usual.color }) =>
      drawOutline(outline, viewBox, [width, height], color),
  )
}

/** An icon of one outline that has one size only. */
export const fixedIcon = (name: string, outline: string, viewBox: ViewBox, usual: Usual = {}) =>
  defineIcon<Pick<IconProps, 'color' | 'style'>>(name, ({ color = usual.color, style }) =>
    drawOutline(outline, viewBox, sizeOf(viewBox, usual), color, style),
  )

const sizeOf = (viewBox: ViewBox, { size }: Usual): Size =>
  size ?? (viewBox === 'none' ? [24, 24] : viewBox)

const drawOutline = (
  outline: string,
  viewBox: ViewBox,
  [width, height]: Size,
  color?: string,
  style?: IconProps['style'],
) => (
  <Surface
    width={width}
    height={height}
    viewBox={viewBox === 'none' ? undefined : viewBox}
    style={style}
  >
    <Path d={outline} fill={color} fillRule="evenodd" />
  </Surface>
)
