import { useEffect } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { instantWinSelectors } from '@/engine/store'
import { useTranslation } from '@/i18n'
import { Gift } from '@/icons'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { BoldText } from '@/shell/ui'
import { useQelDispatch } from '@/state'
import { makeStyles, textOn } from '@/theme'
import { loadPrizeCount } from './loads'

interface InstantWinRemainingPrizesProps {
  challengeId: string
  /** Shows the count in a coloured box, beside a gift icon. */
  withModal?: boolean
}

export const InstantWinRemainingPrizes = ({
  challengeId,
  withModal,
}: InstantWinRemainingPrizesProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const dispatch = useQelDispatch()
  const counts = useSelector(instantWinSelectors.getInstantWinPrizesDataSelector)
  const isLoading = useSelector(instantWinSelectors.getInstantWinPrizesLoadingSelector) ?? true
  useEffect(() => {
    if (!counts) dispatch(loadPrizeCount(challengeId))
  }, [challengeId, counts, dispatch])

  if (isLoading || !counts) return <LoadingIndicator isLoading={isLoading} />
  const total = counts.total ?? 0
  const remainingPrizes = total - (counts.won ?? 0)
  const text = t('instantWin.remainingPrizes', { remainingPrizes, total })
  if (!withModal) return <BoldText style={styles.plain}>{text}</BoldText>
  return (
    <View style={styles.box}>
      <Gift color={styles.boxed.color} />
      <BoldText style={styles.boxed}>{text}</BoldText>
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  plain: { textAlign: 'center' },
  box: {
    alignItems: 'center',
    backgroundColor: colors.primary,
    borderRadius: 8,
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  boxed: { color: textOn(colors.primary), flexShrink: 1 },
}))
