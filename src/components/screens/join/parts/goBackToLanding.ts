import { ScreenNames } from '@/config/routes'
import type { ScreenNavigation } from '@/shell/navigation'

/** Opens the landing page anew when a link or a browser's reload has left no screen to go back to. */
export const goBackToLanding = (
  navigation: Pick<ScreenNavigation, 'canGoBack' | 'goBack' | 'replace'>,
) => (navigation.canGoBack() ? navigation.goBack() : navigation.replace(ScreenNames.LOGIN_SIGNUP))
