import { group, type Part } from './draw'
import { mark, markColor } from './marks'
import type { Size } from './output'
import type { Theme } from './scenes/scene'

interface Icon {
  size: Size
  density: number
  ground?: string
  /** One colour on nothing: its parts are white, and black where they are cut out. */
  isSilhouette?: boolean
  parts: Part[]
}

/** What the phones show for the application itself. */
export const icons = ({ id, colors }: Theme): Record<string, Icon> => {
  const at = (scale: number, size: Size, color = markColor(colors), ground = colors.primary) =>
    group([mark(id, color, ground)], { at: [size[0] / 2, size[1] / 2], scale })
  const silhouette = (scale: number, size: Size, density: number) => ({
    size,
    density,
    isSilhouette: true,
    parts: [at(scale, size, '#FFFFFF', '#000000')],
  })
  const square: Size = [256, 256]
  const splash: Size = [200, 200]
  return {
    icon: { size: square, density: 4, ground: colors.primary, parts: [at(1.06, square)] },
    // Android cuts its icons to a circle of two thirds.
    foreground: { size: square, density: 4, parts: [at(0.72, square)] },
    // Android paints these two itself.
    monochrome: silhouette(0.72, square, 4),
    notification: silhouette(0.54, [96, 96], 1),
    // Drawn 200 wide; Android shows a circle of 192.
    splash: { size: splash, density: 4, parts: [at(0.94, splash)] },
  }
}
