import { useState } from 'react'
import { Keyboard, StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { Spinner } from '@/shell/kit/LoadingIndicator/Spinner'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, useGiveWay, type ScreenProps } from '@/shell/navigation'
import { KeyboardRoom, ScreenContainer, ScreenScrollViewContainer } from '@/shell/ui'
import { getChallengeGroups, getStoreClientId } from '@/state'
import { useGetChallengeMixpanelProps } from '@/state/challenge'
import { useTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { useOneAtATime } from '@/utils/hooks'
import { OpenedChallengeGate } from '../OpenedChallengeGate'
import { TeamCodeIllustration } from './drawings'
import { TeamCodeForm } from './join/TeamCodeForm'
import { useNotice } from './useNotice'
import { useHasTeam } from './useUserGroupChallenge'

type Props = ScreenProps<typeof ScreenNames.CHALLENGE_JOIN_TEAM_BY_CODE>

const Screen = (props: Props) => {
  const title = useTranslation()('ds-challenges.team.join-team')
  return (
    <OpenedChallengeGate title={title}>
      {challenge => (
        <ScreenContainer>
          <ScreenHeader title={title} withBack />
          <KeyboardRoom style={styles.room}>
            <ScreenScrollViewContainer
              automaticallyAdjustKeyboardInsets={false}
              contentContainerStyle={styles.page}
            >
              <CodeEntry {...props} challenge={challenge} />
            </ScreenScrollViewContainer>
          </KeyboardRoom>
        </ScreenContainer>
      )}
    </OpenedChallengeGate>
  )
}

const CodeEntry = ({ challenge, navigation, route }: Props & { challenge: Challenge }) => {
  const challengeId = challenge._id
  const { screenEntryPoint } = route.params ?? {}
  const t = useTranslation()
  const notify = useNotice()
  const { grey20, grey60 } = useTheme().colors
  const clientId = useSelector(getStoreClientId) ?? undefined
  const properties = useGetChallengeMixpanelProps({ challengeId })
  const [code, setCode] = useState('')
  const { isBusy, run } = useOneAtATime()
  const hasTeam = useHasTeam(challenge)
  useGiveWay(hasTeam, () => navigation.replace(ScreenNames.CHALLENGE_MY_TEAM, { screenEntryPoint }))

  const isTooShort = code.length < 2
  const lookUp = async () => {
    Keyboard.dismiss()
    MixpanelService.track(mixpanelEvents.TEAM_CODE_ADDED, {
      ...properties,
      [mixpanelParams.ENTRY_POINT]: screenEntryPoint,
      [mixpanelParams.TEAM_CODE]: code,
    })
    const answer = await getChallengeGroups({ clientId, code, resourceId: challengeId })
    const foundTeam = answer?.data?.[0]
    if (!foundTeam) notify('error', t('ds-challenges.team.code-error'))
    else if (navigation.isFocused()) {
      navigation.replace(ScreenNames.CHALLENGE_JOIN_TEAM_INFO, { foundTeam, screenEntryPoint })
    }
  }
  const submit = () => isTooShort || run(lookUp)

  if (hasTeam) return <Spinner size="large" />
  return (
    <TeamCodeForm
      button={
        <VekButton
          buttonStyle={styles.create}
          onPress={() => navigation.navigate(ScreenNames.CHALLENGE_CREATE_TEAM)}
          title={t('ds-challenges.team.create-team')}
          type="round"
        />
      }
      icon={<TeamCodeIllustration color="#2B5FE3" height={75} width={80} />}
      onChangeInput={setCode}
      onSubmit={submit}
      placeholder={t('ds-team.code.placeholder')}
      subTitle={t('ds-challenges.team.enter-no-code.nfo')}
      title={t('ds-challenges.team.enter-code-info')}
      validateCodeButton={
        <VekButton
          backgroundColorDisabled={grey20}
          buttonStyle={styles.validate}
          disabled={isTooShort}
          disabledTitleStyle={{ color: grey60 }}
          loading={isBusy}
          onPress={submit}
          title={t('ds-challenges.team.button-validate-code')}
          type="round"
        />
      }
      value={code}
    />
  )
}

const styles = StyleSheet.create({
  room: { flex: 1 },
  page: { flexGrow: 1, justifyContent: 'center', padding: 24 },
  validate: { width: 120 },
  create: { height: 50 },
})

export const ChallengeJoinTeamByCodeScreen = defineScreen(
  ScreenNames.CHALLENGE_JOIN_TEAM_BY_CODE,
  Screen,
)
