import { useState } from 'react'
import { PixelRatio, StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import type { HtmlPageProps } from './htmlPageTypes'
import { openOutside } from './openOutside'

/** Shows HTML that comes from servers. Its scripts reach nothing of the application. */
export const HtmlPage = ({
  html,
  onMessage,
  script,
  sendsLinksAway,
  title,
  ...rest
}: HtmlPageProps) => {
  const [life, setLife] = useState(0)
  return (
    <WebView
      // Phones end pages in the background when memory is short, and show a white one afterwards. One
      // without an address cannot be loaded again, so another takes its place.
      key={life}
      onContentProcessDidTerminate={() => setLife(life + 1)}
      onRenderProcessGone={({ nativeEvent }) => {
        // What crashes by itself would do so again.
        if (!nativeEvent.didCrash) setLife(life + 1)
      }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ isTopFrame, url }) => {
        // Frames load where they are: only iOS asks for them. The page itself has no address.
        if (!sendsLinksAway || isTopFrame === false || /^(about|data):/.test(url)) return true
        openOutside(url)
        return false
      }}
      {...rest}
      accessibilityLabel={title}
      androidLayerType={fitsTexture(rest.style) ? 'hardware' : 'none'}
      injectedJavaScript={`${script}\ntrue`}
      javaScriptEnabled
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
      scrollEnabled={false}
      // Else a link that asks for a new window would do nothing on Android.
      setSupportMultipleWindows={false}
      source={{ html: `<!DOCTYPE html>${html}` }}
    />
  )
}

/** Android ends an application whose page is higher than the largest texture of the phone. */
const fitsTexture = (style: HtmlPageProps['style']) => {
  const height = Number(StyleSheet.flatten(style)?.height ?? 0)
  return PixelRatio.getPixelSizeForLayoutSize(height) <= 4096
}
