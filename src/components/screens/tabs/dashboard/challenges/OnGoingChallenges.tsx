import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'
import {
  ChallengeCartridgePlaceholders,
  RegisteredChallengeCartridge,
} from '@/components/screens/tabs/challenges'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { BoldText } from '@/shell/ui'

interface OnGoingChallengesProps {
  /** `null` until the challenges are loaded. */
  challenges: readonly Challenge[] | null
  hasFailed: boolean
  onRetry: () => void
}

export const OnGoingChallenges = ({ challenges, hasFailed, onRetry }: OnGoingChallengesProps) => {
  const t = useTranslation()
  if (!challenges) {
    return hasFailed ? (
      <LoadState hasFailed onRetry={onRetry} />
    ) : (
      <ChallengeCartridgePlaceholders
        challengeCartridgePlaceholderContainer={{ marginBottom: 24 }}
        numberOfPlaceholder={1}
        titlePlaceholderStyle={{ marginTop: 0 }}
      />
    )
  }
  if (!challenges.length) return null
  return (
    <>
      <BoldText role="heading" size={16} style={styles.title}>
        {`${t('dashboard.challenges.onGoing')} (${challenges.length})`}
      </BoldText>
      <OnGoingChallengesList challenges={challenges} />
    </>
  )
}

const OnGoingChallengesList = ({ challenges }: { challenges: readonly Challenge[] }) => {
  // With several challenges, the edge of the next card stays visible.
  const width = useWindowDimensions().width - (challenges.length > 1 ? 40 : 0)
  return (
    <FlatList
      data={challenges}
      horizontal
      initialNumToRender={2}
      keyExtractor={({ _id }) => _id}
      renderItem={({ index, item }) => (
        <View style={[styles.item, { width }]}>
          <RegisteredChallengeCartridge
            challenge={item}
            challengeCartridgeContainerStyle={index === challenges.length - 1 ? lastCard : card}
          />
        </View>
      )}
      showsHorizontalScrollIndicator={false}
      windowSize={5}
    />
  )
}

const card = { marginTop: 12, marginRight: 1, shadowRadius: 10 }
const lastCard = { ...card, marginRight: 20 }

const styles = StyleSheet.create({
  title: { marginHorizontal: 20 },
  // Leaves space for the card's shadow.
  item: { paddingBottom: 24 },
})
