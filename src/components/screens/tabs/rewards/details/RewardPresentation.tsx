import { Image, Pressable, useWindowDimensions, View } from 'react-native'
import { RewardLogo, rewardsDefault } from '@/design-system/vek-rewards'
import { charUtils } from '@/engine/utils'
import type { Reward } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { HtmlWebView } from '@/shell/kit/HtmlWebView/HtmlWebView'
import { makeStyles, Text } from '@/theme'

interface RewardPresentationProps {
  reward: Reward
  onWebsitePress: (website: string) => void
}

/** Shows a reward's cover, logo, title and description. */
export const RewardPresentation = ({ onWebsitePress, reward }: RewardPresentationProps) => {
  const styles = useStyles()
  const t = useTranslation()
  const { height } = useWindowDimensions()
  const { descriptionV3, img_single: cover, website } = reward
  const title = charUtils.stripHTML(reward.title)
  return (
    <View style={styles.page}>
      <Image
        source={cover ? { uri: cover } : rewardsDefault}
        style={[styles.cover, { height: Math.trunc(height / 2) }]}
      />
      <View style={styles.underCover}>
        <View style={styles.side} />
        <RewardLogo reward={reward} rim={4} size={LOGO} style={styles.logo} />
        <View style={styles.side}>
          {website ? (
            <Pressable
              hitSlop={10}
              onPress={() => onWebsitePress(website)}
              role="link"
              style={styles.pill}
            >
              <Text style={styles.pillText}>{t('global.toWebsite')}</Text>
            </Pressable>
          ) : null}
        </View>
      </View>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {descriptionV3 ? (
        <View style={styles.description}>
          <HtmlWebView content={descriptionV3} title={title} />
        </View>
      ) : null}
    </View>
  )
}

const LOGO = 130

const useStyles = makeStyles(({ colors, fontBold, fontColor, fontTitle3 }) => ({
  // Leaves space at the end of the page, where `RedeemButton` covers it.
  page: { paddingBottom: 150 },
  cover: { backgroundColor: colors.grey40, width: '100%' },
  underCover: { flexDirection: 'row', paddingHorizontal: 8 },
  side: { alignItems: 'flex-end', flex: 1, paddingTop: 10 },
  logo: { marginTop: -LOGO / 2 },
  pill: {
    backgroundColor: colors.grey20,
    borderRadius: 16,
    maxWidth: '100%',
    paddingHorizontal: 10,
    paddingVertical: 7,
  },
  pillText: { ...fontBold, color: fontColor.primary, fontSize: 12, textAlign: 'center' },
  title: {
    ...fontTitle3,
    color: fontColor.primary,
    marginHorizontal: 20,
    marginVertical: 10,
    textAlign: 'center',
  },
  description: { marginHorizontal: 20 },
}))
