import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { ScreenNames } from '@/config/routes'
import type { SelectedApp } from '@/shell/kit/AppGrid/AppGrid'
import type { ScreenNavigation } from '@/shell/navigation'
import { trackPairingOutcome } from '@/shell/webPages'
import { getAppConnectPage, handleConnectionToApp } from '@/state'
import { mixpanelValues } from '@/tracking'
import { useLatest } from '@/utils/hooks'

/** Milliseconds after which a page counts as the last one, since a sign-in redirects several times. */
const REST = 800

/** Opens the pairing pages of trackers, and watches them until the screen unmounts or calls `cancel`. */
export const usePairing = (onPaired: () => void) => {
  const navigation = useNavigation<ScreenNavigation>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const latest = useLatest(onPaired)
  const cancel = useCallback(() => clearTimeout(timer.current), [])
  useEffect(() => cancel, [cancel])

  const judge = (page: { url: string }, provider: string) =>
    handleConnectionToApp(page).then(
      () => {
        trackPairingOutcome(mixpanelValues.ONBOARDING, provider, true)
        latest.current()
      },
      () => {
        // Does not log the URL, since that contains the member's token.
        console.error(`Error on pairing ${provider}`)
        trackPairingOutcome(mixpanelValues.ONBOARDING, provider, false)
      },
    )

  const pair = async (app: SelectedApp) => {
    const path = await getAppConnectPage({ app }).catch(() => undefined)
    if (!path || !navigation.isFocused()) return
    navigation.navigate(ScreenNames.WEBVIEW, {
      path,
      connect: false,
      absolute: true,
      onNavigationChange: (page: { url: string }) => {
        cancel()
        timer.current = setTimeout(() => void judge(page, app.name), REST)
      },
    })
  }
  return { cancel, pair }
}
