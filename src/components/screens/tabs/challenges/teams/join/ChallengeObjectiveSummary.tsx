import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Info } from '@/design-system/vek-ui'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { getAppLanguage, useTranslation } from '@/i18n'
import { getUserMeasurementSystem } from '@/state'
import { ChallengeTimeframeInfo } from '../../page/info/ChallengeTimeframeInfo'

export const ChallengeObjectiveSummary = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const objective = challengeUtils.getLiteralObjective({
    conditions: challenge.conditions,
    objective: challenge.display?.objective,
    measurementSystem: useSelector(getUserMeasurementSystem),
    locale: useSelector(getAppLanguage) ?? undefined,
    t,
  })
  return (
    <View style={styles.row}>
      {objective ? <Info title={t('ds-challenges.objective.title')} value={objective} /> : null}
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
