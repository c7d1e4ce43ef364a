import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { StyleSheet, View, type TextStyle } from 'react-native'
import { useSelector } from 'react-redux'
import { useTranslation } from '@/i18n'
import { getUserMeasurementSystem } from '@/state'
import { getThemeToken, gradientOf, readableOn, Text, useTheme } from '@/theme'

interface ProfileStatPillProps {
  type: string
  /** The number in the units in which it is shown. `display` is its formatted text. */
  value: number
  display: string
  gradient: readonly string[]
  /** Renders the icon in a colour that is readable on the pill. */
  icon: (color: string) => ReactNode
}

/** What an edition's theme can set for all pills. */
interface PillLook {
  gradient?: string[]
  color?: string
  contentStyle?: TextStyle
}

export const ProfileStatPill = ({ display, gradient, icon, type, value }: ProfileStatPillProps) => {
  const theme = useTheme()
  const t = useTranslation()
  const measurementSystem = useSelector(getUserMeasurementSystem)
  const look = getThemeToken<PillLook>(theme, 'profileItem', {})

  const isColored = value > 0
  const colors = gradientOf(
    isColored ? (look.gradient ?? gradient) : undefined,
    theme.colors.grey80,
  )
  // The icon and the text lie over the gradient's last colour.
  const markColor = readableOn(colors.at(-1)!)
  const label =
    type === 'distance'
      ? t(`profile.stats.units.${measurementSystem}`)
      : t(`profile.stats.${type}${value > 1 ? '_plural' : ''}`)
  return (
    <LinearGradient colors={colors} end={{ x: 0, y: 0 }} start={{ x: 1, y: 0 }} style={styles.pill}>
      <View style={styles.icon}>{icon(markColor)}</View>
      <Text
        adjustsFontSizeToFit
        numberOfLines={1}
        style={[
          theme.fontTitle4,
          styles.text,
          { color: (isColored && look.color) || markColor },
          look.contentStyle,
        ]}
      >
        {`${display || value} ${label} `}
      </Text>
    </LinearGradient>
  )
}

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    borderRadius: 100,
    flexDirection: 'row',
    height: 56,
    marginBottom: 8,
  },
  icon: {
    alignItems: 'center',
    height: 26,
    justifyContent: 'center',
    marginHorizontal: 20,
    width: 24,
  },
  text: { flex: 1, marginRight: 12 },
})
