import Svg, { Circle, Path } from 'react-native-svg'

interface FilterIconProps {
  width?: number | string
  height?: number | string
  color?: string
  circleColor?: string
}

/** Three sliders on a disc. */
export const FilterIcon = ({
  circleColor = 'grey',
  color = '#ffffff',
  height = '100%',
  width = '100%',
}: FilterIconProps) => (
  <Svg height={height} viewBox="0 0 16 16" width={width}>
    <Circle cx={8} cy={8} fill={circleColor} r={8} />
    <Path d="M4 5.2h8M4 8h8M4 10.8h8" stroke={color} strokeLinecap="round" strokeWidth={0.8} />
    <Circle cx={6} cy={5.2} fill={color} r={1.1} />
    <Circle cx={10} cy={8} fill={color} r={1.1} />
    <Circle cx={7} cy={10.8} fill={color} r={1.1} />
  </Svg>
)
