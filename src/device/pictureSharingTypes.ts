import type { View } from 'react-native'

interface CaptureOptions {
  /** In pixels, whatever the screen's density. */
  width: number
  height: number
  asBase64: boolean
}

/** Renders a view as a PNG. Resolves to the URL of a temporary file, or to the Base64 text. */
export type CapturePicture = (view: View, options: CaptureOptions) => Promise<string | undefined>

export interface PictureRequest {
  /** The one application that is to get it. Without one the system's sheet opens. */
  social?: 'facebook' | 'instagram' | 'instagramstories' | 'twitter'
  method?: 'shareBackgroundImage'
  /** The picture of a story. */
  backgroundImage?: string
  /** Any other picture. */
  url?: string
  filename?: string
  title?: string
  message?: string | null
}

/** Rejects when the share fails or is dismissed. */
export type SharePicture = (request: PictureRequest) => Promise<void>
