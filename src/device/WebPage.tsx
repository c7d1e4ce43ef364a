import { useImperativeHandle, useRef, useState } from 'react'
import { WebView } from 'react-native-webview'
import { openOutside } from './openOutside'
import { URL_CHANGED, type WebPageProps } from './webPageTypes'

/** A page of the web within a screen. */
export const WebPage = ({
  address,
  onHistoryChange,
  onNavigationChange,
  ref,
  title,
  userAgent,
}: WebPageProps) => {
  const view = useRef<WebView>(null)
  const [life, setLife] = useState(0)
  useImperativeHandle(ref, () => ({ goBack: () => view.current?.goBack() }), [])
  return (
    <WebView
      accessibilityLabel={title}
      injectedJavaScript={historyScript}
      // When memory is short, phones end a web view's process in the background, which leaves a
      // white page. iOS can load it again, while Android needs a new web view.
      key={life}
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={({ nativeEvent }) => {
        // A page that has crashed by itself would crash again.
        if (!nativeEvent.didCrash) setLife(life + 1)
      }}
      onMessage={({ nativeEvent }) => {
        if (nativeEvent.data === URL_CHANGED) onHistoryChange()
      }}
      onNavigationStateChange={onNavigationChange}
      // By default, the web view opens other schemes only if `Linking.canOpenURL` allows it, and
      // Android refuses that for mails and calls.
      onShouldStartLoadWithRequest={({ url }) => {
        if (/^(https?|about|blob|data):/i.test(url)) return true
        openOutside(url)
        return false
      }}
      originWhitelist={['*']}
      ref={view}
      // Without this, a link that asks for a new window does nothing on Android.
      setSupportMultipleWindows={false}
      source={{ uri: address }}
      userAgent={userAgent || undefined}
    />
  )
}

/** The view reports loads only, not what a page does to its own history. */
const historyScript = `(() => {
  const tell = () => window.ReactNativeWebView.postMessage('${URL_CHANGED}')
  for (const name of ['pushState', 'replaceState']) {
    const original = history[name]
    history[name] = function (...values) {
      const result = original.apply(this, values)
      tell()
      return result
    }
  }
  window.addEventListener('popstate', tell)
})()
true`
