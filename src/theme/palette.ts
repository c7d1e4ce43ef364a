/** Colours that are the same in light and dark mode. */
export const constColors = {
  constWhite: '#FFFFFF',
  constBlack: '#000000',
  constGrey20: '#F3F5F6',
  constGrey60: '#A3ADBA',
  constBlack80: '#1F2020',
}

/** The light colour set. */
export const colors = {
  ...constColors,
  white: '#FFFFFF',
  black: '#000000',
  grey: '#F3F5F6',
  grey20: '#F3F5F6',
  grey40: '#E0E6E9',
  grey60: '#A3ADBA',
  grey80: '#677286',
  grey100: '#404754',
  black80: '#1F2020',
  black100: '#1F2020',
  lavender: '#8B7BE8',
  shadowColor: '#677286',
}

export type ColorSet = typeof colors

/** The dark colour set, in which `white` is a dark colour and `black` a light one. */
export const darkColors: ColorSet = {
  ...constColors,
  white: '#1C1E22',
  black: '#FFFFFF',
  grey: '#111214',
  grey20: '#111214',
  grey40: '#33383F',
  grey60: '#78828F',
  grey80: '#A9B3C1',
  grey100: '#D3D9E0',
  black80: '#F3F5F6',
  black100: '#F3F5F6',
  lavender: '#A599F2',
  shadowColor: '#000000',
}

export const darkColorsFont = {
  primary: '#F3F5F6',
  secondary: '#A9B3C1',
}
