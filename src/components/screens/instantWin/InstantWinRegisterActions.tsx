import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { RegistrationPrice } from '@/components/screens/tabs/challenges'
import { VekButton } from '@/design-system/vek-ui'
import { challengeSelectors, userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { Tick } from '@/icons'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { box } from '@/shell/ui'
import { textOn, useTheme } from '@/theme'
import { InstantWinRemainingPrizes } from './InstantWinRemainingPrizes'
import { useOutcome } from './useOutcome'

interface InstantWinRegisterActionsProps {
  challenge: Challenge
  /** True while the bar's registration is running. */
  isBusy: boolean
  isRegistered: boolean
  onPress: () => void
}

/** The content of the register bar for an instant win. */
export const InstantWinRegisterActions = ({
  challenge: { _id: challengeId, hasWon },
  ...button
}: InstantWinRegisterActionsProps) => {
  const { outcome } = useOutcome(challengeId)
  const isReloading = useSelector(challengeSelectors.getChallengeDetailsLoadingSelector)
  return (
    <InstantWinActionsContainer>
      <PrizesContainer>
        <RegistrationPrice />
        <InstantWinRemainingPrizes challengeId={challengeId} />
      </PrizesContainer>
      <ButtonInstantWinContainer>
        {outcome === 'awaited' || isReloading ? (
          <LoadingIndicator isLoading />
        ) : (
          <Button {...button} isWon={outcome === 'failed' ? Boolean(hasWon) : outcome === 'won'} />
        )}
      </ButtonInstantWinContainer>
    </InstantWinActionsContainer>
  )
}

const Button = ({
  isBusy,
  isRegistered,
  isWon,
  onPress,
}: Omit<InstantWinRegisterActionsProps, 'challenge'> & { isWon: boolean }) => {
  const t = useTranslation()
  const { grey20, primary, primaryText } = useTheme().colors
  const participation =
    useSelector(userChallengesSelectors.getUserChallengeDataSelector) ?? undefined
  const isFinisher = challengeUtils.isFinisher(participation)
  const isUnderWay = isRegistered && !isFinisher && !isWon

  const getTitle = () => {
    if (isWon) return t('challenges.button.win')
    if (isFinisher) return t('challenges.button.restartChallenge')
    return isRegistered || participation?.completionCounter
      ? t('challenges.button.alreadyRegistered')
      : t('challenges.button.enterChallenge')
  }
  return (
    <VekButton
      backgroundColor={isBusy && isRegistered && !isWon ? grey20 : primary}
      backgroundColorDisabled={isWon ? primary : grey20}
      disabled={isUnderWay || isWon}
      disabledTitleStyle={{ color: isWon ? textOn(primary) : primaryText }}
      icon={
        isUnderWay && (
          <View style={styles.tick}>
            <Tick color={primaryText} />
          </View>
        )
      }
      loading={isBusy}
      onPress={onPress}
      title={getTitle()}
      type="round"
    />
  )
}

const InstantWinActionsContainer = box({
  alignItems: 'center',
  flexDirection: 'row',
  height: '100%',
  width: '100%',
})
const PrizesContainer = box({
  alignItems: 'center',
  justifyContent: 'center',
  paddingRight: 24,
  width: '50%',
})
const ButtonInstantWinContainer = box({
  flex: 1.2,
  height: 60,
  justifyContent: 'center',
  width: '50%',
})

const styles = StyleSheet.create({
  tick: { paddingBottom: 1, paddingHorizontal: 5 },
})
