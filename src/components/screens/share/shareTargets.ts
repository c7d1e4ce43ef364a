import { getValueFromDeviceType, PlatformOSConstants } from '@/config/platform'
import type { PackageIdentifiers } from '@/device/installedAppsTypes'
import type { PictureRequest } from '@/device/pictureSharingTypes'
import type { SocialIconName } from './SocialIcons'

export const imageTypes = {
  LANDSCAPE: 'landscape',
  PORTRAIT: 'portrait',
  SQUARE: 'square',
} as const

export type ImageType = (typeof imageTypes)[keyof typeof imageTypes]

export interface ShareTarget {
  /** A translation key. */
  title: string
  /** The target's name in analytics. */
  name: string
  icon: { name: SocialIconName; params?: { color: string } }
  /** The size of the picture, in pixels. */
  width: number
  height: number
  /** `undefined` if the target needs no application. */
  packageIdentifiers?: PackageIdentifiers
  /** The systems on which the target takes a data URL in place of a file. */
  base64Image?: readonly string[]
  /** Called without arguments to read only the `imageFormat`. */
  shareOptions: (image?: string, text?: string) => PictureRequest & { imageFormat: ImageType }
}

const instagram = {
  icon: { name: 'Instagram' },
  packageIdentifiers: { android: 'com.instagram.android', ios: 'instagram://' },
} as const

const black = { color: '#000000' }

/** Returns the text on Android only: iOS would share the text and drop the picture. */
const onAndroid = (text?: string) => getValueFromDeviceType<string | null | undefined>(text, null)

const targets = {
  INSTAGRAM_STORIES: {
    ...instagram,
    title: 'ds-share.social.instagramStories',
    name: 'Instagram stories',
    width: 1080,
    height: 1920,
    shareOptions: image => ({
      social: 'instagramstories',
      method: 'shareBackgroundImage',
      backgroundImage: image,
      imageFormat: imageTypes.PORTRAIT,
    }),
  },
  INSTAGRAM_POST: {
    ...instagram,
    title: 'ds-share.social.instagramPost',
    name: 'Instagram post',
    width: 800,
    height: 800,
    base64Image: [PlatformOSConstants.IOS],
    shareOptions: (image, text) => ({
      social: 'instagram',
      filename: image,
      url: image,
      message: text,
      imageFormat: imageTypes.SQUARE,
    }),
  },
  FACEBOOK: {
    title: 'ds-share.social.facebook',
    name: 'Facebook',
    icon: { name: 'Facebook', params: black },
    width: 1200,
    height: 800,
    packageIdentifiers: { android: 'com.facebook.katana', ios: 'fb://' },
    shareOptions: (image, text) => ({
      social: 'facebook',
      url: image,
      message: onAndroid(text),
      imageFormat: imageTypes.LANDSCAPE,
    }),
  },
  TWITTER: {
    title: 'ds-share.social.twitter',
    name: 'Twitter',
    icon: { name: 'Twitter', params: black },
    width: 675,
    height: 1200,
    packageIdentifiers: { android: 'com.twitter.android', ios: 'twitter://' },
    shareOptions: (image, text) => ({
      // On iOS, the library would open a composer that current versions of the system leave empty.
      social: getValueFromDeviceType<'twitter' | undefined>('twitter', undefined),
      url: image,
      message: onAndroid(text),
      imageFormat: imageTypes.PORTRAIT,
    }),
  },
  OTHER: {
    title: 'global.other',
    name: 'Other',
    icon: { name: 'HorizontalActionDots' },
    width: 1200,
    height: 800,
    shareOptions: (image, text) => ({
      url: image,
      title: text,
      message: onAndroid(text),
      imageFormat: imageTypes.LANDSCAPE,
    }),
  },
} satisfies Record<string, ShareTarget>

export type ShareTargetKey = keyof typeof targets

/** In the order of the share list. */
export const ShareTargets: Readonly<Record<ShareTargetKey, ShareTarget>> = targets
