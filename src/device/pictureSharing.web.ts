import { isAndroid, isIOS } from '@/config/platform'
import type { CapturePicture, SharePicture } from './pictureSharingTypes'
import { simulate } from './simulation'

const FILE_NAME = 'picture.png'

/** Only the last picture is kept in memory. */
let lastFile: string | undefined

export const capturePicture: CapturePicture = async (view, { asBase64, height, width }) => {
  const { domToCanvas } = await import('modern-screenshot')
  const element = view as unknown as HTMLElement
  // Drawn at the picture's scale: one of the screen's size would be blurred by stretching.
  const drawn = await domToCanvas(element, { scale: width / element.getBoundingClientRect().width })

  // Stretches `drawn` to the exact size, since it may be a pixel short.
  const canvas = Object.assign(document.createElement('canvas'), { height, width })
  canvas.getContext('2d')?.drawImage(drawn, 0, 0, width, height)
  if (asBase64) return canvas.toDataURL('image/png').split(',')[1]
  const blob = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, 'image/png'))
  if (lastFile) URL.revokeObjectURL(lastFile)
  lastFile = blob ? URL.createObjectURL(blob) : undefined
  return lastFile
}

export const sharePicture: SharePicture = async request => {
  if ((__DEV__ || process.env.EXPO_PUBLIC_TEST_BUILD) && (isIOS || isAndroid)) {
    return simulate({ lastShare: request })
  }
  const { message, title, url = '' } = request
  const blob = await (await fetch(url)).blob()
  const files = [new File([blob], FILE_NAME, { type: 'image/png' })]
  if (navigator.canShare?.({ files })) {
    try {
      // On iPhones and Macs, some applications take only the text, and drop the picture.
      const isApple = /^(iP|Mac)/.test(navigator.platform)
      const texts = isApple ? undefined : { text: message ?? undefined, title }
      return await navigator.share({ files, ...texts })
    } catch (error) {
      // Browsers allow sharing only shortly after a press, and the capture has taken too long.
      if ((error as Error).name !== 'NotAllowedError') throw error
    }
  }
  Object.assign(document.createElement('a'), { download: FILE_NAME, href: url }).click()
}
