import type { ComponentProps } from 'react'
import { firstCharacter } from '@/engine/utils/firstCharacter'
import { Avatar } from './Avatar'

type LetterAvatarProps = Pick<
  ComponentProps<typeof Avatar>,
  'title' | 'source' | 'size' | 'overlayColor' | 'onPress'
>

/** A picture, or the first letter of a title. */
export const LetterAvatar = ({ title, ...rest }: LetterAvatarProps) => (
  <Avatar {...rest} title={firstCharacter(title)} accessibilityLabel={title} />
)
