import { ScreenNames } from '@/config/routes'
import type { ScreenNavigation } from '@/shell/navigation'

/** After a link or a browser's reload nothing lies beneath the screen. */
export const goBackToLanding = (
  navigation: Pick<ScreenNavigation, 'canGoBack' | 'goBack' | 'replace'>,
) => (navigation.canGoBack() ? navigation.goBack() : navigation.replace(ScreenNames.LOGIN_SIGNUP))
