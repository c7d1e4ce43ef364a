import type { ComponentTheme } from './componentTheme'
import { getThemeToken } from './getThemeToken'
import { gradientOf } from './gradientOf'

/** Three editions wear the colours of their sport. */
const sports: Record<string, string> = { fennrow: 'running', brask: 'cycling', lottel: 'swimming' }

/** The colours of an edition's banners; its primary colour twice where it has none. */
export const getEditionGradient = (theme: ComponentTheme, edition: string) =>
  gradientOf(
    getThemeToken<readonly string[] | undefined>(
      theme,
      `${sports[edition] ?? edition}Gradient`,
      undefined,
    ),
    theme.colors.primary,
  )
