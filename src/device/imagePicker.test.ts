import * as picker from 'expo-image-picker'
import { openImagePicker } from './imagePicker'

jest.mock('./windows', () => ({ overWindows: (open: () => unknown) => open() }))
jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }))
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: {
    manipulate: () => {
      let size = 'own size'
      const context = {
        resize: ({ height }: { height: number }) => {
          size = `${height} high`
          return context
        },
        renderAsync: async () => ({
          saveAsync: async ({ format }: { format: string }) => ({ uri: `${format}, ${size}` }),
        }),
      }
      return context
    },
  },
}))

test.each([
  ['IMG_1.HEIC', 'image/heic', 800, 'jpeg, own size', 'IMG_1.jpg', 'image/jpeg'],
  ['IMG_1.heif', 'image/heif', 801, 'jpeg, 800 high', 'IMG_1.jpg', 'image/jpeg'],
  ['one.png', 'image/png', 801, 'png, 800 high', 'one.png', 'image/png'],
  ['one.gif', 'image/gif', 800, 'file:///picked', 'one.gif', 'image/gif'],
])('%s (%s, %i high) is uploaded as %s', async (name, mimeType, height, uri, fileName, type) => {
  const assets = [{ uri: 'file:///picked', fileName: name, height, mimeType, width: 600 }]
  jest.mocked(picker.launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets })
  const settings = { maxHeight: 800, quality: 1, saveToPhotos: false }
  expect((await openImagePicker('library', settings)).assets).toEqual([{ uri, fileName, type }])
})
