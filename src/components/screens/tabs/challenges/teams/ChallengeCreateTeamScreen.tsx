import { useReducer } from 'react'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import {
  defineScreen,
  isFlagSet,
  useGiveWay,
  useStayWhile,
  type ScreenProps,
} from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { getConnectedUser, getTeamChallengeConfig } from '@/state'
import { useTheme } from '@/theme'
import { OpenedChallengeGate } from '../OpenedChallengeGate'
import { TeamCreateForm } from './form/TeamCreateForm'
import { useSaveTeam, type TeamValues } from './form/useSaveTeam'
import {
  getIsTeamAwaited,
  useHasTeam,
  useLoadTeam,
  useUserGroupChallenge,
} from './useUserGroupChallenge'

type Props = ScreenProps<typeof ScreenNames.CHALLENGE_CREATE_TEAM>
type Draft = Partial<TeamValues>

const Screen = (props: Props) => {
  const t = useTranslation()
  // The member's changes to the form. They are kept here because `Editor` unmounts when a link
  // opens another challenge over this screen.
  const [draft, change] = useReducer((held: Draft, fields: Draft) => ({ ...held, ...fields }), {})
  const isEditMode = isFlagSet(props.route.params?.isEditMode)
  const title = t(
    isEditMode ? 'ds-challenges.team.modify-my-team' : 'ds-challenges.team.create.confirm',
  )
  return (
    <OpenedChallengeGate title={title}>
      {challenge => <Editor {...props} {...{ challenge, change, draft, isEditMode, title }} />}
    </OpenedChallengeGate>
  )
}

interface EditorProps extends Props {
  challenge: Challenge
  draft: Draft
  change: (fields: Draft) => void
  isEditMode: boolean
  title: string
}

const Editor = ({
  challenge,
  change,
  draft,
  isEditMode,
  navigation,
  route,
  title,
}: EditorProps) => {
  const { screenEntryPoint } = route.params ?? {}
  const { white } = useTheme().colors
  const { availableColors } = useSelector(getTeamChallengeConfig)
  const team = useUserGroupChallenge(challenge)
  const loadTeam = useLoadTeam(challenge._id)
  const hasTeam = useHasTeam(challenge)
  const isAwaited = useSelector(getIsTeamAwaited)
  const isLeader = challengeUtils.isUserLeaderOfGroup(team, useSelector(getConnectedUser))

  const showTeam = () => {
    if (!navigation.isFocused()) return
    const state = navigation.getState()
    const beneath = state.routes.slice(0, -1)
    // The back button must not lead from the team to the screen that asks for another team's code.
    if (beneath.at(-1)?.name === ScreenNames.CHALLENGE_JOIN_TEAM_BY_CODE) beneath.pop()
    const routes = [
      ...beneath,
      { name: ScreenNames.CHALLENGE_MY_TEAM, params: { screenEntryPoint } },
    ]
    navigation.dispatch({ type: 'RESET', payload: { ...state, index: beneath.length, routes } })
  }
  const { create, isBusy, modify } = useSaveTeam({
    challengeId: challenge._id,
    onDone: showTeam,
    screenEntryPoint,
    team,
  })
  useStayWhile(isBusy && !isEditMode)
  const hasNoForm = isEditMode ? !isLeader : !isBusy && hasTeam
  useGiveWay(hasNoForm && !(isEditMode && isAwaited), showTeam)

  const values = {
    name: team?.name ?? '',
    description: team?.display?.description ?? '',
    emoji: team?.display?.emoji || '😃',
    color: team?.display?.color || availableColors?.[0] || white,
    ...draft,
  }
  return (
    <ScreenContainer>
      <ScreenHeader title={title} withBack />
      {hasNoForm ? (
        <LoadState onRetry={loadTeam} />
      ) : (
        <TeamCreateForm
          colors={availableColors}
          isSubmitting={isBusy}
          onChange={change}
          onSubmit={() => (isEditMode ? modify : create)(values)}
          submitTitle={title}
          values={values}
        />
      )}
    </ScreenContainer>
  )
}

export const ChallengeCreateTeamScreen = defineScreen(ScreenNames.CHALLENGE_CREATE_TEAM, Screen)
