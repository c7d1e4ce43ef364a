import { animation, disc, group, line, moving } from './build'

type Mark = Parameters<typeof line>[0]

/** A disc that pops up, and a mark that is drawn on it. */
const status = (color: string, marks: readonly Mark[]) =>
  animation([64, 64], 60, [
    ...marks.map((mark, index) => {
      const start = 18 + index * 10
      return group([line(mark, 5, '#ffffff', moving([start, 0], [start + 16, 100]))], {
        // A stroke of no length would show as a dot.
        opacity: moving([start, 0], [start + 1, 100]),
      })
    }),
    group([disc(0, 0, 30, color)], {
      position: [32, 32],
      scale: moving([0, [0, 0]], [16, [106, 106]], [24, [100, 100]]),
    }),
  ])

export const successAnimation = status('#7ed321', [
  [
    [19, 33],
    [28, 42],
    [45, 23],
  ],
])

export const errorAnimation = status('#f24949', [
  [
    [22, 22],
    [42, 42],
  ],
  [
    [42, 22],
    [22, 42],
  ],
])
