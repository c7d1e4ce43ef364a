import { useReducer } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { describeRegistrationError, getTimeLeftText } from '@/components/screens/tabs/challenges'
import { VekButton } from '@/design-system/vek-ui'
import { challengeSelectors, userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useGiveWay, useSecondsInView } from '@/shell/navigation'
import { RegularText } from '@/shell/ui'
import { showSnackBar, useQelDispatch } from '@/state'
import { useRegistration } from '@/state/challenge'
import { makeStyles } from '@/theme'

interface InstantWinLoseFooterProps {
  challenge: Challenge
  onClose: () => void
}

export const InstantWinLoseFooter = ({
  challenge: { _id, timeframe },
  onClose,
}: InstantWinLoseFooterProps) => {
  const t = useTranslation()
  const styles = useStyles()
  const dispatch = useQelDispatch()
  const isReloading = useSelector(challengeSelectors.getChallengeDetailsLoadingSelector)
  const isAwaited = useSelector(userChallengesSelectors.getUserChallengeLoadingSelector)
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  const { hasSucceeded, isRunning, register } = useRegistration({
    challengeId: _id,
    onFailure: reason =>
      dispatch(showSnackBar({ title: describeRegistrationError(reason), type: 'error' })),
  })
  // Closes only once the new participation is loaded. Otherwise the challenge's page would still
  // show the finished one.
  const isOutdated = isAwaited || challengeUtils.isFinisher(participation ?? undefined)
  useGiveWay(hasSucceeded && !isOutdated, onClose)

  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <RegularText style={styles.text}>{t('instantWin.timeleft')}</RegularText>
        <InstantWinCountdown timeframe={timeframe} />
      </View>
      {!isOver(timeframe) && (
        <VekButton
          loading={Boolean(isRunning || isReloading || isAwaited)}
          onPress={() => register({ restart: true })}
          title={t('instantWin.restart').toUpperCase()}
          type="round"
        />
      )}
      <VekButton
        backgroundColor="transparent"
        onPress={onClose}
        title={t('instantWin.quit').toUpperCase()}
        titleStyle={styles.quit}
      />
    </View>
  )
}

const InstantWinCountdown = ({ timeframe }: Pick<Challenge, 'timeframe'>) => {
  const t = useTranslation()
  const [, tick] = useReducer((count: number) => count + 1, 0)
  useSecondsInView(tick)
  return <RegularText style={useStyles().text}>{getTimeLeftText(timeframe, t)}</RegularText>
}

const isOver = (timeframe: Challenge['timeframe']) =>
  challengeUtils.getChallengeTimeframeStatus(timeframe) === 'past'

const useStyles = makeStyles(({ colors, fontColor }) => ({
  footer: { gap: 8, width: '100%' },
  row: {
    columnGap: 16,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginBottom: 8,
  },
  text: { color: fontColor.secondary },
  quit: { color: colors.primaryText },
}))
