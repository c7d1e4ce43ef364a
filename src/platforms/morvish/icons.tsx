import { Circle, G, Path, Rect } from 'react-native-svg'
import { editionDrawing, Lines, roundBadge } from '../shared/drawings'

const blue = '#0079C8'
const white = '#fff'

export const Tickets = editionDrawing('Tickets', [0, 0, 27, 24], color => (
  <G transform="translate(13.5 12) rotate(-45)">
    <Lines
      color={color}
      d="M-9-2.5h18v3a2 2 0 000 4v3H-9v-3a2 2 0 000-4zM3.5-.6v.8m0 1.9v.8m0 1.9v.8"
      width={1.3}
    />
    <Lines color={color} d="M-8-2.5a2 2 0 00-1.5-2.2v-2.8h18v2.8A2 2 0 007-2.5" width={1.3} />
  </G>
))

export const Bookshelf = editionDrawing('Bookshelf', [0, 0, 22, 22], color => (
  <Lines
    color={color}
    d="M1 1h5v20H1zM6 4h5v17H6zM1 5h5M1 17h10M6 8h5M11.6 5l4.6-1.3 4.7 16-4.6 1.3zM12.7 8.8l4.6-1.3"
  />
))

export const House = editionDrawing('House', [0, 0, 26, 22], color => (
  <>
    <Lines color={color} d="M1 11L13 1l12 10M4 8.5V21h18V8.5M18 5V2h3v5.5M10.5 21v-6.5h5V21" />
    <Circle cx={13} cy={9} r={2} stroke={color} strokeWidth={1.5} />
  </>
))

const cup =
  'M5 1h10v7a5 5 0 01-10 0zM5 3H1v2c0 3 2 4.5 4.3 4.8M15 3h4v2c0 3-2 4.5-4.3 4.8M10 13v5.5M4.5 18.5h11V23h-11z'

export const Trophy = editionDrawing(
  'Trophy',
  [0, 0, 20, 24],
  color => <Lines color={color} d={cup} />,
  blue,
)

export const RunnerBadge = roundBadge(
  'RunnerBadge',
  [0, 0, 25, 26],
  <>
    <Circle cx={17.5} cy={3.8} r={2.6} stroke={white} strokeWidth={1.8} />
    <Lines
      color={white}
      d="M5 11.5l4-3.5 5.5 1 3.5 4.5 5-.8M14.5 9l-3.5 6.5 5.5 3.5-1.5 6M11 15.5l-3 4.5H1.5"
      width={2}
    />
  </>,
  { color: blue },
)

export const Hiker = roundBadge(
  'Hiker',
  [0, 0, 19, 26],
  <>
    <Circle cx={9.5} cy={3.4} r={2.4} stroke={white} strokeWidth={1.6} />
    <Lines
      color={white}
      d="M8.8 8.5l-1.3 7 4 4 .8 5.5M7.5 15.5L3 25M8.8 8.5l3.7 4.5h4.5M17.3 10l-.6 15M5.5 8l-3 .5-1 5.5 3 .6z"
      width={1.7}
    />
  </>,
  { color: blue, bareSize: { width: 19, height: 26 } },
)

const foot = 'M2.8 13C1 8 2 1.5 5.5 1.5S10 8 8.2 13zM3 15.5h5c.4 5.4-5.4 5.4-5 0z'

export const Footprints = roundBadge(
  'Footprints',
  [0, 0, 24, 24],
  <>
    <G transform="translate(1 3.5)">
      <Lines color={white} d={foot} width={1.3} />
    </G>
    <G transform="translate(12 -.5)">
      <Lines color={white} d={foot} width={1.3} />
    </G>
  </>,
  { color: blue },
)

const pin = 'M5 0a5 5 0 015 5c0 3.5-5 10-5 10S0 8.5 0 5a5 5 0 015-5zm0 3a2 2 0 100 4 2 2 0 000-4z'

export const DistancePins = editionDrawing('DistancePins', [0, 0, 26, 26], () => (
  <>
    {[0, 16].map(left => (
      <Path key={left} d={pin} fill={white} fillRule="evenodd" transform={`translate(${left} 3)`} />
    ))}
    <Rect height={3} rx={1.5} stroke={white} strokeWidth={1.3} width={20} x={3} y={20} />
  </>
))

export const ChatBubbles = editionDrawing(
  'ChatBubbles',
  [0, 0, 60, 60],
  color => (
    <>
      <Circle cx={30} cy={30} fill={blue} r={28} />
      <Lines
        color={color}
        d="M18 18h16q3 0 3 3v9q0 3-3 3H24l-5 4v-4h-1q-3 0-3-3v-9q0-3 3-3zM41 26h1q3 0 3 3v9q0 3-3 3h-1v4l-5-4h-7q-3 0-3-3v-1"
        width={2}
      />
    </>
  ),
  white,
)

export const TrophyBadge = editionDrawing(
  'TrophyBadge',
  [0, 0, 60, 60],
  color => (
    <>
      <Circle cx={30} cy={30} fill={blue} r={28} />
      <G transform="translate(17 14.4) scale(1.3)">
        <Lines color={color} d={cup} />
      </G>
    </>
  ),
  white,
)
