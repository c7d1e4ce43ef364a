import { Image, type ImageResizeMode } from 'react-native'
import { getThemeToken, toPoints, useTheme } from '@/theme'

interface ChallengeBadgeImageProps {
  badgeUri: string
  /** `height` and `width` default to the theme's badge size. */
  height?: number
  width?: number
  resizeMode?: ImageResizeMode
}

export const ChallengeBadgeImage = ({
  badgeUri,
  height,
  width,
  resizeMode = 'cover',
}: ChallengeBadgeImageProps) => {
  const theme = useTheme()
  const usual = (side: string) =>
    toPoints(getThemeToken<number | string>(theme, `badge.${side}`, 100))[0]
  return (
    <Image
      resizeMode={resizeMode}
      source={{ uri: badgeUri }}
      style={{ height: height ?? usual('height'), width: width ?? usual('width') }}
    />
  )
}
