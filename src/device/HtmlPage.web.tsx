import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import type { HtmlPageProps } from './htmlPageTypes'

/**
 * A frame without the application's origin: scripts run, but the storage and the address bar of the
 * application are out of their reach. Links open a window of their own.
 */
export const HtmlPage = ({ html, onLoadEnd, onMessage, script, style, title }: HtmlPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null)
  useEffect(() => {
    const receive = ({ data, source }: MessageEvent) => {
      if (source && source === frame.current?.contentWindow) onMessage(String(data))
    }
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  }, [onMessage])
  return (
    <View style={style}>
      <iframe
        ref={frame}
        onLoad={onLoadEnd as () => void}
        sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
        srcDoc={`<!DOCTYPE html>${withoutScrollBars}${html}<script>${bridge}${script}</script>`}
        style={{ border: 0, height: '100%', width: '100%' }}
        title={title}
      />
    </View>
  )
}

/**
 * The frame is as high as its page. A scroll bar, which comes up until the frame has followed a late
 * picture, would narrow the page, and so stay.
 */
const withoutScrollBars = '<style>html { scrollbar-width: none; }</style>'

/**
 * Lets the page post messages to the application as on a phone. Without the click listener, a link
 * with a `target` of its own could load inside the frame, and a link to a place in the page would
 * open the application again.
 */
const bridge = `window.ReactNativeWebView = {
  postMessage: text => parent.postMessage(text, '*'),
};
addEventListener('click', event => {
  const link = event.target.closest('a[href]');
  if (!link) return;
  link.target = '_blank';
  if (!link.getAttribute('href').startsWith('#')) return;
  event.preventDefault();
  document.getElementById(link.hash.slice(1))?.scrollIntoView();
}, true);`
