import type { ImageSourcePropType } from 'react-native'
import type { Picture } from './contexts'

/** What an image element takes. */
export const toImageSource = (picture?: Picture): ImageSourcePropType | undefined =>
  typeof picture === 'string' ? { uri: picture } : picture
