import { Linking } from 'react-native'
import { WebView } from 'react-native-webview'
import type { HtmlPageProps } from './htmlPageTypes'

/** Shows HTML that comes from servers. Its scripts reach nothing of the application. */
export const HtmlPage = ({
  html,
  onMessage,
  script,
  sendsLinksAway,
  title,
  ...rest
}: HtmlPageProps) => (
  <WebView
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ isTopFrame, url }) => {
      // Frames load where they are: only iOS asks for them. The page itself has no address.
      if (!sendsLinksAway || isTopFrame === false || /^(about|data):/.test(url)) return true
      Linking.openURL(url).catch(() => {
        // Nothing on this phone opens it.
      })
      return false
    }}
    {...rest}
    accessibilityLabel={title}
    androidLayerType="hardware"
    injectedJavaScript={`${script}\ntrue`}
    javaScriptEnabled
    onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
    scrollEnabled={false}
    // Else a link that asks for a new window would do nothing on Android.
    setSupportMultipleWindows={false}
    source={{ html: `<!DOCTYPE html>${html}` }}
  />
)
