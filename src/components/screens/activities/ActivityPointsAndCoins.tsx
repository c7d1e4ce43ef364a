import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CoinsIcon } from '@/design-system/vek-icons'
import { getCoins } from '@/engine/utils/activity'
import { useTranslation } from '@/i18n'
import { useTheme } from '@/theme'
import { ActivityDetailText } from './details/ActivityDetailText'

export interface FigureOptions {
  isValid?: boolean
  withCoins?: boolean
  withPoints?: boolean
  pointsIcon?: ReactNode
}

/** Shows the points and coins that an activity has earned, or dashes for a refused activity. */
export const ActivityPointsAndCoins = ({
  pointsValue = 0,
  isValid = true,
  withCoins = true,
  withPoints = true,
  pointsIcon,
}: FigureOptions & { pointsValue?: number }) => {
  const t = useTranslation()
  const { coinsColor, empty } = useTheme().feed.activityDetails.detail
  const figure = (value: number) => (
    <ActivityDetailText displayPointsValues style={!isValid && { color: empty.color }}>
      {isValid ? `${value} ` : '- '}
    </ActivityDetailText>
  )
  return (
    <View style={styles.figures}>
      {withCoins && (
        <View style={styles.figure}>
          {figure(getCoins(pointsValue))}
          <View aria-label={t('activity.coins')} role="img">
            <CoinsIcon color={isValid ? coinsColor : empty.iconColor} width={17} height={17} />
          </View>
        </View>
      )}
      {withPoints && (
        <View style={styles.figure}>
          {figure(pointsValue)}
          <View aria-label={t('user.points')} role="img">
            {pointsIcon}
          </View>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', gap: 8 },
  figure: { alignItems: 'center', flexDirection: 'row' },
})
