import { group, type Part } from './draw'
import { mark, markColor } from './marks'
import type { Size } from './output'
import type { Theme } from './scenes/scene'

interface Icon {
  size: Size
  density: number
  ground?: string
  /**
   * A single colour on a transparent background. The parts are white, and black where holes are cut
   * out.
   */
  isSilhouette?: boolean
  parts: Part[]
}

/** The application's own icons and its splash screen, as phones show them. */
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
    // Android crops adaptive icons to a circle of two thirds.
    foreground: { size: square, density: 4, parts: [at(0.72, square)] },
    // Android colours these two icons itself.
    monochrome: silhouette(0.72, square, 4),
    notification: silhouette(0.54, [96, 96], 1),
    // Android shows only a circle 192 wide of the splash, which is 200 wide.
    splash: { size: splash, density: 4, parts: [at(0.94, splash)] },
  }
}
