import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { useChallengeList, type ChallengeList } from '@/state/challenge'
import { ChallengeCartridgePlaceholders } from '../cards/ChallengeCartridgePlaceholders'
import { FurtherListButton } from './FurtherListButton'
import { PromotedChallengesCarousel } from './PromotedChallengesCarousel'
import { RegisteredChallengesBlock } from './RegisteredChallengesBlock'

interface HeaderProps {
  /**
   * Hides a failure to load the member's own challenges. Set when the list below shows a failure
   * too, since its retry button loads everything again.
   */
  isFailureSaid?: boolean
}

const Header = ({ isFailureSaid }: HeaderProps) => {
  const t = useTranslation()
  const finished = useChallengeList('registeredFinishedChallenges')
  const current = useChallengeList('registeredCurrentChallenges')
  const failed = [finished, current].filter(({ data, hasFailed }) => !data && hasFailed)
  const { count = 0, limit = Infinity, hasNext } = current.meta ?? {}

  const renderOwn = () => {
    if (current.data && finished.data) {
      return (
        <RegisteredChallengesBlock
          challenges={current.data.length ? current.data : finished.data.slice(0, 2)}
          title={`${t('ds-challenges.registered')} ${getCounter(current)}`}
        />
      )
    }
    if (!failed.length) return <ChallengeCartridgePlaceholders />
    return (
      !isFailureSaid && (
        <LoadState hasFailed onRetry={() => failed.forEach(({ retry }) => retry())} />
      )
    )
  }

  return (
    <View style={styles.header}>
      <PromotedChallengesCarousel />
      {renderOwn()}
      {(hasNext || count > limit) && <FurtherListButton list="registered" />}
      {Boolean(finished.data?.length) && <FurtherListButton list="registeredFinished" />}
    </View>
  )
}

/** The top of the list: the promoted challenges and the member's own. */
export const ChallengesListHeader = memo(Header)

const getCounter = ({ data, meta }: ChallengeList) => {
  if (!data?.length) return ' '
  const isFullFirstPage = meta?.hasNext && meta.count === meta.limit && meta.skip === 0
  return isFullFirstPage ? `(+ ${meta.limit})` : `(${data.length})`
}

const styles = StyleSheet.create({ header: { marginBottom: 10 } })
