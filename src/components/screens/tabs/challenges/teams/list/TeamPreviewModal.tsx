import { useEffect, useState } from 'react'
import { ScrollView, View } from 'react-native'
import { useSelector } from 'react-redux'
import type { Group } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { RegularText } from '@/shell/ui'
import { getChallengeSingleGroup, getStoreClientId } from '@/state'
import { makeStyles } from '@/theme'
import { TeamHeader } from '../TeamHeader'
import { LeaderLabel, TeamMembers } from '../TeamMembers'

interface TeamPreviewModalProps {
  challengeId: string
  isVisible: boolean
  onCloseModal: () => void
  /** The team from the list, which comes without its members. */
  selectedTeam?: Group
}

export const TeamPreviewModal = ({
  challengeId,
  isVisible,
  onCloseModal,
  selectedTeam,
}: TeamPreviewModalProps) => {
  const styles = useStyles()
  const team = useSelectedTeam(challengeId, selectedTeam)
  return (
    <AppModal
      isVisible={isVisible}
      label={(team ?? selectedTeam)?.name ?? ''}
      onClose={onCloseModal}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        {team ? <Preview team={team} /> : <LoadingIndicator isLoading size={10} />}
      </ScrollView>
    </AppModal>
  )
}

/**
 * Returns the selected team with its members, or `undefined` while it is loading. Without a
 * selection it returns the last team, which stays visible while the modal slides out.
 */
const useSelectedTeam = (resourceId: string, selected: Group | undefined) => {
  const clientId = useSelector(getStoreClientId) ?? undefined
  const [shown, setShown] = useState<{ selected?: Group; team?: Group }>({})
  if (selected !== shown.selected) setShown({ selected, team: selected ? undefined : shown.team })

  useEffect(() => {
    if (!selected) return
    let isSelected = true
    getChallengeSingleGroup({ clientId, id: selected._id, resourceId }).then(team => {
      if (isSelected) setShown({ selected, team: team?._id ? team : selected })
    })
    return () => {
      isSelected = false
    }
  }, [clientId, resourceId, selected])
  return shown.team
}

const Preview = ({ team }: { team: Group }) => {
  const t = useTranslation()
  const styles = useStyles()
  const { display, members, name } = team
  const [capacity, count] = [team.capacity ?? 0, team.membersCount ?? 0]
  return (
    <TeamMembers
      footer={
        count < capacity && (
          <RegularText style={styles.footer}>
            {t('ds-challenges.team.team-list-not-filled')}
          </RegularText>
        )
      }
      header={
        <View style={styles.header}>
          <TeamHeader
            membersCount={
              count > 1
                ? t('ds-challenges.team.team-list.members-count', { count })
                : t('ds-challenges.team.team-list.member-single', { count })
            }
            teamCatchphrase={display?.description}
            teamColor={display?.color}
            teamIcon={display?.emoji}
            teamName={name}
          />
        </View>
      }
      members={members}
      rightItem={<LeaderLabel text={t('ds-challenges.team.leader-name')} />}
    />
  )
}

const useStyles = makeStyles(({ colors }) => ({
  content: { justifyContent: 'center', minHeight: 160 },
  header: { paddingRight: 24, paddingTop: 24 },
  footer: { color: colors.grey80, marginTop: 16, textAlign: 'center' },
}))
