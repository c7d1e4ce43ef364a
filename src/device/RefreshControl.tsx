import { RefreshControl as Pull } from 'react-native'
import type { RefreshControlProps } from './refreshControlTypes'

/** The pull-to-refresh control of a list. */
export const RefreshControl = ({
  buttonPosition: _position,
  color,
  ground,
  label: _label,
  ...props
}: RefreshControlProps) => (
  <Pull
    {...props}
    colors={color ? [color] : undefined}
    progressBackgroundColor={ground}
    tintColor={color}
  />
)
