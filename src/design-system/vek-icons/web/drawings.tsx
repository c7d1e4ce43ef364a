import { memo } from 'react'
import { outlines } from './outlines'
import type { WebIconProps } from './wrappers'

/** One outline in one colour. Shapes inside of it are holes. */
export const filled = (outline: string, className?: string) =>
  memo(function Filled({ color }: WebIconProps) {
    return (
      <g className={className} fill={color} fillRule="evenodd">
        <path d={outline} />
      </g>
    )
  })

interface SportOptions {
  /** Translation of a second group around the outline. */
  innerTranslation?: string
  fillRule?: 'nonzero'
}

/** The icon of a sport, in one colour or in a gradient. */
export const sport = (
  outline: string,
  translation: string,
  { fillRule, innerTranslation }: SportOptions = { fillRule: 'nonzero' },
) =>
  function Sport({ color, gradientColor1, gradientColor2, gradientId }: WebIconProps) {
    const hasGradient = Boolean(gradientId && gradientColor1 && gradientColor2)
    const path = <path d={outline} fillRule={fillRule} />
    return (
      <>
        {hasGradient && (
          <defs>
            <linearGradient id={gradientId} x1="50%" x2="50%" y1="2.49123087%" y2="98.4693878%">
              <stop offset="0%" stopColor={gradientColor1} />
              <stop offset="100%" stopColor={gradientColor2} />
            </linearGradient>
          </defs>
        )}
        <g
          fill={hasGradient ? `url(#${gradientId})` : color}
          fillRule="evenodd"
          stroke="none"
          strokeWidth="1"
        >
          <g transform={translation}>
            {innerTranslation ? (
              <g id="Group" transform={innerTranslation}>
                {path}
              </g>
            ) : (
              path
            )}
          </g>
        </g>
      </>
    )
  }

export const Chevron = ({ color, rotate = -180 }: WebIconProps) => (
  <g fill={color} transform={`rotate(${rotate} 5 3)`}>
    <path d={outlines.arrowSelect} />
  </g>
)

export const Arrow = ({ color, rotate = 90 }: WebIconProps) => (
  <g fill={color} transform={`rotate(${rotate - 90} 7.5 5.5)`}>
    <path className="fill" d={outlines.arrowTail} />
  </g>
)

export const Tray = ({ color }: WebIconProps) => (
  <g fill={color}>
    <path d={outlines.downloadArrow} />
    <rect height={4} width={1} x={0} y={7} />
    <rect height={4} width={1} x={9} y={7} />
    <rect height={1} width={10} x={0} y={10} />
  </g>
)

export const GiftSticker = memo(function GiftSticker({ color }: WebIconProps) {
  return (
    <g transform="rotate(-12 10.5 10.5)">
      <path d={outlines.giftBacking} fill="#fff" />
      <path d={outlines.gift} fill={color} />
      <path d={outlines.giftLoops} fill="#fff" />
    </g>
  )
})

export const Dots = ({ color, stroke }: WebIconProps) => (
  <g fill={color}>
    <rect fill="none" height={25} rx={6} stroke={stroke} width={25} x={0.5} y={0.5} />
    {[7.5, 13, 18.5].map(cx => (
      <circle cx={cx} cy={13} key={cx} r={1.7} />
    ))}
  </g>
)

export const FivePoints = ({ color }: WebIconProps) => (
  <g className="fill" fill={color}>
    <polygon points="6.5 0 8.4 4 12.8 4.6 9.6 7.6 10.4 12 6.5 9.9 2.6 12 3.4 7.6 .2 4.6 4.6 4" />
  </g>
)

export const Person = ({ color }: WebIconProps) => (
  <g fill={color}>
    <circle cx={9.5} cy={9.5} fill="none" r={9} stroke={color} />
    <circle cx={9.5} cy={7.5} r={3.5} />
    <path d={outlines.shoulders} />
  </g>
)

/** Has the fill of its parent and ignores `color`. */
export const LinkedinLetters = () => <path d={outlines.linkedin} />

export const StravaChevrons = ({ color }: WebIconProps) => (
  <g fill={color}>
    <path d={outlines.stravaUpper} />
    <path d={outlines.stravaLower} fillOpacity={0.5} />
  </g>
)
