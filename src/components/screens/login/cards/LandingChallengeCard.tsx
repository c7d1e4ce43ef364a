import { View } from 'react-native'
import { ChallengeListCard } from '@/design-system/vek-ui'
import { withI18n, type WithI18n } from '@/state'
import type { LandingCardProps } from '../LandingSlide'

const Card = ({ cardParams, cover, t }: LandingCardProps & Pick<WithI18n, 't'>) => {
  const { cardTitle, challengeProviderLogo, objective, progression } = cardParams
  return (
    <View style={{ width: 280, height: 300 }}>
      <ChallengeListCard
        title={t(cardTitle)}
        multilineTitle
        backgroundUri={cover}
        logoUri={challengeProviderLogo}
        infos={[
          { title: t('ds-challenges.objective.title'), value: t(objective) },
          { title: t('ds-challenges.timeframe.time_left'), value: t(progression) },
        ]}
      />
    </View>
  )
}

export const LandingChallengeCard = withI18n(Card)
