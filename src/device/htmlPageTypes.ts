import type { StyleProp, ViewStyle } from 'react-native'
import type { WebViewProps } from 'react-native-webview'

export interface HtmlPageProps extends Pick<
  WebViewProps,
  'originWhitelist' | 'onLoadEnd' | 'onShouldStartLoadWithRequest'
> {
  html: string
  /** Runs in the page once it is there, and reaches `onMessage` by `ReactNativeWebView.postMessage`. */
  script: string
  onMessage: (text: string) => void
  /** While true, a tapped link opens outside the application. */
  sendsLinksAway: boolean
  /** for screen readers */
  title?: string
  style?: StyleProp<ViewStyle>
}
