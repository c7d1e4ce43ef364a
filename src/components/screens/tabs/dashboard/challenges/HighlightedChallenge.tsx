import { useFocusEffect } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { memo, useCallback, useEffect } from 'react'
import { Image, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useSelector } from 'react-redux'
import { useOpenChallenge } from '@/components/screens/tabs/challenges'
import { getPlatform } from '@/config/build'
import { challengesSelectors, resetsActions } from '@/engine/store'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { BoldText, RegularText } from '@/shell/ui'
import { getStoreClientId, useQelDispatch } from '@/state'
import { useChallengeList } from '@/state/challenge'
import { getEditionGradient, readableOn, useTheme } from '@/theme'
import { reportMessage } from '@/tracking'

/** Shows the first running challenge that the client has highlighted. */
export const HighlightedChallenge = () => {
  const { data } = useChallengeList('activeChallenges', { needsMember: false })
  const isClientMissing = !useSelector(getStoreClientId) && !data
  useEffect(() => {
    if (isClientMissing) reportMessage('loadActiveChallenges clientId is undefined')
  }, [isClientMissing])
  const challenge = useSelector(challengesSelectors.activeChallengesHighlightSelector)?.[0]
  return challenge ? <HighlightedChallengeItem challenge={challenge} /> : null
}

const HighlightedChallengeItem = memo(function HighlightedChallengeItem({
  challenge,
}: {
  challenge: Challenge
}) {
  const dispatch = useQelDispatch()
  const openChallenge = useOpenChallenge({ returnsHome: true })
  const { width } = useWindowDimensions()
  // Resets the data only while the tab is focused: a refresh in the background must not empty an
  // open challenge page.
  useFocusEffect(
    useCallback(() => {
      dispatch(resetsActions.resetRelatedChallengeData({ challenge }))
    }, [challenge, dispatch]),
  )

  return (
    <Pressable onPress={() => openChallenge(challenge)} role="button" style={styles.item}>
      <HighlightedChallengeCard challenge={challenge} width={width - 40} />
    </Pressable>
  )
})

const HighlightedChallengeCard = ({
  challenge,
  width,
}: {
  challenge: Challenge
  width: number
}) => {
  const theme = useTheme()
  const t = useTranslation()
  const { highlightBackgroundImage: uri, highlightCta, title } = challenge.display ?? {}
  const gradient = getEditionGradient(theme, getPlatform() ?? '')
  const color = uri ? theme.colors.constWhite : readableOn(gradient[1])
  return (
    <View style={[styles.card, { width }]}>
      {uri ? (
        <>
          <Image source={{ uri }} style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
        </>
      ) : (
        <LinearGradient colors={gradient} style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.texts}>
        <BoldText color={color} size={20}>
          {title ? t(title) : ''}
        </BoldText>
        <RegularText color={color}>{highlightCta}</RegularText>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  item: { alignSelf: 'center', marginBottom: 20 },
  card: {
    alignItems: 'center',
    borderRadius: 10,
    flexDirection: 'row',
    minHeight: 110,
    overflow: 'hidden',
  },
  // Keeps the texts readable on any picture, and while the picture loads.
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  texts: { flex: 1, gap: 4, padding: 20 },
})
