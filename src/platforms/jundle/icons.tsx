import { Image } from 'react-native'
import { Circle, G, Path } from 'react-native-svg'
import { useTheme } from '@/theme'
import { constColors } from '@/theme/palette'
import {
  Canvas,
  editionDrawing,
  Lines,
  roundBadge,
  type BadgeProps,
  type DrawingProps,
} from '../shared/drawings'

// These icons have the same background colours in dark mode, so the white on them must not change.
const { constWhite } = constColors

export const Gift = editionDrawing(
  'Gift',
  [0, 0, 24, 24],
  color => (
    <>
      <Path
        d="M2.5 7.5H11v5H1.5v-4q0-1 1-1zM13 7.5h8.5q1 0 1 1v4H13zM3 14h8v9H4.5Q3 23 3 21.5zM13 14h8v7.5q0 1.5-1.5 1.5H13z"
        fill={color}
      />
      <Lines
        color={color}
        d="M12 6.5C5 7 5.5 1 8.5 1.8 10.5 2.4 12 6.5 12 6.5s1.5-4.1 3.5-4.7C18.5 1 19 7 12 6.5"
      />
    </>
  ),
  '#EF6530',
)

export const Running = roundBadge(
  'Running',
  [4, -5, 24, 24],
  <>
    <Circle cx={22} cy={-2} fill={constWhite} r={2.5} />
    <Lines
      color={constWhite}
      d="M12.5 4l3-2.4 4.3.9 2.7 4h4M19.8 2.5l-3 6 4.7 3.3-1.3 5.7M16.8 8.5L14 13H9"
      width={2.4}
    />
    <Lines color={constWhite} d="M6.5 0H11M5 4h4M6.5 8H12" width={1.3} />
  </>,
  { color: '#7C4182' },
)

export const Shop = ({ height = '115%', width = '115%' }: DrawingProps) => (
  <Image
    resizeMode="contain"
    source={require('./assets/images/shopLogo.png')}
    style={{ height, width }}
  />
)

export const Playlist = editionDrawing(
  'Playlist',
  [0, 0, 13, 20],
  color => (
    <>
      <Lines color={color} d="M1.6 1.4L2.4 11M11.6 3.4L11 11M5.3 8v2M8.2 8.2V10" width={2.4} />
      <Path d="M1.2 11.8h11v2.7q0 2.5-2.2 3.5v2H3.5v-2q-2.3-1-2.3-3.5z" fill={color} />
    </>
  ),
  '#82DADE',
)

const walker = (
  <>
    <Circle cx={13.5} cy={2.6} fill={constWhite} r={2.4} />
    <Lines
      color={constWhite}
      d="M8 12.5l1-3.5 3.6-2 2.6 4.4 4 1.4M12.6 7l-1 7 3.6 3.6.8 5M11.6 14l-1.4 4.4-3.2 4.2"
      width={2.3}
    />
    <Lines color={constWhite} d="M1.5 7.5h4M1 11.5h3.5M2 15.5h5" width={1.2} />
  </>
)

export const Walking = ({
  color = '#BD71C5',
  isValid,
  withContainer = true,
  ...size
}: BadgeProps) => {
  const { disabledTab } = useTheme().colors
  const ground = isValid ? color : disabledTab
  return withContainer ? (
    <Canvas {...size} viewBox={[0, 0, 52, 52]}>
      <Circle cx={26} cy={26} fill={ground} r={24.5} stroke={ground} strokeWidth={3} />
      <G transform="translate(13 11.6) scale(1.2)">{walker}</G>
    </Canvas>
  ) : (
    <Canvas {...size} viewBox={[0, 0, 21, 24]}>
      {walker}
    </Canvas>
  )
}
