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

/** The coins that points are worth. */
export const CoinsValue = ({
  points,
  isValid = true,
  styles,
  theme: { colors },
}: CoinsValueProps) => (
  <View style={styles.coinsContainer}>
    <Text style={styles.points(isValid)}>
      {isValid && typeof points === 'number' ? Math.floor(points / POINTS_OF_A_COIN) : '-'}
    </Text>
    <CoinIcon color={isValid ? colors.coin : colors.disabledTab} style={{ marginTop: 3 }} />
  </View>
)
