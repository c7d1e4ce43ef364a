import type { ImagePickerAsset } from 'expo-image-picker'
import {
  SHOWN_TYPES,
  type ImageSettings,
  type OpenImagePicker,
  type PickedImage,
} from './imagePickerTypes'
import { overWindows } from './windows'

export const openImagePicker: OpenImagePicker = async (source, settings) => {
  const picker = await import('expo-image-picker')
  const options = { mediaTypes: 'images', quality: settings.quality } as const
  try {
    if (source === 'library') {
      const result = await overWindows(() => picker.launchImageLibraryAsync(options))
      return await answerWith(result, settings)
    }
    // Without this permission, iOS opens no camera. On Android the member has already been asked
    // for it, and is not asked again.
    const { granted } = await picker.requestCameraPermissionsAsync()
    if (!granted) return { errorCode: 'permission' }
    const result = await overWindows(() => picker.launchCameraAsync(options))
    if (settings.saveToPhotos && result.assets?.[0]) await saveToPhotos(result.assets[0].uri)
    return await answerWith(result, settings)
  } catch (error) {
    return { errorCode: (error as { code?: string }).code ?? 'others' }
  }
}

interface Result {
  canceled: boolean
  assets: ImagePickerAsset[] | null
}

const answerWith = async ({ assets, canceled }: Result, settings: ImageSettings) => ({
  didCancel: canceled,
  assets: await Promise.all((assets ?? []).map(asset => convert(asset, settings))),
})

/** Scales a high picture down, and turns one that not every browser shows into a JPEG. */
const convert = async (
  { fileName, height, mimeType: type, uri }: ImagePickerAsset,
  { maxHeight, quality }: ImageSettings,
): Promise<PickedImage> => {
  const name = fileName ?? undefined
  const isHigh = height > maxHeight
  if (!isHigh && type && SHOWN_TYPES.includes(type)) return { uri, type, fileName: name }
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator')
  const isPng = type === 'image/png'
  const context = ImageManipulator.manipulate(uri)
  const image = await (isHigh ? context.resize({ height: maxHeight }) : context).renderAsync()
  const saved = await image.saveAsync({
    compress: quality,
    format: isPng ? SaveFormat.PNG : SaveFormat.JPEG,
  })
  return {
    uri: saved.uri,
    type: isPng ? type : 'image/jpeg',
    fileName: isPng ? name : name?.replace(/\.\w+$/, '.jpg'),
  }
}

/** Never rejects, since the photo can be used even when it cannot be saved. */
const saveToPhotos = async (uri: string) => {
  try {
    const library = await import('expo-media-library')
    await library.requestPermissionsAsync(true)
    await library.Asset.create(uri)
  } catch (error) {
    console.warn('The photo was not saved to the library.', error)
  }
}
