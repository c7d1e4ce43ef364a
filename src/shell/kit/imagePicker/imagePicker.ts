import { isAndroid } from '@/config/platform'
import { androidVersion } from '@/device/androidPermissions'
import { openImagePicker } from '@/device/imagePicker'
import type { PickedImage } from '@/device/imagePickerTypes'
import { requestAndroidPermission } from './permissions'

export type { PickedImage }

/** Takes a photo. Rejects when there is none, with the reason. */
export const startCamera = async (): Promise<PickedImage> => {
  if (isAndroid) {
    await requestAndroidPermission({ permissionName: 'android.permission.CAMERA' })
  }
  return pickFrom('camera')
}

/** Lets the member choose a photo. Rejects when there is none, with the reason. */
export const selectImageFromGallery = async (): Promise<PickedImage> => {
  // From Android 13, the system's photo picker needs no permission.
  if (isAndroid && androidVersion < 33) {
    await requestAndroidPermission({ permissionName: 'android.permission.WRITE_EXTERNAL_STORAGE' })
  }
  return pickFrom('library')
}

const settings = { quality: 1, maxHeight: 800, saveToPhotos: true }

const pickFrom = async (source: 'camera' | 'library') => {
  const { assets, didCancel, errorCode } = await openImagePicker(source, settings)
  if (didCancel) return Promise.reject('Canceled by user')
  if (errorCode) return Promise.reject(errorCode)
  return assets?.[0] ?? Promise.reject('Error handling response')
}
