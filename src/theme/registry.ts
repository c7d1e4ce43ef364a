import { baseTheme } from './baseTheme'
import { colors, darkColors, darkColorsFont } from './palette'

type BaseTheme = typeof baseTheme

/** Every edition sets at least `primary` and `secondary`. */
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

/** An edition's changes: objects are merged into the base theme's, other values replace them. */
export type ThemeOverrides = { [Key in keyof BaseTheme]?: Partial<BaseTheme[Key]> | null } & {
  colors?: Partial<BaseTheme['colors'] & EditionColors>
  [token: string]: unknown
}

/** Must take colours from `received`: `getTheme` still returns the previous theme at that time. */
export type EditionTheme = (received: Theme) => ThemeOverrides | void

let currentTheme = baseTheme as Theme

export const getTheme = (): Theme => currentTheme

/**
 * Registers an edition's theme, merged into the base theme in light or dark colours. The edition
 * copies colours from the theme that it receives, some of them its own. So it is called twice:
 * first for its own colours, and then with them.
 */
export const registerTheme = (editionTheme: EditionTheme, isDark = false): void => {
  currentEdition = editionTheme
  currentTheme = build(editionTheme, isDark)
}

let currentEdition: EditionTheme | undefined

/** Returns the light theme in every mode, for what leaves the application, such as a shared picture. */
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
