import type { ComponentType, FunctionComponent } from 'react'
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

/**
 * Gives a hook with the style sheet of the current theme:
 *
 *     const useStyles = makeStyles(({ colors }) => ({ card: { backgroundColor: colors.white } }))
 */
export const makeStyles = <Styles extends NamedStyles>(getStyles: GetStyles<Styles>) => {
  // One sheet for each registered theme, not one for each drawing.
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

/** Hands a component inputs that its parent may give as well. */
export interface DefaultsWrapper<Inputs> {
  <Props extends Inputs>(
    Component: ComponentType<Props>,
  ): FunctionComponent<Omit<Props, keyof Inputs> & Partial<Inputs>>
  /** Never there: it lets `InputsOf` read the type. */
  inputs?: Inputs
}

/** Hands a component its styles as the input `styles`. One given by the parent wins. */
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

/** Hands a component the current theme as the input `theme`. One given by the parent wins. */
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
