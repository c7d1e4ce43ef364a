import { useId } from 'react'
import { Circle, Defs, LinearGradient, Path, Stop } from 'react-native-svg'
import { Canvas, editionDrawing, Lines, type DrawingProps } from '../shared/drawings'

export const ChallengeMedal = ({ height, width }: DrawingProps) => {
  // In a browser, an SVG id is global to the page, and a gradient in a hidden screen renders
  // nothing. So each medal needs an id of its own.
  const id = `medal${useId().replace(/\W/g, '')}`
  return (
    <Canvas height={height} viewBox={[0, 0, 52, 52]} width={width}>
      <Defs>
        <LinearGradient
          gradientUnits="userSpaceOnUse"
          id={id}
          x1={2.965}
          x2={2.965}
          y1={3.196}
          y2={49.265}
        >
          <Stop offset={0} stopColor="#FFC72F" />
          <Stop offset={1} stopColor="#FEA932" />
        </LinearGradient>
      </Defs>
      <Circle cx={26} cy={26} fill={`url(#${id})`} r={24} stroke="#fff" strokeWidth={3} />
      <Path
        d="M17 12h7l2 4 2-4h7l-5.5 9.5h-7zM26 22.5a9 9 0 100 18 9 9 0 000-18zm0 3.3l1.7 3.5 3.8.5-2.8 2.7.7 3.8-3.4-1.8-3.4 1.8.7-3.8-2.8-2.7 3.8-.5z"
        fill="#fff"
        fillRule="evenodd"
      />
    </Canvas>
  )
}

export const Donation = editionDrawing(
  'Donation',
  [0, 0, 24, 24],
  color => (
    <>
      <Circle cx={14} cy={7} r={6} stroke={color} strokeWidth={1.5} />
      <Lines color={color} d="M15.8 5.6a2.3 2.3 0 100 2.8M14 3.4v7.2" width={1.1} />
      <Lines
        color={color}
        d="M1 17l4-2c3-1 4 1 7 1h2c2 0 2 2.6 0 2.6h-4M15.5 18.4l5.5-2.6c2-.7 2.8 1.4 1 2.4L14 23l-8-1.8L3 23"
      />
    </>
  ),
  '#EF6530',
)
