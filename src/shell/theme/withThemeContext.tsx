import type { ComponentType } from 'react'
import { useThemeContext, type DefaultsWrapper } from '@/theme'

/** Passes `isDark` to a component as a prop, unless the parent sets it. */
export const withThemeContext: DefaultsWrapper<{ isDark: boolean }> = <Props,>(
  Component: ComponentType<Props>,
) => {
  const WithMode = (props: object) => {
    const { isDark } = useThemeContext()
    return <Component {...({ isDark, ...props } as unknown as Props & object)} />
  }
  WithMode.displayName = `withThemeContext(${Component.displayName ?? Component.name})`
  return WithMode
}
