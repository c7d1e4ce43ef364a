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
      // Phones end pages in the background when memory is short, and show a white one afterwards. On
      // Android the view itself is of no use any more.
      key={life}
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={({ nativeEvent }) => {
        // What crashes by itself would do so again.
        if (!nativeEvent.didCrash) setLife(life + 1)
      }}
      onMessage={({ nativeEvent }) => {
        if (nativeEvent.data === URL_CHANGED) onHistoryChange()
      }}
      onNavigationStateChange={onNavigationChange}
      // Left to itself the view asks first whether what is not of the web can be opened, and Android
      // says no to mails and calls.
      onShouldStartLoadWithRequest={({ url }) => {
        if (/^(https?|about|blob|data):/i.test(url)) return true
        openOutside(url)
        return false
      }}
      originWhitelist={['*']}
      ref={view}
      // Else a link that asks for a new window would do nothing on Android.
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
