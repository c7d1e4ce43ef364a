import { memo, type ComponentType } from 'react'
import {
  Challenges,
  Cycling,
  Rewards,
  Running,
  Skiing,
  Swimming,
  Thunder,
  Walking,
  Workout,
} from '@/icons'
import type { IconProps } from '@/icons/icon'
import { withTheme, type Theme } from '@/theme'

interface ActivityIconProps extends IconProps {
  /** Activity or item type. */
  type: string
  theme: Theme
}

interface Look {
  Icon: ComponentType<IconProps>
  /** In the primary colour instead of the icon's own. */
  isPrimary?: boolean
  scale?: number
}

const looks = new Map<string, Look>([
  ['running', { Icon: Running }],
  ['cycling', { Icon: Cycling }],
  ['reward', { Icon: Rewards, isPrimary: true, scale: 0.8 }],
  ['walking', { Icon: Walking }],
  ['steps', { Icon: Walking }],
  ['skiing', { Icon: Skiing }],
  ['swimming', { Icon: Swimming }],
  ['activity', { Icon: Thunder, isPrimary: true }],
  ['challenge', { Icon: Challenges, isPrimary: true }],
])

const LibraryIcon = ({ type, theme, ...rest }: ActivityIconProps) => {
  const { Icon, isPrimary, ...look }: Look = looks.get(type.toLowerCase()) ?? { Icon: Workout }
  const { color = isPrimary ? theme.colors.primary : undefined, scale = look.scale } = rest
  return <Icon {...rest} color={color} scale={scale} />
}

/** Shows an icon from the icon library. For the drawings of sports, use the feed's `ActivityIcon`. */
export const ActivityIcon = withTheme(memo(LibraryIcon))
