import { Image, StyleSheet, type ImageProps } from 'react-native'
import { getThemeToken, toPoints, useTheme } from '@/theme'

/** An image that fills its parent. */
export const FullSizeImage = ({ style, ...props }: ImageProps) => (
  <Image {...props} style={[styles.full, style]} />
)

interface LogoImageProps extends ImageProps {
  width?: number
  height?: number
  large?: boolean
}

/** A logo in the size that the theme sets, unless `width` and `height` are given. */
export const LogoImage = ({ width, height, large, style, ...props }: LogoImageProps) => {
  const theme = useTheme()
  const size = {
    width: width || getSize(theme, 'width') || (large ? 141 : 88),
    height: height || getSize(theme, 'height') || (large ? 117 : 71),
  }
  return <Image {...props} style={[size, style]} />
}

const getSize = (theme: object, side: 'width' | 'height') =>
  toPoints(getThemeToken<number | string>(theme, `pageSlider.logoImage.${side}`, 0))[0]

const styles = StyleSheet.create({ full: { height: '100%', width: '100%' } })
