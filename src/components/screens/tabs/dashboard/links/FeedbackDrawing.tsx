import Svg, { Circle, Path, Rect } from 'react-native-svg'

/** Two speech bubbles, one with lines of text and one with three dots. */
export const FeedbackDrawing = ({ color, ground }: { color: string; ground: string }) => (
  <Svg height={96} viewBox="0 0 96 96" width={96}>
    <Path
      d="M46 42h34a10 10 0 0 1 10 10v18a10 10 0 0 1-10 10v11L67 80H46a10 10 0 0 1-10-10V52a10 10 0 0 1 10-10Z"
      fill={color}
      opacity={0.3}
    />
    {[53, 63, 73].map(x => (
      <Circle cx={x} cy={68} fill={color} key={x} r={3} />
    ))}
    <Path
      d="M18 8h42a12 12 0 0 1 12 12v24a12 12 0 0 1-12 12H33L18 69V56A12 12 0 0 1 6 44V20A12 12 0 0 1 18 8Z"
      fill={color}
    />
    <Rect fill={ground} height={5} rx={2.5} width={40} x={19} y={23} />
    <Rect fill={ground} height={5} rx={2.5} width={26} x={19} y={36} />
  </Svg>
)
