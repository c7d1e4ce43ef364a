import { LinearGradient } from 'expo-linear-gradient'
import { Image, Pressable, StyleSheet } from 'react-native'
import { dayjs } from '@/config/dates'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { BoldText, RegularText } from '@/shell/ui'
import { useTheme } from '@/theme'
import { withCapital } from '@/utils/text'
import { ChallengeBadgeImage } from '../page/ChallengeBadgeImage'
import { useOpenChallenge } from '../useOpenChallenge'
import { CAROUSEL_HEIGHT } from './ChallengeCarousel'

/** The slide of a promoted challenge. */
export const CarouselItem = ({ challenge }: { challenge: Challenge }) => {
  const { constGrey60, constWhite } = useTheme().colors
  const t = useTranslation()
  const openChallenge = useOpenChallenge()
  const { cover, indexCover, promoteLogo, promoteText, title } = challenge.display ?? {}
  const picture = indexCover || cover
  const start = challenge.timeframe?.start
  return (
    <Pressable
      // A logo has no text that a screen reader could read.
      aria-label={promoteLogo ? [title, promoteText].filter(Boolean).join(', ') : undefined}
      onPress={() => openChallenge(challenge)}
      role="button"
      style={[styles.slide, { backgroundColor: constGrey60 }]}
    >
      {picture ? <Image source={{ uri: picture }} style={StyleSheet.absoluteFill} /> : null}
      <LinearGradient colors={SHADE} locations={[0, 0.8, 1]} style={styles.shade}>
        {promoteLogo ? (
          <ChallengeBadgeImage badgeUri={promoteLogo} resizeMode="contain" />
        ) : (
          <BoldText color={constWhite} size={20}>
            {title}
          </BoldText>
        )}
        <RegularText color={constWhite} style={styles.text}>
          {promoteText}
        </RegularText>
        {start ? (
          <BoldText color={constWhite} size={12}>
            {t('challenges.promoted.date') + withCapital(dayjs(start).format('dddd D MMMM'))}
          </BoldText>
        ) : null}
      </LinearGradient>
    </Pressable>
  )
}

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.7)', '#000000'] as const

const styles = StyleSheet.create({
  slide: { height: CAROUSEL_HEIGHT, justifyContent: 'flex-end', overflow: 'hidden' },
  shade: { justifyContent: 'flex-end', minHeight: '60%', paddingBottom: 32, paddingHorizontal: 20 },
  text: { marginBottom: 8, marginTop: 16 },
})
