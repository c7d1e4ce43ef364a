import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { Wheelchair } from '@/design-system/vek-icons'
import { ActivityIcon } from '@/design-system/vek-ui/feed'
import { charUtils, displayUtils } from '@/engine/utils'
import { Distance, Thunder } from '@/icons'
import { AppContext } from '@/shell/contexts'
import { getActivitiesType, getUserMeasurementSystem, useLocale } from '@/state'
import { getThemeToken, useTheme, useThemeContext } from '@/theme'
import type { StatsRow } from '@/utils/members'
import { ProfileStatPill } from './ProfileStatPill'

/** One figure of a profile, in the units of the member who looks at it. */
export const ProfileStatItem = ({ darkGradient, gradient, type, value }: StatsRow) => {
  const theme = useTheme()
  const { isDark } = useThemeContext()
  const ownIcon = useContext(AppContext)?.profileContextIcons?.[type]
  const sports = useSelector(getActivitiesType)
  const locale = useLocale()
  const measurementSystem = useSelector(getUserMeasurementSystem)

  const isKnown = sums.includes(type) || sports?.includes(type)
  if (!isKnown || countedInSteps.includes(type)) return null

  const shown =
    type === 'distance'
      ? displayUtils.formatDistanceWithMeasurementSystem({ distance: value, measurementSystem })
      : value
  const ofTheme = (key: string) => getThemeToken<string[] | undefined>(theme, key, undefined)
  const key = themeGradients[type]
  const usual = key ? (isDark && ofTheme(`${key}-dark`)) || ofTheme(key) : undefined
  return (
    <ProfileStatPill
      display={charUtils.formatNumber(Number.isNaN(shown) ? undefined : shown, { locale })}
      gradient={(isDark && darkGradient) || gradient || usual || theme.platformGradient}
      icon={color => (ownIcon ? ownIcon({ color, isValid: value > 0 }) : drawIcon(type, color))}
      type={type}
      value={shown}
    />
  )
}

const sums = ['points', 'distance', 'steps', 'pushes']

/** These sports have no row, since the rows of steps and pushes already include them. */
const countedInSteps = ['walking', 'wheelchair']

const themeGradients: Partial<Record<string, string>> = {
  points: 'pointsProfileGradient',
  distance: 'distanceProfileGradient',
  steps: 'walkingGradient',
}

const drawIcon = (type: string, color: string) => {
  switch (type) {
    case 'points':
      return <Thunder color={color} scale={1.8} style={styles.raised} />
    case 'distance':
      return <Distance color={color} style={styles.raised} />
    case 'pushes':
      return <Wheelchair color={color} scale={1} style={styles.raised} />
    default:
      return <ActivityIcon color={color} type={type} />
  }
}

const styles = StyleSheet.create({ raised: { top: -2 } })
