import { Circle, G, Path } from 'react-native-svg'
import { defineIcon, Surface, type IconProps } from './icon'
import { outlines } from './outlines'

interface CircleIconProps extends IconProps {
  backgroundColor?: string
  /** Opacity of the disc, which is invisible by default. */
  fillOpacity?: number
  /** "close", "settings" or "warning". Anything else shows the symbol for going back. */
  type?: string
}

// The disc is 32 wide and lies at the top left of a larger surface.
const surface = 37
const disc = 32

/** A symbol on a disc. */
export const CircleIcon = defineIcon<CircleIconProps>(
  'CircleIcon',
  ({
    color = '#ffffff',
    backgroundColor = '#000000',
    fillOpacity = 0,
    type = 'close',
    width = disc,
    height = disc,
    scale = 1,
    style,
  }) => (
    <Surface
      width={(width * scale * surface) / disc}
      height={(height * scale * surface) / disc}
      viewBox={[surface, surface]}
      style={style}
    >
      <Circle
        cx={disc / 2}
        cy={disc / 2}
        r={disc / 2}
        fill={backgroundColor}
        fillOpacity={fillOpacity}
      />
      {drawSymbol(type, color)}
    </Surface>
  ),
)

const drawSymbol = (type: string, color: string) => {
  switch (type) {
    case 'close':
      return <Path d={outlines.discClose} fill={color} />
    case 'warning':
      return <Path d={outlines.discWarning} fill={color} fillRule="evenodd" />
    case 'settings':
      // The same gear as in `Settings`, in the middle of the disc.
      return (
        <G transform="translate(7.9 7.9)">
          <Path d={outlines.settings} fill={color} fillRule="evenodd" />
        </G>
      )
    default:
      return <Path d={outlines.discBack} fill={color} />
  }
}
