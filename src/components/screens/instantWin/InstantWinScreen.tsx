import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { CircleButton, WinCelebrationAnimation } from '@/design-system/vek-ui'
import { VectorAnimation } from '@/device/VectorAnimation'
import { challengeSelectors, userChallengesSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import { withAppContext, withChallengeContext } from '@/shell/contexts'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { defineScreen, returnToTabs, useGiveWay, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import {
  compose,
  injectRefreshDashboard,
  useQelStore,
  type InputsOf,
  type RootState,
} from '@/state'
import { useOpenedChallenge } from '@/state/challenge'
import { makeStyles, useTheme } from '@/theme'
import { InstantWinResult } from './InstantWinResult'
import { IntroVideo } from './IntroVideo'
import { useOutcome } from './useOutcome'

const INTRO_TIME = 4000

const wrap = compose(injectRefreshDashboard, withAppContext, withChallengeContext)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.INSTANT_WIN>

const Screen = (props: Props) => {
  const { navigation } = props
  const store = useQelStore()
  const styles = useStyles()
  // Opened by a link, the screen must not offer to restart a participation that is still running.
  const [mayPlay] = useState(() => hasFinishedDraw(store.getState()))
  const close = () => {
    if (!navigation.isFocused()) return
    if (navigation.canGoBack()) navigation.goBack()
    else returnToTabs(navigation)
  }
  useGiveWay(!mayPlay, close)
  return <View style={styles.ground}>{mayPlay && <Game {...props} onClose={close} />}</View>
}

const hasFinishedDraw = (state: RootState) => {
  const challenge = challengeSelectors.getChallengeDetailsDataSelector(state)
  const participation = userChallengesSelectors.getUserChallengeDataSelector(state) ?? undefined
  return Boolean(
    challenge && challengeUtils.isInstantWin(challenge) && challengeUtils.isFinisher(participation),
  )
}

const Game = ({
  hasTeamFeature,
  instantWin,
  isMarvo,
  loadRankingOnDashboardRefresh,
  onClose,
  refreshDashboard,
}: Props & { onClose: () => void }) => {
  const styles = useStyles()
  const { primary } = useTheme().colors
  const { challenge, hasFailed, retry: retryChallenge } = useOpenedChallenge()
  const { outcome, retry } = useOutcome(challenge?._id)
  const [introPlaying, setIntroPlaying] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIntroPlaying(false), INTRO_TIME)
    return () => clearTimeout(timer)
  }, [])
  useEffect(() => {
    if (!introPlaying) refreshDashboard(hasTeamFeature, loadRankingOnDashboardRefresh)
  }, [hasTeamFeature, introPlaying, loadRankingOnDashboardRefresh, refreshDashboard])

  if (introPlaying) return <IntroVideo />
  const verdict = challenge ? outcome : hasFailed ? 'failed' : 'awaited'
  const isWon = verdict === 'won'
  return (
    <>
      <ScreenContainer>
        <View style={styles.ground}>
          {challenge && (isWon || verdict === 'lost') ? (
            <InstantWinResult
              {...{ challenge, isMarvo, isWon, onClose }}
              visual={instantWin?.visual}
            />
          ) : (
            <LoadState
              hasFailed={verdict === 'failed'}
              onRetry={challenge ? retry : retryChallenge}
            />
          )}
          {verdict !== 'lost' && (
            <CircleButton
              backgroundColor={primary}
              onPress={onClose}
              style={styles.corner}
              type="close"
            />
          )}
        </View>
      </ScreenContainer>
      {isWon && (
        <View style={styles.celebration}>
          <VectorAnimation
            autoPlay
            loop={false}
            resizeMode="cover"
            source={WinCelebrationAnimation}
          />
        </View>
      )}
    </>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  ground: { backgroundColor: colors.white, flex: 1 },
  corner: { position: 'absolute', right: 16, top: 16 },
  celebration: { height: '100%', pointerEvents: 'none', position: 'absolute', width: '100%' },
}))

export const InstantWinScreen = defineScreen(ScreenNames.INSTANT_WIN, wrap(Screen))
