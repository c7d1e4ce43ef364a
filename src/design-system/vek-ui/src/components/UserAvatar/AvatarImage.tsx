import type { ReactNode } from 'react'
import { ImageBackground, StyleSheet } from 'react-native'
import { useTheme } from '@/theme'

interface AvatarImageProps {
  picture: string
  size?: number
  onError?: () => void
  /** Rendered on top of the picture. */
  children?: ReactNode
}

export const AvatarImage = ({ picture, size, onError, children }: AvatarImageProps) => {
  const { avatar } = useTheme()
  const side = size || avatar.size
  return (
    <ImageBackground
      source={{ uri: picture }}
      onError={onError}
      resizeMode="cover"
      style={[styles.frame, { width: side, height: side }]}
      imageStyle={{ borderRadius: side }}
    >
      {children}
    </ImageBackground>
  )
}

const styles = StyleSheet.create({ frame: { alignItems: 'flex-start' } })
