import { memo } from 'react'
import { View } from 'react-native'
import { dayjs } from '@/config/dates'
import type { Challenge, Group } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { getFullName } from '@/utils/members'
import { FullTeamIcon } from '../drawings'
import { isTeamFull } from '../team'
import { TeamDisc } from '../TeamDisc'
import { LeaderLabel, TeamMembers } from '../TeamMembers'
import { TeamInvitation } from './TeamInvitation'

interface MyTeamDetailsProps {
  challenge: Challenge
  team: Group
  isLeader: boolean
  screenEntryPoint?: string
}

export const MyTeamDetails = memo(function MyTeamDetails({
  challenge,
  isLeader,
  screenEntryPoint,
  team,
}: MyTeamDetailsProps) {
  const t = useTranslation()
  const styles = useStyles()
  const { capacity, code, createdAt, display, members, membersCount } = team
  const isFull = isTeamFull(team)
  return (
    <TeamMembers
      {...{ capacity, members, membersCount }}
      footer={
        <View style={styles.footer}>
          {isFull && (
            <View style={styles.notice}>
              <FullTeamIcon color={styles.full.color} />
              <BoldText style={styles.full}>{t('ds-challenges.team.my-team.full-team')}</BoldText>
            </View>
          )}
          {createdAt ? (
            <RegularText size={12} style={styles.quiet}>
              {t('ds-challenges.team.creation-info', {
                userName: getFullName(members?.find(({ rank }) => rank === 'leader')),
                date: dayjs(createdAt).format('DD/MM/YYYY'),
              })}
            </RegularText>
          ) : null}
          {isLeader && !isFull && code ? (
            <TeamInvitation {...{ challenge, code, screenEntryPoint }} />
          ) : null}
        </View>
      }
      header={
        <View style={styles.header}>
          <TeamDisc color={display?.color} emoji={display?.emoji} size={80} />
          <RegularText style={[styles.quiet, styles.description]}>
            {display?.description}
          </RegularText>
        </View>
      }
      placeholder={t('ds-teams.myteam.available')}
      rightItem={<LeaderLabel text={t('ds-teams.leader')} />}
      title={t('ds-teams.myteam.members-title')}
    />
  )
})

const useStyles = makeStyles(({ colors }) => ({
  header: { alignItems: 'center', gap: 16, paddingBottom: 24, paddingTop: 16 },
  footer: { gap: 16, marginTop: 16 },
  notice: { alignItems: 'center', flexDirection: 'row', gap: 8, justifyContent: 'center' },
  full: { color: colors.primaryText, flexShrink: 1 },
  // Without `maxWidth`, a browser lets one very long word overflow on both sides.
  description: { maxWidth: '100%' },
  quiet: { color: colors.grey80, textAlign: 'center' },
}))
