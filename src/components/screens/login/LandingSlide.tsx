import type { ComponentType } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { withI18n, type WithI18n } from '@/state'
import { Text, useTheme } from '@/theme'
import { LandingActivityCard } from './cards/LandingActivityCard'
import { LandingArticleCard } from './cards/LandingArticleCard'
import { LandingChallengeCard } from './cards/LandingChallengeCard'
import { LandingImageCard } from './cards/LandingImageCard'
import { LandingRewardCard } from './cards/LandingRewardCard'
import type { CardParams } from './landingSlides'
import { getLoginColors } from './loginTheme'

export interface LandingCardProps {
  cardParams: CardParams
  /** The URL of a picture. */
  cover?: string
}

const cards: Partial<Record<string, ComponentType<LandingCardProps>>> = {
  ChallengeCard: LandingChallengeCard,
  RewardCard: LandingRewardCard,
  ArticleCard: LandingArticleCard,
  ActivityCard: LandingActivityCard,
  ImageCard: LandingImageCard,
}

interface LandingSlideProps extends Pick<WithI18n, 't'> {
  cardComponentName?: string
  cardParams?: CardParams
  cover: string
  /** Translation key. */
  title: string
  titleStyle?: StyleProp<TextStyle>
}

/** An example of what the application offers, with a caption. */
const Slide = ({
  cardComponentName = '',
  cardParams = {},
  cover,
  t,
  title,
  titleStyle,
}: LandingSlideProps) => {
  const theme = useTheme()
  const Card = Object.hasOwn(cards, cardComponentName) ? cards[cardComponentName] : undefined
  return (
    <View style={styles.page}>
      {Card && <Card cardParams={cardParams} cover={cover} />}
      <Text
        style={[
          theme.fontBold,
          styles.caption,
          { color: getLoginColors(theme).textColor },
          titleStyle,
        ]}
      >
        {t(title)}
      </Text>
    </View>
  )
}

export const LandingSlide = withI18n(Slide)

const styles = StyleSheet.create({
  page: { height: '100%', alignItems: 'center', justifyContent: 'flex-end' },
  caption: { fontSize: 20, marginTop: '8%', maxWidth: '80%', textAlign: 'center' },
})
