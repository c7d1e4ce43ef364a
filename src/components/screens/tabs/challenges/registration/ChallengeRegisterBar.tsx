import { useNavigation } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { InstantWinRegisterActions, useMarkResultAsSeen } from '@/components/screens/instantWin'
import {
  beginnerChallengeActions,
  challengeSelectors,
  userChallengesSelectors,
} from '@/engine/store'
import { challengeUtils, userUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { AppContext } from '@/shell/contexts'
import {
  getClientMetadata,
  getConnectedUser,
  getRaceChallengeFeatures,
  refreshDashboard,
  showSnackBar,
  useQelDispatch,
  type RootState,
} from '@/state'
import { hasRegisteredFor, useGetChallengeMixpanelProps, useRegistration } from '@/state/challenge'
import { useTheme } from '@/theme'
import {
  mixpanelEvents,
  mixpanelParams,
  MixpanelService,
  mixpanelValues,
  shouldDisplayPushAuthorizations,
} from '@/tracking'
import {
  BottomRegisterContainer,
  ButtonContainer,
  ChallengeRegisterContainer,
  ChallengeRegisterWrapper,
  LinearGradientContainer,
} from '../page/containers'
import { TeamJoinOrCreateModal } from '../teams/TeamJoinOrCreateModal'
import { describeRegistrationError } from './describeRegistrationError'
import { RegisterButton } from './RegisterButton'
import { RegistrationModal } from './RegistrationModal'
import { RegistrationPrice } from './RegistrationPrice'

interface ChallengeRegisterBarProps {
  challenge: Challenge
  setIsPaidModalVisible: (isVisible: boolean) => void
}

/** The one call to action at the foot of a challenge's page. */
export const ChallengeRegisterBar = ({
  challenge,
  setIsPaidModalVisible,
}: ChallengeRegisterBarProps) => {
  const { colors } = useTheme()
  const dispatch = useQelDispatch()
  const navigation = useNavigation<{ navigate: (route: string) => void }>()
  const user = useSelector(getConnectedUser)
  const { registrationConfig } = useSelector(getRaceChallengeFeatures)
  const { iOSPushAuthorization } = useSelector(getClientMetadata) ?? {}
  const isReloading = useSelector(challengeSelectors.getChallengeDetailsLoadingSelector)
  const participation = useSelector(userChallengesSelectors.getUserChallengeDataSelector)
  // Also true after a registration from the checkout or a team screen.
  const hasJustRegistered = useSelector((state: RootState) =>
    hasRegisteredFor(state, challenge._id),
  )
  const [isModalVisible, setIsModalVisible] = useState(false)
  const [isTeamModalVisible, setIsTeamModalVisible] = useState(false)

  const { _id: challengeId, isCodeRestricted, slug } = challenge
  const properties = useGetChallengeMixpanelProps({ challengeId })
  const markDrawAsSeen = useMarkDrawAsSeen(challengeId)
  const isRace = challengeUtils.isRaceChallenge(challenge)
  const isDraw = challengeUtils.isInstantWin(challenge)
  const isPaid = challengeUtils.isPaidRegistration(challenge.registration)
  const isRegistered = challengeUtils.isCurrentUserRegistered(challenge)
  const isFinisher = challengeUtils.isFinisher(participation ?? undefined)
  const isRestart = isDraw && isFinisher
  const isPreRegistered = !userUtils.getMissingChallengePreregistrationConfig({
    user,
    registrationConfig,
  }).length

  const registration = useRegistration({
    challengeId,
    onSuccess: () => {
      setIsModalVisible(false)
      if (!isPaid) shouldDisplayPushAuthorizations({ navigation, iOSPushAuthorization })
    },
    onFailure: reason => {
      if (isModalVisible) return
      dispatch(showSnackBar({ title: describeRegistrationError(reason), type: 'error' }))
    },
  })

  // `isRegistered` alone is not enough: when the reload after a registration fails, the store still
  // contains the challenge from before it.
  const isEntered = hasJustRegistered || registration.hasSucceeded || isRegistered

  useEffect(() => {
    if (slug?.includes('beginner-challenge')) {
      dispatch(beginnerChallengeActions.clearBeginnerChallenge())
    }
  }, [dispatch, slug])

  const press = () => {
    if (isDraw) markDrawAsSeen()
    if (isCodeRestricted) {
      MixpanelService.track(mixpanelEvents.PAGE_VIEW, {
        pageViewType: mixpanelParams.CODE_MODAL,
        _id: challengeId,
      })
      // Members who have completed the challenge before have already entered its code.
      if (participation?.completionCounter) return registration.register({ restart: true })
    }
    if (isRestart || (isRace && !isPreRegistered)) setIsModalVisible(true)
    else if (isPaid && !isRegistered) setIsPaidModalVisible(true)
    else if (challengeUtils.isTeamChallenge(challenge)) {
      MixpanelService.track(mixpanelEvents.TEAM_CHALLENGE_REGISTRATION_STARTED, {
        ...properties,
        [mixpanelParams.ENTRY_POINT]: mixpanelValues.CHALLENGE_PAGE,
      })
      setIsTeamModalVisible(true)
    } else setIsModalVisible(true)
  }

  if (challengeUtils.getChallengeTimeframeStatus(challenge.timeframe) === 'past') return null
  return (
    <ChallengeRegisterWrapper>
      <LinearGradientContainer colors={[`${colors.white}00`, colors.white]} />
      <ChallengeRegisterContainer>
        {isDraw ? (
          <InstantWinRegisterActions
            challenge={challenge}
            isBusy={registration.isRunning}
            isRegistered={isEntered}
            onPress={press}
          />
        ) : (
          <BottomRegisterContainer>
            <RegistrationPrice />
            <ButtonContainer>
              {!isReloading && (
                <RegisterButton
                  isBusy={registration.isRunning}
                  isFinisher={isFinisher}
                  isRace={isRace}
                  isRegistered={isEntered}
                  onPress={press}
                />
              )}
            </ButtonContainer>
          </BottomRegisterContainer>
        )}
        <RegistrationModal
          challenge={challenge}
          isRestart={isRestart}
          isUserChallengePreRegistered={isPreRegistered}
          isVisible={isModalVisible}
          onClose={() => setIsModalVisible(false)}
          registration={registration}
          setIsPaidModalVisible={setIsPaidModalVisible}
        />
      </ChallengeRegisterContainer>
      <TeamJoinOrCreateModal
        challenge={challenge}
        isVisible={isTeamModalVisible}
        onClose={() => setIsTeamModalVisible(false)}
        screenEntryPoint={mixpanelValues.CHALLENGE_PAGE}
      />
    </ChallengeRegisterWrapper>
  )
}

/**
 * Returns a function that marks the result of a draw as seen. The home tab, which shows results
 * until then, is refreshed.
 */
const useMarkDrawAsSeen = (challengeId: string) => {
  const dispatch = useQelDispatch()
  const { hasTeamFeature, loadRankingOnDashboardRefresh } = useContext(AppContext) ?? {}
  const markAsSeen = useMarkResultAsSeen(challengeId)
  return () => {
    markAsSeen()
    dispatch(refreshDashboard(hasTeamFeature, loadRankingOnDashboardRefresh))
  }
}
