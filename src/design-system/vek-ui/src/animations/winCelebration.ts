import { animation, box, group, moving } from './build'

const side = 1000
const duration = 210
const colors = ['#FFC72F', '#f24949', '#7ed321', '#2196f3', '#c86dd7', '#fea932']

/** Spreads numbers evenly from 0 to 1, and always in the same way. */
const spread = (index: number, step: number) => (index * step) % 1

/** Confetti that rains over a square. It covers a screen of any shape, whichever sides are cut. */
export const WinCelebrationAnimation = animation(
  [side, side],
  duration,
  Array.from({ length: 110 }, (_, index) => {
    const x = side * spread(index, 0.618)
    const start = Math.round(80 * spread(index, 0.414))
    const end = start + 90 + Math.round(40 * spread(index, 0.732))
    const drift = 160 * (spread(index, 0.236) - 0.5)
    const turn = 360 * (1 + spread(index, 0.317)) * (index % 2 ? 1 : -1)
    const width = 18 + 16 * spread(index, 0.854)
    return group(
      [box(-width / 2, -9, width, 18, index % 3 ? 3 : 9, colors[index % colors.length]!)],
      {
        position: moving([start, [x, -40]], [end, [x + drift, side + 40]]),
        turn: moving([start, 0], [end, turn]),
        scale: moving(
          [start, [100, 100]],
          [start + 30, [100, 20]],
          [start + 60, [100, 100]],
          [start + 90, [100, 20]],
        ),
      },
    )
  }),
)
