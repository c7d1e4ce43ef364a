import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { ScreenNames } from '@/config/routes'
import { CircleButton } from '@/design-system/vek-ui'
import { resetsActions } from '@/engine/store'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import {
  defineScreen,
  readParams,
  useGiveWay,
  useIsKept,
  useOpenScreen,
  type ScreenProps,
} from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { useQelStore } from '@/state'
import { getOpenChallengeId, useOwnChallenge } from '@/state/challenge'
import { useTheme } from '@/theme'
import { mixpanelValues } from '@/tracking'
import { layListBeneath, returnToList } from '../OpenedChallengeGate'
import { TeamOffer } from './join/TeamOffer'
import { NOTICE_TIME } from './join/useJoinTeam'
import { useTeamToJoin } from './join/useTeamToJoin'
import { useNotice } from './useNotice'

type Props = ScreenProps<typeof ScreenNames.CHALLENGE_JOIN_TEAM_INFO>

/**
 * A second invitation changes the parameters of the open screen. The `key` then mounts a new page.
 */
const Screen = ({ navigation, route }: Props) => {
  const params = readParams(route, {
    challengeId: 'text',
    code: 'text',
    foundTeam: 'record',
    screenEntryPoint: 'text',
  })
  const key = JSON.stringify([params.challengeId, params.code, params.foundTeam?._id])
  return <Page key={key} {...params} navigation={navigation} />
}

const Page = ({
  challengeId: invitedTo,
  code,
  foundTeam,
  navigation,
  screenEntryPoint = mixpanelValues.DIRECT_LINK,
}: Pick<Props, 'navigation'> & NonNullable<Props['route']['params']>) => {
  const t = useTranslation()
  const { constWhite, grey60 } = useTheme().colors
  const store = useQelStore()
  const openScreen = useOpenScreen()
  const isKept = useIsKept()
  const isInvitation = Boolean(code)
  const [challengeId] = useState(() =>
    isInvitation ? invitedTo : foundTeam?._id && getOpenChallengeId(store.getState()),
  )
  // Closing clears the challenge in the store. Without `isClosed`, `useOwnChallenge` would load it
  // again while the screen slides away.
  const [isClosed, setIsClosed] = useState(false)
  const { challenge, hasFailed, retry } = useOwnChallenge(isClosed ? undefined : challengeId)
  const { failure, readAgain, team } = useTeamToJoin({
    challengeId,
    code,
    isChallengeHeld: Boolean(challenge),
    teamId: foundTeam?._id,
  })
  useGiveWay(!isInvitation && !challengeId, () => returnToList(navigation))
  useGiveWay(isInvitation, () => layListBeneath(navigation))

  const close = () => {
    setIsClosed(true)
    store.dispatch(resetsActions.resetRelatedChallengeData({ challenge }))
    returnToList(navigation)
    openScreen(ScreenNames.TAB_DASHBOARD)
  }
  const reason = failure ?? (isInvitation && hasFailed ? 'global.error' : undefined)
  useFailure(isClosed ? undefined : reason, close)

  const content =
    challenge && team ? (
      <TeamOffer
        {...{ challenge, isInvitation, readAgain, screenEntryPoint, team }}
        onCancel={close}
      />
    ) : (
      <LoadState hasFailed={Boolean(challengeId) && hasFailed} onRetry={retry} />
    )
  return (
    <ScreenContainer>
      <ScreenHeader
        rightComponent={
          isInvitation && (
            <CircleButton
              backgroundColor={grey60}
              color={constWhite}
              disabled={isKept}
              onPress={close}
              type="close"
            />
          )
        }
        title={t('ds-challenges.team.join-team')}
        withBack={!isInvitation}
      />
      {!reason && !isClosed && content}
    </ScreenContainer>
  )
}

const RETURN_DELAY = 2500

/**
 * Shows why there is no team, and closes the screen after a delay. Waits while another screen
 * covers it.
 */
const useFailure = (key: string | undefined, close: () => void) => {
  const t = useTranslation()
  const notify = useNotice(NOTICE_TIME)
  const isDue = useIsFocused() && Boolean(key)
  const tell = useEffectEvent(() => key && notify('error', t(key)))
  const leave = useEffectEvent(close)
  useEffect(() => {
    if (!isDue) return
    tell()
    const timer = setTimeout(() => leave(), RETURN_DELAY)
    return () => clearTimeout(timer)
  }, [isDue])
}

export const ChallengeJoinTeamInfoScreen = defineScreen(
  ScreenNames.CHALLENGE_JOIN_TEAM_INFO,
  Screen,
)
