import { Image, Pressable, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { Gift } from '@/icons'
import { Text } from '@/theme'
import { PointsIconGradient } from '../PointsIconGradient'
import { useCardLook } from '../useCardLook'
import type { CardRecord } from './cardRecord'
import { layout } from './layout'
import { SuccessMark } from './SuccessMark'

export const RewardFeedCard = ({
  brand,
  hasScreen,
  imgLogo,
  offer,
  openScreen,
  resourceId,
}: CardRecord<'reward'>) => {
  const { colors, styles, t, theme } = useCardLook()
  const open = () =>
    openScreen(ScreenNames.REWARD_DETAILS, {
      id: resourceId,
      redeemed: true,
      pageViewType: 'Reward',
    })
  return (
    <Pressable
      disabled={!resourceId || !hasScreen(ScreenNames.REWARD_DETAILS)}
      onPress={open}
      role="button"
      style={styles.container}
    >
      <PointsIconGradient gradientColors={theme.rewardGradient} styles={styles}>
        <Gift color={colors.white} scale={1} />
      </PointsIconGradient>
      <View style={layout.rest}>
        <View style={styles.rowContainer}>
          <View style={styles.containerTitle}>
            <Text style={styles.rowTitle}>{t('feeds.reward.brand', { brand: brand ?? '' })}</Text>
            {offer ? <Text style={styles.rowSubtitle}>{t(offer)}</Text> : null}
          </View>
          <SuccessMark color={colors.primary} style={styles.successContainer} />
        </View>
        <View style={[styles.badgeContainer, layout.badge]}>
          <Image
            resizeMethod="resize"
            source={imgLogo ? { uri: imgLogo } : require('./assets/reward/rewards_default.png')}
            style={styles.rewardBadge}
          />
        </View>
      </View>
    </Pressable>
  )
}
