import { Circle, Path, Rect } from 'react-native-svg'
import { editionDrawing, Lines } from '../shared/drawings'

const red = '#D92027'
const square = [0, 0, 20, 20] as const

export const Coaching = editionDrawing(
  'Coaching',
  square,
  color => (
    <>
      <Circle cx={10} cy={6.4} fill={color} r={1.8} />
      <Lines color={color} d="M1 3h18" width={1} />
      <Lines
        color={color}
        d="M2.6 1v4M17.4 1v4M5.4 3.4L6 8l4 2 4-2 .6-4.6M10 10v3.5L7 15.5 6.5 19M10 13.5l3 2 .5 3.5"
        width={1.8}
      />
    </>
  ),
  red,
)

export const OneSaxby = editionDrawing(
  'OneSaxby',
  square,
  color => (
    <>
      <Rect fill={color} height={20} width={20} />
      <Path
        d="M10 2.5a7.5 7.5 0 100 15 7.5 7.5 0 000-15zM9.8 5.5h1.8v9H9.4V8.2L7.4 9V7.2z"
        fill="white"
        fillRule="evenodd"
      />
    </>
  ),
  red,
)

export const SaxbyEmblem = editionDrawing(
  'SaxbyEmblem',
  square,
  color => (
    <>
      <Circle cx={10} cy={10} fill={color} r={10} />
      <Path
        d="M10 6.1l2.1 3.8-2.1 3.8-2.1-3.8zM7 7.4c-3.8 0-3.8 5 0 5zM13 7.4c3.8 0 3.8 5 0 5z"
        fill="white"
      />
    </>
  ),
  'black',
)
