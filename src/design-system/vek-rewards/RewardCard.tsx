import { memo } from 'react'
import { Image, View, type ImageSourcePropType } from 'react-native'
import { charUtils } from '@/engine/utils'
import type { RatedReward } from '@/engine/utils/records'
import { makeStyles, Text } from '@/theme'
import { RewardLogo } from './RewardLogo'
import { Value } from './Value'

/** The cover for a reward without one. */
export const rewardsDefault: ImageSourcePropType = require('@/assets/img/rewards/rewards_default.png')

interface RewardCardProps {
  reward?: RatedReward
  appLanguage?: string | null
}

const Card = ({ appLanguage, reward }: RewardCardProps) => {
  const styles = useStyles()
  if (!reward) return null
  return (
    <View style={styles.card}>
      <Image
        resizeMethod="resize"
        source={reward.img_single ? { uri: reward.img_single } : rewardsDefault}
        style={styles.cover}
      />
      <RewardLogo reward={reward} rim={2} size={LOGO} style={styles.logo} />
      <View style={styles.description}>
        <Text numberOfLines={3} style={styles.title}>
          {charUtils.stripHTML(reward.title)}
        </Text>
        <Value appLanguage={appLanguage} reward={reward} />
      </View>
    </View>
  )
}

/** A tile of the rewards catalogue. The grid around it sets its width and handles presses. */
export const RewardCard = memo(Card)

const COVER = 160
const LOGO = 64

const useStyles = makeStyles(({ colors, fontBold, fontColor }) => ({
  card: {
    backgroundColor: colors.white,
    borderColor: colors.grey40,
    borderRadius: 10,
    borderWidth: 1,
    flexGrow: 1,
    overflow: 'hidden',
  },
  cover: { backgroundColor: colors.grey20, height: COVER, width: '100%' },
  logo: { alignSelf: 'center', position: 'absolute', top: COVER - LOGO / 2 },
  description: {
    alignItems: 'center',
    flexGrow: 1,
    gap: 4,
    justifyContent: 'space-between',
    minHeight: 130,
    paddingBottom: 12,
    paddingHorizontal: 8,
    paddingTop: LOGO / 2 + 6,
  },
  title: {
    ...fontBold,
    color: fontColor.primary,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
  },
}))
