import { Image, Pressable, StyleSheet, View } from 'react-native'
import { dayjs } from '@/config/dates'
import { ScreenNames } from '@/config/routes'
import { InfiniteChallenge } from '@/design-system/vek-icons'
import { getDisplayObjectValues } from '@/engine/utils/display/lookup'
import { Flag } from '@/icons'
import { Text, textOn } from '@/theme'
import { CompletionCounter } from '../../CompletionCounter/CompletionCounter'
import { RoundButton } from '../../RoundButton/RoundButton'
import { PointsIconGradient } from '../PointsIconGradient'
import { useCardLook } from '../useCardLook'
import type { CardRecord } from './cardRecord'
import { getAccumulation } from './getAccumulation'
import { layout } from './layout'
import { RaceRankingFeedButton } from './RaceRankingFeedButton'

/** The card of a completed challenge, of one that only collects, or of a race. */
export const ChallengeFeedCard = (card: CardRecord<'challenge'>) => {
  const { conditions, lastSeenAt, openScreen, resourceId, shareRaceButton: ShareRaceButton } = card
  const { colors, own, styles, t } = useCardLook()
  // The feed keeps the texts of all languages, so that its titles follow a change of language.
  const { badge, cover, indexCover, title } = getDisplayObjectValues({
    display: card.display ?? {},
    language: card.appLanguage,
    defaultLanguage: card.defaultLanguage,
  })
  const finishedAt = card.calculationState?.finishedAt
  const kind = card.challengeType
  const isRace = kind === 'race'
  const isCollecting = conditions?.noObjective || kind === 'group' || kind === 'charity'
  const hasUnseenDraw =
    kind === 'instantWin' && finishedAt && (!lastSeenAt || dayjs(lastSeenAt).isBefore(finishedAt))
  const accumulation = isCollecting && conditions?.unit && getAccumulation(conditions.unit, card)
  const name = title ? t(title) : ''

  const open = () =>
    openScreen(ScreenNames.CHALLENGE_DETAILS, {
      id: resourceId,
      showTabBar: false,
      challengePreview: { badge, cover, indexCover, title },
    })
  const icon = isCollecting ? (
    <View style={styles.iconChallengeContainer}>
      <InfiniteChallenge color={colors.white} />
    </View>
  ) : (
    <Flag color={colors.white} scale={1} />
  )
  return (
    // The buttons are outside of the `Pressable`, since screen readers would not reach them inside.
    <View style={[styles.container, look.column]}>
      <Pressable disabled={!resourceId} onPress={open} role="button" style={styles.rowContainer}>
        <PointsIconGradient
          gradientColors={[colors.primary]}
          hasBonus={card.hasBonus}
          styles={styles}
        >
          {card.contextIcons?.()[card.type] ?? icon}
        </PointsIconGradient>
        <View style={layout.rest}>
          {accumulation ? (
            <>
              <Text style={[styles.rowTitle, own.rowSubtitle]}>{name}</Text>
              <Text style={styles.rowSubtitle}>
                {t(accumulation.key, { acc: accumulation.acc })}
              </Text>
            </>
          ) : (
            <>
              <Text style={[styles.rowTitle, own.rowTitle]}>
                {t(isRace ? 'ds-challenges.race.feed_title' : 'feeds.challenge.completed')}
              </Text>
              <Text style={[styles.rowSubtitle, own.rowSubtitle]}>{name}</Text>
            </>
          )}
          <BadgeBox badge={badge} completionCounter={card.completionCounter} />
        </View>
      </Pressable>
      {resourceId && (isRace || hasUnseenDraw) ? (
        <View style={look.buttons}>
          {isRace ? (
            <RaceRankingFeedButton
              end={card.timeframe?.end}
              openScreen={openScreen}
              resourceId={resourceId}
            />
          ) : (
            <RoundButton
              buttonStyle={styles.iwButton}
              onPress={open}
              title={t('feeds.challenge.iw.seeWin')}
              type="round"
            />
          )}
          {isRace && finishedAt && ShareRaceButton ? (
            <ShareRaceButton
              buttonColor={colors.grey20}
              challengeId={resourceId}
              entryPoint="feed"
            />
          ) : null}
        </View>
      ) : null}
    </View>
  )
}

const BadgeBox = ({
  badge,
  completionCounter = 0,
}: {
  badge?: string
  completionCounter?: number
}) => {
  const { colors, styles } = useCardLook()
  return (
    <View style={[styles.badgeContainer, layout.badge]}>
      {badge ? (
        <View>
          <Image resizeMethod="resize" source={{ uri: badge }} style={styles.challengeImage} />
          {completionCounter > 1 && (
            <CompletionCounter
              completionCounter={completionCounter}
              containerStyle={styles.completionCounterContainer}
              textStyle={[styles.completionCounterContent, { color: textOn(colors.primary) }]}
            />
          )}
        </View>
      ) : (
        <Image
          source={require('./assets/challenge/rewards_default.png')}
          style={[StyleSheet.absoluteFill, styles.defaultChallengeImage]}
        />
      )}
    </View>
  )
}

const look = StyleSheet.create({
  column: { flexDirection: 'column' },
  buttons: { marginLeft: 64 },
})
