import type { ComponentType, FunctionComponent } from 'react'
import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native'
import { getTheme, type Theme } from './registry'
import { useThemeContext } from './themeMode'

type AnyStyle = ViewStyle | TextStyle | ImageStyle
/** A style may be a function, which the component calls with arguments of its own. */
type NamedStyles = Record<string, AnyStyle | ((...inputs: never[]) => AnyStyle)>
type GetStyles<Styles> = Styles | ((theme: Theme) => Styles)

/** Returns the styles, or calls the style function with the current theme. */
export const generateStyles = <Styles extends object>(getStyles: GetStyles<Styles>): Styles =>
  typeof getStyles === 'function' ? getStyles(getTheme()) : getStyles

/** Returns the current theme, and re-renders the component when the mode changes. */
export const useRegisteredTheme = (): Theme => {
  useThemeContext()
  return getTheme()
}

/**
 * Returns a hook for the style sheet of the current theme:
 *
 *     const useStyles = makeStyles(({ colors }) => ({ card: { backgroundColor: colors.white } }))
 */
export const makeStyles = <Styles extends NamedStyles>(getStyles: GetStyles<Styles>) => {
  // One style sheet for each registered theme, not for each render.
  const sheets = new WeakMap<Theme, Styles>()
  return function useStyles(): Styles {
    const theme = useRegisteredTheme()
    const known = sheets.get(theme)
    if (known) return known
    const styles = generateStyles(getStyles)
    const sheet = StyleSheet.create(styles as Record<string, AnyStyle>) as object as Styles
    sheets.set(theme, sheet)
    return sheet
  }
}

/** Passes props to a component that its parent may set as well. */
export interface DefaultsWrapper<Inputs> {
  <Props extends Inputs>(
    Component: ComponentType<Props>,
  ): FunctionComponent<Omit<Props, keyof Inputs> & Partial<Inputs>>
  /** Never set: `InputsOf` reads the type from it. */
  inputs?: Inputs
}

/** Passes a component its styles as the prop `styles`, unless its parent sets it. */
export const withStyles = <Styles extends NamedStyles>(
  getStyles: GetStyles<Styles>,
): DefaultsWrapper<{ styles: Styles }> => {
  const useStyles = makeStyles(getStyles)
  return <Props,>(Component: ComponentType<Props>) => {
    const Styled = (props: object) => {
      const styles = useStyles()
      return <Component {...({ styles, ...props } as unknown as Props & object)} />
    }
    Styled.displayName = `withStyles(${nameOf(Component)})`
    return Styled
  }
}

/** Passes a component the current theme as the prop `theme`, unless its parent sets it. */
export const withTheme: DefaultsWrapper<{ theme: Theme }> = <Props,>(
  Component: ComponentType<Props>,
) => {
  const Themed = (props: object) => {
    const theme = useRegisteredTheme()
    return <Component {...({ theme, ...props } as unknown as Props & object)} />
  }
  Themed.displayName = `withTheme(${nameOf(Component)})`
  return Themed
}

const nameOf = (Component: { displayName?: string; name: string }) =>
  Component.displayName ?? Component.name
