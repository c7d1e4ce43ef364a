import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { gradientOf, readableOn, useTheme } from '@/theme'
import { getActivityDrawing } from './getActivityDrawing'

interface ActivityIconProps {
  /** Activity type in lower case. */
  type: string
  color?: string
  isValid?: boolean
  /** Renders the icon in a circle of `size`. Otherwise it fills its parent. */
  withWrapper?: boolean
  /** Colours of the circle of a valid activity, from the top. */
  gradient?: readonly string[]
  size?: number
}

/** The icon of a sport, with or without a circle. */
export const ActivityIcon = memo(
  ({ type, color, isValid = true, withWrapper, gradient, size = 48 }: ActivityIconProps) => {
    const { activities, colors } = useTheme()
    const Drawing = getActivityDrawing({ type })
    const grounds = gradientOf(isValid ? gradient : activities.invalid.bg, colors.primary)
    // In dark mode, `activities.color` is dark and would be invisible on the dark circles of the
    // sports.
    const validColor = withWrapper ? readableOn(grounds[1]) : activities.color
    const drawing = (
      <Drawing
        color={color ?? (isValid ? validColor : activities.invalid.color)}
        width="100%"
        height="100%"
      />
    )
    if (!withWrapper) return drawing
    return (
      <LinearGradient
        colors={grounds}
        style={{
          width: size,
          height: size,
          borderRadius: size / 2,
          padding: size / 4,
          alignItems: 'center',
          justifyContent: 'center',
          overflow: 'hidden',
        }}
      >
        {drawing}
      </LinearGradient>
    )
  },
)
ActivityIcon.displayName = 'ActivityIcon'
