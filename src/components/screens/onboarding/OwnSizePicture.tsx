import { Image, useWindowDimensions } from 'react-native'
import { toImageSource, type Picture } from '@/shell/contexts'

/** Packaged pictures hold three dots for each point. */
const DENSITY = 3

/** An address tells no size. */
const USUAL = 600

/** A picture at the size that it was drawn for, as far as the window is wide. */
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
