import { animation, area, box, disc, group, line, moving, movingLine, ring } from './build'

const skin = '#F2B38B'
const dark = '#5B6B86'
const ground = '#A3ADBA'
const breath = 120

/** A runner who catches breath, hands on the knees. */
export const fennrowNoActivityAnimation = animation([200, 200], breath, [
  // The arm in front reaches from the shoulder, which goes up and down, to the knee.
  movingLine(
    [
      [
        0,
        [
          [124, 84],
          [131, 106],
          [110, 124],
        ],
      ],
      [
        60,
        [
          [123, 79],
          [133, 103],
          [110, 124],
        ],
      ],
      [
        breath,
        [
          [124, 84],
          [131, 106],
          [110, 124],
        ],
      ],
    ],
    8,
    skin,
  ),
  movingLine(
    [
      [
        0,
        [
          [84, 104],
          [120, 84],
        ],
      ],
      [
        60,
        [
          [84, 104],
          [119, 79],
        ],
      ],
      [
        breath,
        [
          [84, 104],
          [120, 84],
        ],
      ],
    ],
    23,
    '#ff5630',
  ),
  group(
    [
      line(
        [
          [130, 61],
          [146, 65],
        ],
        5,
        '#FFC72F',
      ),
      disc(139, 68, 13, skin),
      line(
        [
          [126, 78],
          [133, 72],
        ],
        9,
        skin,
      ),
    ],
    { position: moving([0, [0, 0]], [60, [-1, -5]], [breath, [0, 0]]) },
  ),
  ...[0, 45].map(start =>
    group([disc(0, 0, 3, '#2196f3')], {
      position: moving([start, [154, 80]], [start + 50, [157, 138]]),
      opacity: moving([start, 0], [start + 8, 100], [start + 36, 100], [start + 50, 0]),
    }),
  ),
  line(
    [
      [84, 106],
      [104, 122],
    ],
    17,
    dark,
  ),
  line(
    [
      [104, 122],
      [96, 156],
    ],
    11,
    skin,
  ),
  line(
    [
      [95, 162],
      [108, 162],
    ],
    9,
    '#FFC72F',
  ),
  line(
    [
      [84, 106],
      [88, 128],
    ],
    15,
    dark,
  ),
  line(
    [
      [88, 128],
      [70, 154],
    ],
    10,
    skin,
  ),
  line(
    [
      [67, 162],
      [80, 162],
    ],
    9,
    '#FFC72F',
  ),
  line(
    [
      [42, 170],
      [160, 170],
    ],
    4,
    ground,
  ),
])

/** A cyclist who stands astride the bicycle, a foot on the ground, and looks around. */
export const braskNoActivityAnimation = animation([200, 200], breath, [
  group(
    [
      area(
        [
          [94, 42],
          [97, 32],
          [106, 27],
          [116, 30],
          [121, 42],
        ],
        '#07B57F',
      ),
      disc(107, 45, 12, skin),
    ],
    {
      position: [106, 58],
      anchor: [106, 58],
      turn: moving([0, -4], [60, 7], [breath, -4]),
    },
  ),
  movingLine(
    [
      [
        0,
        [
          [102, 70],
          [116, 90],
          [134, 92],
        ],
      ],
      [
        60,
        [
          [102, 67],
          [117, 89],
          [134, 92],
        ],
      ],
      [
        breath,
        [
          [102, 70],
          [116, 90],
          [134, 92],
        ],
      ],
    ],
    8,
    skin,
  ),
  movingLine(
    [
      [
        0,
        [
          [90, 98],
          [100, 72],
        ],
      ],
      [
        60,
        [
          [90, 98],
          [100, 69],
        ],
      ],
      [
        breath,
        [
          [90, 98],
          [100, 72],
        ],
      ],
    ],
    22,
    '#07B57F',
  ),
  line(
    [
      [90, 102],
      [99, 126],
    ],
    15,
    dark,
  ),
  line(
    [
      [99, 126],
      [96, 152],
    ],
    10,
    skin,
  ),
  line(
    [
      [94, 160],
      [106, 160],
    ],
    9,
    '#FFC72F',
  ),
  // The bicycle: saddle, frame, handlebar, wheels.
  line(
    [
      [74, 104],
      [90, 104],
    ],
    6,
    dark,
  ),
  line(
    [
      [60, 142],
      [82, 108],
      [126, 108],
      [98, 142],
      [60, 142],
    ],
    5,
    '#f24949',
  ),
  line(
    [
      [82, 108],
      [98, 142],
    ],
    5,
    '#f24949',
  ),
  line(
    [
      [140, 142],
      [124, 94],
      [136, 92],
    ],
    5,
    dark,
  ),
  ring(60, 142, 22, 5, dark),
  ring(140, 142, 22, 5, dark),
  box(38, 166, 124, 4, 2, ground),
])
