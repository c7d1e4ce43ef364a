import { Image, useWindowDimensions } from 'react-native'
import { toImageSource, type Picture } from '@/shell/contexts'

/** Bundled pictures have three pixels for each point. */
const DENSITY = 3

/** The assumed width and height of a picture with a URL, since its size is unknown. */
const USUAL = 600

/** A picture in the size for which it was made, but never wider than the window. */
export const OwnSizePicture = ({ picture }: { picture: Picture }) => {
  const room = useWindowDimensions().width
  const source = toImageSource(picture)
  const file = typeof source === 'number' ? Image.resolveAssetSource(source) : source
  const { width = USUAL, height = USUAL } = (file ?? {}) as { width?: number; height?: number }
  const shown = Math.min(width / DENSITY, room)
  return (
    <Image
      aria-hidden
      resizeMode="contain"
      source={source}
      style={{ width: shown, height: (shown * height) / width }}
    />
  )
}
