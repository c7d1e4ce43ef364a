import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTheme } from '@/theme'

interface AvatarPlaceholderProps {
  size?: number
  backgroundColor?: string
  children?: ReactNode
}

/** The circle behind a person's initials. */
export const AvatarPlaceholder = ({ size, backgroundColor, children }: AvatarPlaceholderProps) => {
  const { avatar } = useTheme()
  const side = size || avatar.size
  return (
    <View
      style={[
        styles.circle,
        {
          width: side,
          height: side,
          borderRadius: side,
          backgroundColor: backgroundColor || avatar.backgroundColor,
        },
      ]}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ circle: { justifyContent: 'center' } })
