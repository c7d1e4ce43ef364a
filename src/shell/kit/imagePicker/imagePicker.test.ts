import type { PickerAnswer } from '@/device/imagePickerTypes'

const mockAnswers: Record<string, string> = {}
const mockOpen = jest.fn<Promise<PickerAnswer>, [source: string]>()
const mockSystem = { androidVersion: 32 }

jest.mock('@/config/platform', () => ({ isAndroid: true }))
jest.mock('@/device/imagePicker', () => ({
  openImagePicker: (source: string) => mockOpen(source),
}))
jest.mock('@/device/androidPermissions', () => ({
  get androidVersion() {
    return mockSystem.androidVersion
  },
  askPermission: async (name: string) => mockAnswers[name],
  askPermissions: async () => mockAnswers,
}))

import { selectImageFromGallery, startCamera } from './imagePicker'
import { requestAndroidMultiplePermissions } from './permissions'

const CAMERA = 'android.permission.CAMERA'
const STORAGE = 'android.permission.WRITE_EXTERNAL_STORAGE'
const [first, second] = [{ uri: 'file:///1.jpg' }, { uri: 'file:///2.jpg' }]

beforeEach(() => {
  Object.assign(mockAnswers, { [CAMERA]: 'granted', [STORAGE]: 'granted' })
  mockOpen.mockReset().mockResolvedValue({ assets: [first] })
})

test.each<[PickerAnswer, unknown]>([
  [{ didCancel: true, errorCode: 'others' }, 'Canceled by user'],
  [{ errorCode: 'camera_unavailable', assets: [first] }, 'camera_unavailable'],
  [{ assets: [] }, 'Error handling response'],
  [{}, 'Error handling response'],
])('%j fails', async (answer, reason) => {
  mockOpen.mockResolvedValue(answer)
  await expect(startCamera()).rejects.toBe(reason)
})

test('the first of several pictures is taken', async () => {
  mockOpen.mockResolvedValue({ assets: [first, second] })
  await expect(selectImageFromGallery()).resolves.toBe(first)
})

test('without its permission the camera stays closed', async () => {
  mockAnswers[CAMERA] = 'never_ask_again'
  await expect(startCamera()).rejects.toBeUndefined()
  expect(mockOpen).not.toHaveBeenCalled()
})

test('newer systems need no permission to show the photos', async () => {
  mockAnswers[STORAGE] = 'never_ask_again'
  await expect(selectImageFromGallery()).rejects.toBeUndefined()
  mockSystem.androidVersion = 33
  await expect(selectImageFromGallery()).resolves.toBe(first)
})

test('several permissions fail with the refused ones', async () => {
  await expect(requestAndroidMultiplePermissions([CAMERA, STORAGE])).resolves.toBe(true)
  mockAnswers[STORAGE] = 'denied'
  await expect(requestAndroidMultiplePermissions([CAMERA, STORAGE])).rejects.toEqual([STORAGE])
})
