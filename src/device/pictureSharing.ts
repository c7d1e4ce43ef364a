import { PixelRatio } from 'react-native'
import type { ShareSingleOptions } from 'react-native-share'
import { getBuildValue } from '@/config/build'
import { isIOS } from '@/config/platform'
import type { CapturePicture, SharePicture } from './pictureSharingTypes'
import { overWindows } from './windows'

// Both libraries are loaded at the first share.

export const capturePicture: CapturePicture = (view, { asBase64, height, width }) => {
  const { captureRef } =
    require('react-native-view-shot') as typeof import('react-native-view-shot')
  // iOS counts in points, Android in pixels.
  const unit = isIOS ? PixelRatio.get() : 1
  return captureRef(view, {
    format: 'png',
    height: height / unit,
    result: asBase64 ? 'base64' : 'tmpfile',
    width: width / unit,
  })
}

export const sharePicture: SharePicture = async ({ message, social, ...request }) => {
  const { default: Share } = require('react-native-share') as typeof import('react-native-share')
  const content = { ...request, message: message ?? undefined, type: 'image/png' }
  if (!social) {
    await overWindows(() => Share.open(content))
    return
  }
  const appId = social === 'instagramstories' ? getBuildValue('FACEBOOK_APP_ID') : undefined
  await Share.shareSingle({ ...content, appId, social } as ShareSingleOptions)
}
