import { ScrollView, StyleSheet } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { RichText } from '@/shell/kit/RichText/RichText'
import { useOpenScreen } from '@/shell/navigation'
import { useGetChallengeMixpanelProps } from '@/state/challenge'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { TeamJoinPanel } from './TeamJoinPanel'
import { useAfterModal } from './useAfterModal'

interface TeamJoinOrCreateModalProps {
  challenge: Challenge
  isVisible: boolean
  onClose: () => void
  screenEntryPoint: string
}

const { CHALLENGE_CREATE_TEAM: CREATE, CHALLENGE_JOIN_TEAM_BY_CODE: JOIN } = ScreenNames

/** Asks whether the member wants to create a team or join one. */
export const TeamJoinOrCreateModal = ({
  challenge: { _id: challengeId, display, teamCapacity },
  isVisible,
  onClose,
  screenEntryPoint,
}: TeamJoinOrCreateModalProps) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  const afterModal = useAfterModal()
  const properties = useGetChallengeMixpanelProps({ challengeId })

  const start = (route: typeof CREATE | typeof JOIN) => {
    onClose()
    MixpanelService.track(
      route === JOIN ? mixpanelEvents.TEAM_JOIN_STARTED : mixpanelEvents.TEAM_CREATE_STARTED,
      { ...properties, [mixpanelParams.ENTRY_POINT]: screenEntryPoint },
    )
    afterModal(() => openScreen(route, { screenEntryPoint }))
  }
  return (
    <AppModal
      isVisible={isVisible}
      label={t('ds-challenges.team.team-list.join-or-create')}
      onClose={onClose}
      withCloseButton={false}
    >
      <ScrollView bounces={false}>
        <TeamJoinPanel
          badge={display?.badge ? { uri: display.badge } : undefined}
          button={
            <VekButton
              buttonStyle={styles.button}
              onPress={() => start(CREATE)}
              title={t('ds-challenges.team.create-team')}
              type="round"
            />
          }
          challengeName={display?.title}
          joinAction={() => start(JOIN)}
          joinLinkText={t('ds-challenges.team.join-team')}
          joinText={
            <RichText
              spans={{ 0: { style: styles.bold } }}
              text={t('ds-challenges.team.join-or-create.info', { count: teamCapacity ?? 4 })}
            />
          }
        />
      </ScrollView>
    </AppModal>
  )
}

const styles = StyleSheet.create({
  button: { height: 50, marginTop: 16 },
  bold: { fontWeight: 'bold', lineHeight: 30 },
})
