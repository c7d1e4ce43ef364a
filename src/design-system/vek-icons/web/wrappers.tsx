import type { ComponentType } from 'react'

export interface WebIconProps {
  /** A CSS length such as "16px", like `height`. */
  width?: string
  height?: string
  color?: string
  title?: string
  scaleFlip?: 'flipWidth' | 'flipHeight' | 'flipAll'
  /** Id of a gradient that fills a sport icon from top to bottom. It needs both colours. */
  gradientId?: string
  gradientColor1?: string
  gradientColor2?: string
  /** Where an arrow points, in degrees clockwise from up. */
  rotate?: number
  /** Colour of the outline of `More`. */
  stroke?: string
}

type Drawing = ComponentType<WebIconProps>

/** Puts the span with the set's classes around an icon. */
export const withIcon =
  ({ name }: { name?: string } = {}) =>
  (Inner: Drawing) =>
    function Icon(props: WebIconProps) {
      return (
        <span className={name ? `ds-icons ds-icons--${name}` : 'ds-icons'}>
          <Inner {...props} />
        </span>
      )
    }

/** Puts the svg element around bare shapes. */
export const withSvg =
  ({ viewBox }: { viewBox?: string } = {}) =>
  (Shapes: Drawing) =>
    function Svg(props: WebIconProps) {
      const { height, scaleFlip, title = '', width } = props
      return (
        <svg
          height={height}
          transform={`scale(${flips.get(scaleFlip) ?? '1 1'})`}
          version="1.1"
          viewBox={viewBox}
          width={width}
          xmlns="http://www.w3.org/2000/svg"
        >
          <title>{title}</title>
          <Shapes {...props} />
        </svg>
      )
    }

/** Passes `rotate` on as a number of degrees, or not at all if it is no number. */
export const withRotate = (Shapes: Drawing) =>
  function Rotated({ rotate, ...props }: WebIconProps) {
    const degrees = parseFloat(String(rotate))
    return <Shapes {...props} rotate={Number.isFinite(degrees) ? degrees : undefined} />
  }

/** "flipWidth" mirrors top to bottom: it names the axis. */
const flips = new Map<WebIconProps['scaleFlip'], string>([
  ['flipWidth', '1 -1'],
  ['flipHeight', '-1 1'],
  ['flipAll', '-1 -1'],
])
