import { group, type Part } from './draw'
import { mark, markColor } from './marks'
import type { Size } from './output'
import type { Theme } from './scenes/scene'

interface Icon {
  size: Size
  density: number
  ground?: string
  parts: Part[]
}

/** What the phones show for the application itself. */
export const icons = ({ sport, colors }: Theme): Record<string, Icon> => {
  const at = (scale: number, size: Size) =>
    group([mark(sport, markColor(colors), colors.primary)], {
      at: [size[0] / 2, size[1] / 2],
      scale,
    })
  const square: Size = [256, 256]
  const splash: Size = [200, 200]
  return {
    icon: { size: square, density: 4, ground: colors.primary, parts: [at(1.06, square)] },
    // Android cuts its icons to a circle of two thirds.
    foreground: { size: square, density: 4, parts: [at(0.72, square)] },
    // Drawn 200 wide; Android shows a circle of 192.
    splash: { size: splash, density: 4, parts: [at(0.94, splash)] },
  }
}
