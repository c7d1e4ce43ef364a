import { box, filled, group, line, oval, path, stroked, type Part } from './draw'
import { heart, phone, star } from './objects'
import type { Size } from './output'
import { ink, mist, sun } from './things'

// The pictures of the More menu and of the question about push messages.

interface Picture {
  size: Size
  draw: () => Part[]
}

/** A judge's hammer, for the legal texts. */
export const hammer: Picture = {
  size: [22, 22],
  draw: () => [
    group(
      [
        filled('#C98A4B', box(-1.3, 0, 2.6, 16, 1.3)),
        filled('#A5672F', box(-6, -3.4, 12, 6.8, 1.4)),
        filled(sun, box(-3.8, -3.4, 1.3, 6.8), box(2.5, -3.4, 1.3, 6.8)),
      ],
      { at: [8.4, 7], turn: -45 },
    ),
    filled('#A5672F', box(1, 18.6, 11, 2.8, 1.2)),
  ],
}

/** Stands for the phone's health store: a heart with its beat. */
export const healthIcon: Picture = {
  size: [100, 100],
  draw: () => [
    filled('#FFE3E9', oval(50, 50, 50)),
    filled('#FF5C7A', heart(50, 52, 31)),
    stroked('#FFFFFF', 4, line([28, 50], [39, 50], [45, 39], [54, 62], [60, 50], [72, 50])),
  ],
}

/** A phone whose bell rings, with a message in front of it. */
export const ringingPhone: Picture = {
  size: [260, 260],
  draw: () => {
    const colors = { primary: '#2FB58A', secondary: '#2F66D0', deep: ink }
    const bell = [
      filled('#E5A800', oval(0, 14, 5)),
      filled(
        sun,
        oval(0, -18, 3),
        ...path('M-18 13 C-11 6 -13 2 -13 -4 C-13 -21 13 -21 13 -4 C13 2 11 6 18 13 Z'),
      ),
    ]
    return [
      filled('#EEF3FA', oval(130, 130, 124)),
      group([phone(colors, [group(bell, { at: [0, -20], turn: 12 })])], {
        at: [130, 130],
        scale: 1.5,
      }),
      filled(mist, box(40, 145, 180, 54, 14)),
      filled('#FFFFFF', box(42, 146, 176, 50, 13)),
      filled(colors.primary, oval(68, 171, 15)),
      filled('#FFFFFF', star(68, 171, 9)),
      filled(ink, box(93, 160, 70, 8, 4)),
      filled(mist, box(93, 175, 108, 7, 3.5)),
      filled(sun, star(48, 88, 11), star(210, 74, 8)),
    ]
  },
}
