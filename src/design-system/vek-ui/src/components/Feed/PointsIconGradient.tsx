import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { gradientOf } from '@/theme'
import type { FeedCardStyles } from './getStyles'

interface PointsIconGradientProps {
  gradientColors?: readonly string[]
  children?: ReactNode
  /** Whether the item above is a bonus for this one. */
  hasBonus?: boolean
  /** Whether this item is a bonus for the one below. */
  isBonus?: boolean
  /** Whether the icon is the edition's own, which fills the box. */
  isContextIcon?: boolean
  styles: Pick<FeedCardStyles, 'icon' | 'iconContainer' | 'bonusLineTop' | 'bonusLineBottom'>
}

/**
 * The icon on the left of every card. A line connects it to that of the next card if one card is
 * the other's bonus.
 */
export const PointsIconGradient = ({
  gradientColors,
  children,
  hasBonus,
  isBonus,
  isContextIcon,
  styles,
}: PointsIconGradientProps) => (
  <View>
    {hasBonus && <View style={styles.bonusLineTop} />}
    <LinearGradient
      colors={gradientOf(gradientColors, 'transparent')}
      style={[styles.icon, styles.iconContainer, isContextIcon && { borderRadius: 0 }]}
    >
      <View style={{ width: 48, height: 48, alignItems: 'center', justifyContent: 'center' }}>
        {children}
      </View>
    </LinearGradient>
    {isBonus && <View style={styles.bonusLineBottom} />}
  </View>
)
