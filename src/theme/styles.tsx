import type { ComponentType } from 'react'
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { getTheme, type Theme } from './registry'
import { useThemeContext } from './themeMode'

type AnyStyle = ViewStyle | TextStyle | ImageStyle
/** A style may be a function of what the component knows, and is called by it. */
type NamedStyles = Record<string, AnyStyle | ((...inputs: never[]) => AnyStyle)>
type GetStyles<Styles> = Styles | ((theme: Theme) => Styles)

/** The styles themselves, or those that a screen's style function gives for the current theme. */
export const generateStyles = <Styles extends object>(getStyles: GetStyles<Styles>): Styles =>
  typeof getStyles === 'function' ? getStyles(getTheme()) : getStyles

/** The current theme. Draws again when the mode changes, also below a component that does not. */
export const useRegisteredTheme = (): Theme => {
  useThemeContext()
  return getTheme()
}

/** Hands a component its styles as the input `styles`. One given by the parent wins. */
export const withStyles = <Styles extends NamedStyles>(getStyles: GetStyles<Styles>) => {
  // One sheet for each registered theme, not one for each drawing.
  const sheets = new WeakMap<Theme, Styles>()
  const stylesFor = (theme: Theme) => {
    const known = sheets.get(theme)
    if (known) return known
    const styles = generateStyles(getStyles)
    const sheet = StyleSheet.create(styles as Record<string, AnyStyle>) as object as Styles
    sheets.set(theme, sheet)
    return sheet
  }
  return <Props extends { styles: Styles }>(Component: ComponentType<Props>) => {
    const Styled = (props: Omit<Props, 'styles'> & { styles?: Styles }) => {
      const styles = stylesFor(useRegisteredTheme())
      return <Component {...({ styles, ...props } as unknown as Props)} />
    }
    Styled.displayName = `withStyles(${nameOf(Component)})`
    return Styled
  }
}

/** Hands a component the current theme as the input `theme`. One given by the parent wins. */
export const withTheme = <Props extends { theme: Theme }>(Component: ComponentType<Props>) => {
  const Themed = (props: Omit<Props, 'theme'> & { theme?: Theme }) => {
    const theme = useRegisteredTheme()
    return <Component {...({ theme, ...props } as unknown as Props)} />
  }
  Themed.displayName = `withTheme(${nameOf(Component)})`
  return Themed
}

const nameOf = (Component: { displayName?: string; name: string }) =>
  Component.displayName ?? Component.name
