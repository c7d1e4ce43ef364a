import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useWording } from '@/state'
import { useTheme } from '@/theme'
import { ChallengeSuccessLabel } from '../page/ChallengeSuccessLabel'
import { ProgressionBar } from '../page/ProgressionBar'
import { useOpenChallenge } from '../useOpenChallenge'
import { CartridgeFrame } from './CartridgeFrame'
import { CartridgeObjectiveLine } from './CartridgeObjectiveLine'
import { CartridgeStatus, CartridgeTitle } from './cartridgeTexts'
import { CartridgeTimeLabel } from './CartridgeTimeLabel'

interface CartridgeProps {
  challenge: Challenge
  challengeCartridgeContainerStyle?: {
    marginTop?: number
    marginRight?: number
    shadowRadius?: number
  }
}

const Cartridge = ({
  challenge,
  challengeCartridgeContainerStyle: { marginTop = 16, marginRight = 20, shadowRadius = 4 } = {},
}: CartridgeProps) => {
  const { colors } = useTheme()
  const wording = useWording()
  const openChallenge = useOpenChallenge()

  const { conditions, display, groupChallenge, hasWon, timeframe, userChallenge } = challenge
  const status = challengeUtils.getChallengeTimeframeStatus(timeframe ?? {})
  const isInfinite = challengeUtils.isInfinite(challenge)
  const isOnFuture = status === 'future'
  const isFinisher = challengeUtils.isFinisher(userChallenge)
  const isPastAndNotSucceeded = status === 'past' && !isFinisher
  const showsProgress = !isInfinite && !isOnFuture && !challengeUtils.isRaceChallenge(challenge)
  const completionCounter = userChallenge?.completionCounter
  const { challengeProgression, progression, progressFormat, progressValue } =
    challengeUtils.getChallengeProgression(challenge)
  const objective = display?.objective

  return (
    <View
      style={[
        styles.card,
        {
          backgroundColor: colors.white,
          borderColor: colors.grey40,
          boxShadow: `0 2px ${2 * shadowRadius}px rgba(0, 0, 0, 0.1)`,
          marginRight,
          marginTop,
        },
      ]}
    >
      <CartridgeFrame
        imageUri={display?.badge}
        onPress={() => openChallenge(challenge)}
        topElements={
          <>
            <CartridgeTitle>{display?.title}</CartridgeTitle>
            {showsProgress && (
              <CartridgeStatus>
                <ChallengeSuccessLabel
                  completionCounter={completionCounter}
                  hasWonInstantWin={hasWon}
                  isInstantWin={challengeUtils.isInstantWin(challenge)}
                  isPastAndNotSucceeded={isPastAndNotSucceeded}
                  isSucceeded={isFinisher}
                  progression={progressFormat(progressValue(progression))}
                />
              </CartridgeStatus>
            )}
          </>
        }
        bottomElements={
          <>
            <CartridgeObjectiveLine
              isInfiniteChallenge={isInfinite}
              isOnFuture={isOnFuture}
              literalObjective={
                conditions
                  ? challengeUtils.getLiteralObjective({ conditions, objective, ...wording })
                  : ''
              }
              successActivities={groupChallenge?.calculationState?.successActivities}
              unit={conditions?.unit}
            />
            <CartridgeTimeLabel challenge={challenge} />
          </>
        }
      >
        {showsProgress && (
          <ProgressionBar
            backgroundColor={colors.grey20}
            isImmediateSpring
            progressionColor={
              isPastAndNotSucceeded && completionCounter === 0 ? colors.grey60 : colors.primary
            }
            value={isPastAndNotSucceeded && completionCounter ? 100 : challengeProgression}
            withValue={false}
          />
        )}
      </CartridgeFrame>
    </View>
  )
}

/** The compact card of a challenge that the member takes part in. It opens its challenge. */
export const RegisteredChallengeCartridge = memo(Cartridge)

const styles = StyleSheet.create({
  // The shadow is invisible in dark mode, where the border separates the card from the background.
  card: { borderRadius: 10, borderWidth: StyleSheet.hairlineWidth, marginLeft: 20 },
})
