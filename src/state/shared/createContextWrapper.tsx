import { useContext, type ComponentType, type Context, type FunctionComponent } from 'react'

/**
 * Creates a wrapper that passes screens the settings of one of the edition's contexts:
 *
 *     export const withCartContext = createContextWrapper(CartContext, ({ cart }) => ({ cart }))
 *
 * Props of the same name from the parent override them.
 */
export const createContextWrapper = <Settings extends object, Outputs extends object>(
  SettingsContext: Context<Settings | undefined>,
  read: (settings: Partial<Settings>) => Outputs,
): ContextWrapper<Outputs> =>
  (Screen => {
    const Component = Screen as ComponentType<object>
    const Wrapped = (own: object) => {
      // An edition may lack the context.
      const settings = useContext(SettingsContext) ?? {}
      return <Component {...read(settings)} {...own} />
    }
    Wrapped.displayName = `WithContext(${Component.displayName ?? Component.name})`
    return Wrapped
  }) as ContextWrapper<Outputs>

interface ContextWrapper<Outputs> {
  <Props extends object>(
    Screen: ComponentType<Props>,
  ): FunctionComponent<
    Omit<Props, keyof Outputs> & Partial<Pick<Props, keyof Outputs & keyof Props>>
  >
  /** Never set. It lets `InputsOf` read the type. */
  inputs?: Outputs
}
