import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CardInfo, ChallengeListCard } from '@/design-system/vek-ui'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useSecondsInView } from '@/shell/navigation'
import { useWording } from '@/state'
import { getThemeToken, lightColors, useTheme } from '@/theme'
import { getTimeLeftText } from '../timeLeft'
import { useOpenChallenge } from '../useOpenChallenge'

const Card = ({ challenge }: { challenge: Challenge }) => {
  const theme = useTheme()
  const wording = useWording()
  const openChallenge = useOpenChallenge()

  const { t } = wording
  const { conditions, customTagColor, display, participants } = challenge
  const cardColor = (key: string) =>
    getThemeToken<string | undefined>(theme, `challenges.card.color.${key}`, undefined)
  const activeColor = cardColor('activeColorOnBlack') ?? theme.colors.primary

  const aim = challengeUtils.isInfinite(challenge)
    ? { title: t('challengeslist.infos.title.participants'), value: String(participants || '') }
    : {
        title: t('ds-challenges.objective.title'),
        value: challengeUtils.getLiteralObjective({
          conditions,
          objective: display?.objective,
          ...wording,
        }),
      }
  return (
    <View style={styles.room}>
      <ChallengeListCard
        backgroundColor={cardColor('backgroundColor')}
        backgroundUri={display?.indexCover || display?.cover}
        infos={[
          { ...aim, valueColor: activeColor },
          <Countdown key="time" activeColor={activeColor} timeframe={challenge.timeframe} />,
        ]}
        isSpringImmediate
        logoUri={display?.badge}
        onPress={() => openChallenge(challenge)}
        subtitle={display?.excerpt}
        tag={{
          text: display?.type,
          // Takes the light theme's grey in dark mode too: the dark theme's is too light behind
          // white text.
          bgColor: customTagColor || lightColors.grey80,
          padding: '4px 10px',
          borderRadius: 8,
        }}
        title={display?.title ?? ''}
      />
    </View>
  )
}

/** The card of an open or finished challenge. It counts down while its screen is in view. */
export const LargeChallengeCard = memo(Card)

const Countdown = ({
  activeColor,
  timeframe,
}: Pick<Challenge, 'timeframe'> & { activeColor: string }) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const readStatus = () => challengeUtils.getChallengeTimeframeStatus(timeframe)
  const readTime = () => getTimeLeftText(timeframe, t)
  // The state changes only when the text does, so most seconds do not render this component again.
  const [, setShown] = useState(() => readStatus() + readTime())
  useSecondsInView(() => setShown(readStatus() + readTime()))

  const status = readStatus()
  return (
    <CardInfo
      title={t(
        status === 'future'
          ? 'ds-challenges.timeframe.start_in'
          : 'ds-challenges.timeframe.time_left',
      )}
      value={readTime()}
      valueColor={status === 'current' ? activeColor : colors.constGrey60}
    />
  )
}

const styles = StyleSheet.create({
  room: { height: 396, paddingBottom: 20, paddingHorizontal: 20 },
})
