import { Pressable, View } from 'react-native'
import { getSportName } from '@/engine/utils/sportName'
import { Text } from '@/theme'
import { ActivityIcon } from '../ActivityIcon'
import { CoinsValue } from '../CoinsValue'
import { PointsIconGradient } from '../PointsIconGradient'
import { PointsValue } from '../PointsValue'
import { useCardLook } from '../useCardLook'
import type { CardRecord } from './cardRecord'
import { layout } from './layout'

export const ActivityFeedCard = (card: CardRecord<'activity'>) => {
  const { hasPointsFeature = true, isValid = false, payload, points } = card
  const { colors, own, styles, t, theme } = useCardLook()
  if (!payload.type) return null

  const sport = card.type.toLowerCase()
  const editionIcon = card.contextIcons?.({ isValid })[sport]
  const sportGradient = (card.isDark && card.darkGradient) || card.gradient || [colors.primary]
  const gradient = isValid ? sportGradient : theme.invalidGradient
  return (
    <Pressable onPress={card.onPressActivity} role="button" style={styles.container}>
      <PointsIconGradient
        gradientColors={editionIcon ? undefined : gradient}
        hasBonus={card.hasBonus}
        isContextIcon={Boolean(editionIcon)}
        styles={styles}
      >
        <View style={[styles.containerActivityIcon, editionIcon && { padding: 0 }]}>
          {editionIcon ?? <ActivityIcon color={colors.constWhite} type={sport} />}
        </View>
      </PointsIconGradient>
      <View style={layout.texts}>
        <Text style={[styles.activityTitle(isValid), own.activityTitle]}>
          {getSportName(card.type, t)}
        </Text>
        <Text style={[styles.activitySubtitle(isValid), own.activitySubtitle]}>
          {card.getActivityDescription({ activity: payload })}
        </Text>
      </View>
      <View style={layout.values}>
        {card.withCoins && (
          <CoinsValue isValid={isValid} points={points} styles={styles} theme={theme} />
        )}
        {hasPointsFeature && (
          <PointsValue
            appLanguage={card.appLanguage}
            isValid={isValid}
            points={points}
            pointsIcon={card.pointsIcon}
            textStyle={styles.points(isValid)}
            theme={theme}
          />
        )}
      </View>
    </Pressable>
  )
}
