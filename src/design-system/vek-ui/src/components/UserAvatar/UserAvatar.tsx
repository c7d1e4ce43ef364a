import type { ReactElement } from 'react'
import type { TextStyle } from 'react-native'
import { firstCharacter } from '@/engine/utils/firstCharacter'
import { readableOn, Text, toPoints, useTheme } from '@/theme'
import { usePicture } from '../Avatar/usePicture'
import { AvatarImage } from './AvatarImage'
import { AvatarPlaceholder } from './AvatarPlaceholder'

interface UserAvatarProps {
  /** URL of the person's picture. */
  picture?: string
  initials?: string
  /** Without `initials`, they are made from the names. */
  firstName?: string
  lastName?: string
  size?: number
  fontSize?: number | string
  fontColor?: string
  fontWeight?: TextStyle['fontWeight']
  backgroundColor?: string
  /** Rendered on top of the picture, or before the initials. */
  children?: ReactElement
}

/** A person's picture, or the initials in a circle. Renders nothing if both are missing. */
export const UserAvatar = ({
  picture = '',
  initials,
  firstName,
  lastName,
  size,
  fontSize,
  fontColor,
  fontWeight,
  backgroundColor,
  children,
}: UserAvatarProps) => {
  const { avatar } = useTheme()
  const { isShown, onError } = usePicture(picture)
  if (isShown) {
    return (
      <AvatarImage picture={picture} size={size} onError={onError}>
        {children}
      </AvatarImage>
    )
  }
  const text = initials || firstCharacter(firstName) + firstCharacter(lastName)
  if (!text) return null
  return (
    <AvatarPlaceholder size={size} backgroundColor={backgroundColor}>
      {children}
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={{
          width: '100%',
          textAlign: 'center',
          fontFamily: avatar.fontFamily,
          fontSize: toPoints(fontSize || USUAL_FONT_SIZE)[0],
          color: fontColor || (backgroundColor ? readableOn(backgroundColor) : avatar.fontColor),
          fontWeight: fontWeight || avatar.fontWeight,
        }}
      >
        {text}
      </Text>
    </AvatarPlaceholder>
  )
}

const USUAL_FONT_SIZE = 30
