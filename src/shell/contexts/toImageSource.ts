import type { ImageSourcePropType } from 'react-native'
import type { Picture } from './contexts'

/** Converts a picture to the `source` of an `Image`. */
export const toImageSource = (picture?: Picture): ImageSourcePropType | undefined =>
  typeof picture === 'string' ? { uri: picture } : picture
