import { useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import type { Challenge, Group } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, useOpenScreen } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { mixpanelValues } from '@/tracking'
import { OpenedChallengeGate } from '../OpenedChallengeGate'
import { TeamList, TeamRow } from './list/TeamList'
import { TeamPreviewModal } from './list/TeamPreviewModal'
import { useTeamPages } from './list/useTeamPages'
import { TeamJoinOrCreateModal } from './TeamJoinOrCreateModal'
import { getIsTeamAwaited, useUserGroupChallenge } from './useUserGroupChallenge'

const Screen = () => {
  const title = useTranslation()('ds-challenges.team-all-button')
  return (
    <OpenedChallengeGate title={title}>
      {challenge => (
        <ScreenContainer>
          <ScreenHeader title={title} withBack />
          <Teams challenge={challenge} />
        </ScreenContainer>
      )}
    </OpenedChallengeGate>
  )
}

const Teams = ({ challenge }: { challenge: Challenge }) => {
  const [selectedTeam, setSelectedTeam] = useState<Group>()
  return (
    <>
      <TeamList
        {...useTeamPages(challenge._id)}
        onPressItem={setSelectedTeam}
        stickyFooter={<OwnTeam challenge={challenge} />}
      />
      <TeamPreviewModal
        challengeId={challenge._id}
        isVisible={Boolean(selectedTeam)}
        onCloseModal={() => setSelectedTeam(undefined)}
        selectedTeam={selectedTeam}
      />
    </>
  )
}

/** Shows the member's team, or a button to create or join one. */
const OwnTeam = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const styles = useStyles()
  const openScreen = useOpenScreen()
  const team = useUserGroupChallenge(challenge)
  const isAwaited = useSelector(getIsTeamAwaited)
  const [isModalVisible, setIsModalVisible] = useState(false)
  if (team?._id) {
    return (
      <View style={styles.own}>
        <TeamRow onPress={() => openScreen(ScreenNames.CHALLENGE_MY_TEAM)} team={team} />
      </View>
    )
  }
  return (
    <>
      <VekButton
        buttonStyle={styles.button}
        loading={isAwaited}
        onPress={() => setIsModalVisible(true)}
        title={t('ds-challenges.team.team-list.join-or-create')}
        type="round"
      />
      <TeamJoinOrCreateModal
        challenge={challenge}
        isVisible={isModalVisible}
        onClose={() => setIsModalVisible(false)}
        screenEntryPoint={mixpanelValues.CHALLENGE_RANKING_PAGE}
      />
    </>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  own: { backgroundColor: colors.grey20, paddingVertical: 6 },
  button: { alignSelf: 'center', marginBottom: 32, marginTop: 12, width: '80%' },
}))

export const ChallengeTeamListScreen = defineScreen(ScreenNames.CHALLENGE_TEAM_LIST, Screen)
