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
      // When memory is short, phones end a web view's process in the background, which leaves a
      // white page. This page has no URL that could be loaded again, so a new web view is mounted.
      key={life}
      onContentProcessDidTerminate={() => setLife(life + 1)}
      onRenderProcessGone={({ nativeEvent }) => {
        // A page that has crashed by itself would crash again.
        if (!nativeEvent.didCrash) setLife(life + 1)
      }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ isTopFrame, url }) => {
        // Only tapped links open outside the application. The page itself has an `about:` or
        // `data:` URL, and requests of its frames, which only iOS reports, load inside it.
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
      // Without this, a link that asks for a new window does nothing on Android.
      setSupportMultipleWindows={false}
      source={{ html: `<!DOCTYPE html>${html}` }}
    />
  )
}

/**
 * With a hardware layer, Android ends an application whose page is higher than the phone's largest
 * texture.
 */
const fitsTexture = (style: HtmlPageProps['style']) => {
  const height = Number(StyleSheet.flatten(style)?.height ?? 0)
  return PixelRatio.getPixelSizeForLayoutSize(height) <= 4096
}
