import { useEffect, useState } from 'react'
import { readAsDataAddress } from '@/device/fileAddress'
import { getFontFace, type Theme } from '@/theme'
import type { WebFont } from './buildPage'

/**
 * Returns the edition's font for HTML pages, in regular and bold. `undefined` until the files are
 * read.
 */
export const useWebFont = (theme: Theme): WebFont | undefined => {
  const { family, format } = getWebFont(theme)
  const [loaded, setLoaded] = useState<WebFont>()
  useEffect(() => {
    let isCurrent = true
    loadFaces(family).then(faces => {
      if (isCurrent) setLoaded({ family, format, faces })
    })
    return () => {
      isCurrent = false
    }
  }, [family, format])
  return loaded
}

/** Returns the theme's font for HTML pages, which defaults to the font of its texts. */
export const getWebFont = ({ font, qelWebviewFont }: Theme) => {
  const { fontFamily, fontExtension } = (qelWebviewFont ?? {}) as {
    fontFamily?: string
    fontExtension?: string
  }
  const format: WebFont['format'] = fontExtension === '.otf' ? 'opentype' : 'truetype'
  return { family: fontFamily ?? font.fontFamily!, format }
}

const loading = new Map<string, Promise<WebFont['faces']>>()

/**
 * Reads the font's files as data URLs. A file that cannot be read is left out, since the page is
 * readable without its font.
 */
const loadFaces = (fontFamily: string) => {
  const known = loading.get(fontFamily)
  if (known) return known
  const faces = Promise.all(
    ([400, 700] as const).map(async weight => {
      const face = getFontFace({ fontFamily, fontWeight: weight })
      if (!face) return []
      const address = await readAsDataAddress(face.file, 'font/sfnt').catch(() => undefined)
      return address ? [{ weight, address }] : []
    }),
  ).then(found => found.flat())
  loading.set(fontFamily, faces)
  return faces
}
