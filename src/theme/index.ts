export { baseTheme } from './baseTheme'
export {
  buildComponentTheme,
  ComponentThemeContext,
  useTheme,
  type ComponentTheme,
} from './componentTheme'
export { getFontFace, useFonts } from './fonts'
export { colors, colors as lightColors, constColors, darkColors, darkColorsFont } from './palette'
export { getLightTheme, getTheme, registerTheme, type EditionTheme, type Theme } from './registry'
export { getEditionGradient } from './getEditionGradient'
export { getThemeToken } from './getThemeToken'
export { gradientOf } from './gradientOf'
export { deepenedOn, readableOn, textOn } from './readableOn'
export { toPoints } from './toPoints'
export {
  generateStyles,
  makeStyles,
  useRegisteredTheme,
  withStyles,
  withTheme,
  type DefaultsWrapper,
} from './styles'
export { LARGEST_SCALE, Text, TextInput, withPackagedFont } from './Text'
export { ThemeContext, ThemeModes, useThemeContext, type ThemeMode } from './themeMode'
