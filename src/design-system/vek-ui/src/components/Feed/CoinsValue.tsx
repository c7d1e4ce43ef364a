import { View } from 'react-native'
import { CoinIcon } from '@/design-system/vek-rewards'
import { Text, type Theme } from '@/theme'
import type { FeedCardStyles } from './getStyles'

const POINTS_OF_A_COIN = 5

interface CoinsValueProps {
  points?: number
  isValid?: boolean
  styles: Pick<FeedCardStyles, 'coinsContainer' | 'points'>
  theme: Theme
}

/** Shows how many coins the points are worth. */
export const CoinsValue = ({
  points,
  isValid = true,
  styles,
  theme: { colors },
}: CoinsValueProps) => {
  const coins = Math.floor((points ?? NaN) / POINTS_OF_A_COIN)
  return (
    <View style={styles.coinsContainer}>
      <Text style={styles.points(isValid)}>{isValid && Number.isFinite(coins) ? coins : '-'}</Text>
      <CoinIcon color={isValid ? colors.coin : colors.disabledTab} style={{ marginTop: 3 }} />
    </View>
  )
}
