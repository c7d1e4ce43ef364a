import { baseTheme } from './baseTheme'
import { colors, darkColors, darkColorsFont } from './palette'

type BaseTheme = typeof baseTheme

/** Editions give at least the first two. */
type EditionColors = {
  primary: string
  secondary: string
  tertiary?: string
  deep?: string
  darkPrimary?: string
  /** For texts on a light page, where the primary colour could not be read. */
  primaryOnLight?: string
}

/** The registered theme. Editions add text styles and tokens of single screens to the base theme. */
export interface Theme extends Omit<BaseTheme, 'colors'> {
  colors: BaseTheme['colors'] & EditionColors & { primaryText?: string }
  [token: string]: unknown
}

/** What an edition changes: a record is laid over the base theme's, anything else replaces it. */
export type ThemeOverrides = { [Key in keyof BaseTheme]?: Partial<BaseTheme[Key]> | null } & {
  colors?: Partial<BaseTheme['colors'] & EditionColors>
  [token: string]: unknown
}

/** Takes colours from the theme that it receives, never from `getTheme`. */
export type EditionTheme = (received: Theme) => ThemeOverrides | void

let currentTheme = baseTheme as Theme

export const getTheme = (): Theme => currentTheme

/**
 * Lays the edition's theme over the base theme in light or dark colours. The edition copies colours
 * from what it receives, some of them its own: so it is asked once for the mode's colours and a
 * second time for its own, and nothing of an earlier registration comes through.
 */
export const registerTheme = (editionTheme: EditionTheme, isDark = false): void => {
  currentEdition = editionTheme
  currentTheme = build(editionTheme, isDark)
}

let currentEdition: EditionTheme | undefined

/** Whatever the mode is: for what leaves the application, such as a shared picture. */
export const getLightTheme = (): Theme =>
  currentEdition ? build(currentEdition, false) : getTheme()

const build = (editionTheme: EditionTheme, isDark: boolean) =>
  lay(editionTheme(lay(editionTheme(lay(undefined, isDark)), isDark)), isDark)

const lay = (overrides: ThemeOverrides | void, isDark: boolean): Theme => {
  const theme = { ...baseTheme } as Theme
  for (const [key, value] of Object.entries(overrides ?? {})) {
    if (value === null || value === undefined) continue
    theme[key] = isRecord(value) ? { ...(theme[key] as object), ...value } : value
  }
  const { darkPrimary, primary, primaryOnLight } = theme.colors
  theme.colors = {
    ...theme.colors,
    ...(isDark ? darkColors : colors),
    primary: (isDark && darkPrimary) || primary,
    primaryText: (isDark ? darkPrimary : primaryOnLight) || primary,
  }
  if (isDark) theme.fontColor = { ...theme.fontColor, ...darkColorsFont }
  return theme
}

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
