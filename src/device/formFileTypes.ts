export interface PickedFile {
  /** URL on the device */
  uri: string
  name: string
  /** media type */
  type: string
  /** What a browser's picker gives. */
  file?: Blob
}

/** Adds a file to a form that is to be uploaded. */
export type AppendFile = (form: FormData, field: string, picked: PickedFile) => Promise<void>
