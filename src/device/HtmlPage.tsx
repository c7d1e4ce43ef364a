import { applicationId } from 'expo-application'
import { useState } from 'react'
import { PixelRatio, StyleSheet } from 'react-native'
import { WebView } from 'react-native-webview'
import type { HtmlPageProps } from './htmlPageTypes'
import { openOutside } from './openOutside'

/**
 * The URL that the page gets, so that its frames send a `Referer`: YouTube plays no video without
 * one, and asks applications for their id. No server answers there.
 */
const PAGE_URL = `https://${applicationId}`.toLowerCase()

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
      // white page. No server has this page, so that it cannot be reloaded: a new web view is mounted.
      key={life}
      onContentProcessDidTerminate={() => setLife(life + 1)}
      onRenderProcessGone={({ nativeEvent }) => {
        // A page that has crashed by itself would crash again.
        if (!nativeEvent.didCrash) setLife(life + 1)
      }}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ isTopFrame, navigationType, url }) => {
        // Only tapped links open outside the application. Requests of the page's frames load inside
        // it: iOS reports all of them, and Android those with a scheme such as `data:`.
        if (!sendsLinksAway || isTopFrame === false || /^(about|data):/.test(url)) return true
        // iOS also asks for new `html`, and for links to a place in the page. Relative links, which
        // have this URL too, do nothing.
        if (url.startsWith(PAGE_URL)) {
          return navigationType === 'other' || /^\/?#/.test(url.slice(PAGE_URL.length))
        }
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
      source={{ baseUrl: PAGE_URL, html: `<!DOCTYPE html>${html}` }}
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
