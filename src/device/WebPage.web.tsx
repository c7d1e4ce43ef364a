import { useEffect, useImperativeHandle, useRef } from 'react'
import { URL_CHANGED, type WebPageProps } from './webPageTypes'

/**
 * A frame that cannot replace the application's own page. Our own pages post their URL, and go back
 * when they are asked to. Of any other page only the first URL is known.
 */
export const WebPage = ({
  address,
  onHistoryChange,
  onNavigationChange,
  ref,
  title,
}: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const hasReported = useRef(false)
  const { origin } = new URL(address)
  useImperativeHandle(
    ref,
    () => ({ goBack: () => frame.current?.contentWindow?.postMessage('back', origin) }),
    [origin],
  )
  useEffect(() => {
    const receive = ({ data, origin: sender, source }: MessageEvent) => {
      if (source !== frame.current?.contentWindow || sender !== origin) return
      if (data === URL_CHANGED) onHistoryChange()
      if (!isAddressOf(sender, data?.url)) return
      hasReported.current = true
      onNavigationChange({ url: data.url })
    }
    window.addEventListener('message', receive)
    return () => window.removeEventListener('message', receive)
  }, [onHistoryChange, onNavigationChange, origin])
  return (
    <iframe
      onLoad={() => {
        if (!hasReported.current) onNavigationChange({ url: address })
        hasReported.current = true
      }}
      ref={frame}
      sandbox="allow-downloads allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-same-origin allow-scripts"
      src={address}
      style={{ border: 0, flex: 1 }}
      title={title}
    />
  )
}

/** A page may post its URL, but not pass for another site in our header. */
const isAddressOf = (origin: string, address: unknown) => {
  try {
    return typeof address === 'string' && new URL(address).origin === origin
  } catch {
    return false
  }
}
