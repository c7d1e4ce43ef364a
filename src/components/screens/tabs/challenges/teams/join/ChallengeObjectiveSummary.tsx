import { StyleSheet, View } from 'react-native'
import { Info } from '@/design-system/vek-ui'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useWording } from '@/state'
import { ChallengeTimeframeInfo } from '../../page/info/ChallengeTimeframeInfo'

export const ChallengeObjectiveSummary = ({ challenge }: { challenge: Challenge }) => {
  const wording = useWording()
  const objective = challengeUtils.getLiteralObjective({
    conditions: challenge.conditions,
    objective: challenge.display?.objective,
    ...wording,
  })
  return (
    <View style={styles.row}>
      {objective ? (
        <Info title={wording.t('ds-challenges.objective.title')} value={objective} />
      ) : null}
      <ChallengeTimeframeInfo />
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 16,
    justifyContent: 'space-between',
    marginVertical: 32,
  },
})
