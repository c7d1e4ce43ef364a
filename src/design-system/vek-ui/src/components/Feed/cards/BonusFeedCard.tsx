import { View } from 'react-native'
import { i18n } from '@/i18n'
import { BonusStar } from '@/icons'
import { deepenedOn, Text } from '@/theme'
import { CoinsValue } from '../CoinsValue'
import { PointsIconGradient } from '../PointsIconGradient'
import { PointsValue } from '../PointsValue'
import { useCardLook } from '../useCardLook'
import type { CardRecord } from './cardRecord'
import { layout } from './layout'

export const BonusFeedCard = ({
  bonusName,
  hasPointsFeature = true,
  points,
  pointsIcon,
  withCoins,
}: CardRecord<'bonus'>) => {
  const { colors, own, styles, t, theme } = useCardLook()
  const titleKey = `feed.bonus.${bonusName?.toLowerCase()}`
  return (
    <View style={styles.container}>
      <PointsIconGradient gradientColors={theme.rewardGradient} isBonus styles={styles}>
        <BonusStar color={colors.white} scale={1} />
      </PointsIconGradient>
      <View style={layout.texts}>
        {bonusName ? (
          <Text
            style={[
              styles.rowTitle,
              { color: deepenedOn(colors.white, colors.orange) },
              own.rowTitle,
            ]}
          >
            {i18n.exists(titleKey) ? t(titleKey) : bonusName}
          </Text>
        ) : null}
      </View>
      <View style={layout.values}>
        {withCoins && <CoinsValue points={points} styles={styles} theme={theme} />}
        {hasPointsFeature && (
          <PointsValue
            isValid
            points={points}
            pointsIcon={pointsIcon}
            textStyle={styles.points(true)}
            theme={theme}
          />
        )}
      </View>
    </View>
  )
}
