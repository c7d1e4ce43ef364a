import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { Info } from '@/design-system/vek-ui'
import { challengeSelectors } from '@/engine/store'
import { challengeUtils, charUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { Spinner } from '@/shell/kit/LoadingIndicator/Spinner'
import { getChallengeGroupsCount, getStoreClientId, useLocale } from '@/state'
import { useTheme } from '@/theme'

interface TileProps {
  challenge: Challenge
}

export const ChallengeParticipantsInfo = ({ challenge }: TileProps) => {
  const t = useTranslation()
  const title = t('ds-challenges.stats.participant')
  return <CountInfo challenge={challenge} counted="participants" title={title} />
}

export const ChallengeFinishersInfo = ({ challenge }: TileProps) => {
  const t = useTranslation()
  const title = t('ds-challenges.stats.finisher')
  return <CountInfo challenge={challenge} counted="finishers" title={title} />
}

const CountInfo = ({
  challenge,
  counted,
  title,
}: TileProps & { counted: 'participants' | 'finishers'; title: string }) => {
  const stats = useSelector(challengeSelectors.getChallengeStatsDataSelector)
  const hasFailed = useSelector(challengeSelectors.getChallengeStatsFailedSelector)
  const locale = useLocale()
  const { timeframe } = challenge
  const display = challenge.display ?? {}

  if (counted in display && !display[counted]) return null
  if (!stats) return hasFailed ? <Info title={title} value="-" /> : <Spinner />
  const isNobodyYet =
    counted === 'finishers' && challengeUtils.getChallengeTimeframeStatus(timeframe) === 'future'
  const count = isNobodyYet ? 0 : challengeUtils.getChallengeStats({ challenge, stats })[counted]
  return <Info title={title} value={charUtils.formatNumber(count ?? 0, { locale })} />
}

export const ChallengeTeamsCountInfo = ({ challenge: { _id: resourceId } }: TileProps) => {
  const t = useTranslation()
  const { colors } = useTheme()
  const clientId = useSelector(getStoreClientId)
  const [count, setCount] = useState(0)
  useEffect(() => {
    if (!clientId) return
    let isWanted = true
    getChallengeGroupsCount({ resourceType: 'challenge', resourceId, clientId }).then(answer => {
      if (isWanted) setCount(answer?.count ?? 0)
    })
    return () => {
      isWanted = false
    }
  }, [clientId, resourceId])
  return (
    <Info
      title={t('ds-rankings.leaderboard.header.title.nbr-teams')}
      value={String(count)}
      valueColor={colors.primaryText}
    />
  )
}
