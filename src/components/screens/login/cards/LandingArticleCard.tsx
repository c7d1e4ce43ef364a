import { withI18n, type WithI18n } from '@/state'
import { Text, useTheme } from '@/theme'
import type { LandingCardProps } from '../LandingSlide'
import { CardFrame, useCardTextColor } from './CardFrame'

const Card = ({ cardParams, cover, t }: LandingCardProps & Pick<WithI18n, 't'>) => {
  const { fontBold } = useTheme()
  const color = useCardTextColor()
  return (
    <CardFrame cover={cover}>
      <Text
        numberOfLines={2}
        style={[fontBold, { color, fontSize: 20, lineHeight: 26, padding: 16 }]}
      >
        {t(cardParams.cardTitle)}
      </Text>
    </CardFrame>
  )
}

export const LandingArticleCard = withI18n(Card)
