import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Challenge } from '@/engine/utils/records'
import { RegisteredChallengeCartridge } from '../cards/RegisteredChallengeCartridge'
import { ChallengesListTitleSection } from './ChallengesListTitleSection'

interface BlockProps {
  challenges?: Challenge[]
  title: string
}

export const RegisteredChallengesBlock = ({ challenges = [], title }: BlockProps) => (
  <View style={styles.block}>
    {challenges.length > 0 && (
      <ChallengesListTitleSection style={styles.title}>{title}</ChallengesListTitleSection>
    )}
    <RegisteredChallengesList challenges={challenges} />
  </View>
)

const List = ({ challenges }: { challenges: Challenge[] }) =>
  challenges.map(challenge => (
    <RegisteredChallengeCartridge challenge={challenge} key={challenge._id} />
  ))

const RegisteredChallengesList = memo(List)

const styles = StyleSheet.create({ block: { marginTop: 10 }, title: { marginBottom: 0 } })
