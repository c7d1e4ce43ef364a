import {
  SHOWN_TYPES,
  type ImageSettings,
  type OpenImagePicker,
  type PickedImage,
} from './imagePickerTypes'

/** The browser's file dialog. On a phone it offers the camera where one is asked for. */
export const openImagePicker: OpenImagePicker = async (source, settings) => {
  const file = await askForFile(source)
  return file ? { assets: [await convert(file, settings)] } : { didCancel: true }
}

const askForFile = (source: 'camera' | 'library') =>
  new Promise<File | undefined>(resolve => {
    const input = document.createElement('input')
    input.type = 'file'
    input.accept = 'image/*'
    if (source === 'camera') input.capture = 'environment'
    input.onchange = input.oncancel = () => {
      input.remove()
      resolve(input.files?.[0])
    }
    // While the dialog is open, Safari can discard an input that is not in the page.
    input.hidden = true
    document.body.append(input)
    input.click()
  })

const convert = async (file: File, settings: ImageSettings): Promise<PickedImage> => {
  const drawn = await draw(file, settings).catch(() => undefined)
  const content = drawn ?? file
  const extension = `.${content.type.split('/')[1]}`
  return {
    uri: URL.createObjectURL(content),
    type: content.type,
    fileName: drawn ? file.name.replace(/\.\w+$/, extension) : file.name,
    file: content,
  }
}

/** Returns `undefined` when the image can stay as it is. Rejects when the browser cannot read it. */
const draw = async (file: File, { maxHeight, quality }: ImageSettings) => {
  const image = await createImageBitmap(file)
  const isShown = SHOWN_TYPES.includes(file.type)
  if (image.height <= maxHeight && isShown) return
  const canvas = document.createElement('canvas')
  canvas.height = Math.min(image.height, maxHeight)
  canvas.width = Math.round((image.width * canvas.height) / image.height)
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height)
  return new Promise<Blob | undefined>(resolve =>
    canvas.toBlob(blob => resolve(blob ?? undefined), isShown ? file.type : 'image/jpeg', quality),
  )
}
