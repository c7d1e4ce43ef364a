import { processColor } from 'react-native'
import { constColors } from './palette'

/**
 * The colour of a mark on a coloured ground: white, or nearly black where white would not stand
 * out. An alpha part is ignored, and a ground that cannot be read counts as dark.
 */
export const readableOn = (ground: string): string => {
  const color = processColor(ground)
  const luminance = typeof color === 'number' ? luminanceOf(color) : 0
  const contrastOfWhite = 1.05 / (luminance + 0.05)
  return contrastOfWhite < 2.5 ? constColors.constBlack80 : constColors.constWhite
}

const luminanceOf = (color: number) => {
  const [red, green, blue] = [16, 8, 0].map(shift => {
    const part = ((color >> shift) & 0xff) / 255
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  }) as [number, number, number]
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}
