export interface PickedImage {
  /** of the local file */
  uri: string
  /** media type, "image/jpeg" */
  type?: string
  fileName?: string
  /** What a browser uploads. */
  file?: Blob
}

/**
 * The media types that every browser shows. A picture of another type, such as HEIC, becomes a JPEG.
 */
export const SHOWN_TYPES = ['image/jpeg', 'image/png', 'image/gif', 'image/webp']

export interface ImageSettings {
  /** 0 to 1 */
  quality: number
  /** Higher images are scaled down to it. */
  maxHeight: number
  /** A photo taken with the camera is also kept in the phone's library. */
  saveToPhotos: boolean
}

export interface PickerAnswer {
  assets?: PickedImage[]
  didCancel?: boolean
  errorCode?: string
}

/** Takes or picks one photo. */
export type OpenImagePicker = (
  source: 'camera' | 'library',
  settings: ImageSettings,
) => Promise<PickerAnswer>
