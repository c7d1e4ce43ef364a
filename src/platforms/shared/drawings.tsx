import type { ReactNode } from 'react'
import { View, type DimensionValue } from 'react-native'
import { G, Path } from 'react-native-svg'
import { defineIcon, Surface } from '@/icons/icon'
import { useTheme } from '@/theme'

// Building blocks of the editions' own icons.

export interface DrawingProps {
  color?: string
  width?: DimensionValue
  height?: DimensionValue
}

export interface BadgeProps extends DrawingProps {
  /** Without this, the badge is grey. */
  isValid?: boolean
  /** With false, only the figure is shown, without the badge. */
  withContainer?: boolean
}

type ViewBox = readonly [left: number, top: number, width: number, height: number]

interface CanvasProps extends Omit<DrawingProps, 'color'> {
  viewBox: ViewBox
  children: ReactNode
}

/** An SVG that fills its parent by default. */
export const Canvas = ({ children, height = '100%', viewBox, width = '100%' }: CanvasProps) => {
  const [left, top, ...size] = viewBox
  return (
    <Surface height={height} viewBox={size} width={width}>
      <G transform={`translate(${-left} ${-top})`}>{children}</G>
    </Surface>
  )
}

export const Lines = ({ color, d, width = 1.5 }: { color?: string; d: string; width?: number }) => (
  <Path d={d} stroke={color} strokeLinecap="round" strokeLinejoin="round" strokeWidth={width} />
)

export const editionDrawing = (
  name: string,
  viewBox: ViewBox,
  draw: (color?: string) => ReactNode,
  usualColor?: string,
) =>
  defineIcon<DrawingProps>(name, ({ color = usualColor, ...size }) => (
    <Canvas {...size} viewBox={viewBox}>
      {draw(color)}
    </Canvas>
  ))

/** A lightning bolt with a fixed height in the tab bar. */
export const bolt = (name: string, viewBox: ViewBox, outline: string) =>
  defineIcon<DrawingProps & { dashboardIcon?: boolean }>(
    name,
    ({ color = '#FFC83E', dashboardIcon, height, width }) => (
      <Canvas height={dashboardIcon ? 28 : height} viewBox={viewBox} width={width}>
        <Path d={outline} fill={color} />
      </Canvas>
    ),
  )

/** The figure of a sport, in a round badge unless `withContainer` is false. */
export const roundBadge = (
  name: string,
  viewBox: ViewBox,
  figure: ReactNode,
  usual: { color: string; bareSize?: { width: number; height: number } },
) =>
  defineIcon<BadgeProps>(
    name,
    ({ color = usual.color, isValid, withContainer = true, ...size }) => {
      const drawn = (
        <Canvas {...size} {...(!withContainer && usual.bareSize)} viewBox={viewBox}>
          {figure}
        </Canvas>
      )
      return withContainer ? <Disc color={isValid ? color : undefined}>{drawn}</Disc> : drawn
    },
  )

const Disc = ({ children, color }: { children: ReactNode; color?: string }) => {
  const { disabled } = useTheme().colors
  return <View style={[disc, { backgroundColor: color ?? disabled }]}>{children}</View>
}

const disc = { borderRadius: 50, height: '100%', padding: 10, width: '100%' } as const
