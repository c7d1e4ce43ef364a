import type { DimensionValue } from 'react-native'
import { Path } from 'react-native-svg'
import { defineIcon, Surface, type Size } from '@/icons/icon'

export interface DrawingProps {
  color?: string
  width?: DimensionValue
  height?: DimensionValue
}

interface Usual {
  viewBox?: Size
  /** Width and height. By default, the icon fills its parent. */
  size?: DimensionValue
  color?: string
}

/** Creates an icon with a single outline in one colour. */
export const drawing = (
  name: string,
  outline: string,
  { viewBox = [24, 24], size = '100%', color: usualColor = '#000000' }: Usual = {},
) =>
  defineIcon<DrawingProps>(name, ({ color = usualColor, width = size, height = size }) => (
    <Surface width={width} height={height} viewBox={viewBox}>
      <Path d={outline} fill={color} fillRule="evenodd" />
    </Surface>
  ))

/** Path data of a circle. Inside another shape it cuts a hole. */
export const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0z`
