import type { ComponentType, FunctionComponent } from 'react'
import { useThemeContext } from '@/theme'

/** Hands a component the input `isDark`. One given by the parent wins. */
export const withThemeContext = <Props extends { isDark: boolean }>(
  Component: ComponentType<Props>,
): FunctionComponent<Omit<Props, 'isDark'> & { isDark?: boolean }> => {
  const WithMode = (props: Omit<Props, 'isDark'> & { isDark?: boolean }) => {
    const { isDark } = useThemeContext()
    return <Component {...({ isDark, ...props } as unknown as Props)} />
  }
  WithMode.displayName = `withThemeContext(${Component.displayName ?? Component.name})`
  return WithMode
}
