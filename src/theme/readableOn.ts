import { processColor } from 'react-native'
import { constColors } from './palette'

/**
 * Returns the colour for an icon on a coloured background: white, or nearly black where white would
 * not stand out. Ignores transparency. A background that cannot be parsed counts as dark.
 */
export const readableOn = (ground: string): string =>
  contrastOf(constColors.constWhite, ground) < 2.5
    ? constColors.constBlack80
    : constColors.constWhite

/**
 * Returns the colour for a text on a coloured background: the wanted one if it is easy to read
 * there, and otherwise `readableOn`, so that buttons of one colour have titles of one colour.
 */
export const textOn = (ground: string, wanted?: string): string =>
  wanted && contrastOf(wanted, ground) >= 4.5 ? wanted : readableOn(ground)

/** Returns a text colour that has a meaning, darkened until it is readable on a light background. */
export const deepenedOn = (ground: string, color: string): string => {
  if (readableOn(ground) === constColors.constWhite) return color
  let shade = color
  for (let share = 0.95; contrastOf(shade, ground) < 3.5; share -= 0.05) {
    shade = `rgb(${channelsOf(color)
      .map(value => Math.round(value * share))
      .join(', ')})`
  }
  return shade
}

const contrastOf = (one: string, other: string) => {
  const [darker, brighter] = [luminanceOf(one), luminanceOf(other)].sort((a, b) => a - b) as [
    number,
    number,
  ]
  return (brighter + 0.05) / (darker + 0.05)
}

const luminanceOf = (name: string) => {
  const [red, green, blue] = channelsOf(name).map(value => {
    const part = value / 255
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4
  }) as [number, number, number]
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}

const channelsOf = (name: string) => {
  const color = processColor(name)
  return [16, 8, 0].map(shift => (typeof color === 'number' ? (color >> shift) & 0xff : 0))
}
