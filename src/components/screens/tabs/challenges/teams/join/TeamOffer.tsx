import { Pressable, View } from 'react-native'
import { ExclamationCircle } from '@/design-system/vek-icons'
import { VekButton } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { RichText } from '@/shell/kit/RichText/RichText'
import { useStayWhile } from '@/shell/navigation'
import { BoldText, RegularText, ScreenScrollViewContainer } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'
import { isTeamFull } from '../team'
import { TeamHeader } from '../TeamHeader'
import { LeaderLabel, TeamMembers } from '../TeamMembers'
import { useBackToChallenge } from '../useBackToChallenge'
import { ChallengeObjectiveSummary } from './ChallengeObjectiveSummary'
import { useJoinTeam, type JoinOptions } from './useJoinTeam'

interface TeamOfferProps extends JoinOptions {
  isInvitation: boolean
  onCancel: () => void
}

/** Shows a team, whether the member can join it, and the button for that. */
export const TeamOffer = ({ isInvitation, onCancel, ...options }: TeamOfferProps) => {
  const { challenge, team } = options
  const t = useTranslation()
  const styles = useStyles()
  const { error, grey20 } = useTheme().colors
  const backToChallenge = useBackToChallenge(challenge)
  const { hasOtherTeam, isBusy, isMember, isRegisteredMember, join } = useJoinTeam(options)
  const isKept = useStayWhile(isBusy)

  const canRegister = isRegisteredMember || (challenge.userCanRegister ?? true)
  const canJoin = canRegister && (isMember || !isTeamFull(team))
  const refusal = canRegister
    ? 'ds-challenges.team.join-full-members'
    : 'ds-challenge.error-registration-forbidden'
  const message = t(canJoin ? 'ds-challenges.team.join-team-info' : refusal, {
    teamName: team.name,
    challengeTitle: challenge.display?.title,
  })
  const bold = { style: styles.bold }
  if (hasOtherTeam) return <LoadState onRetry={options.readAgain} />
  return (
    <>
      <ScreenScrollViewContainer>
        <TeamMembers
          header={
            <View style={styles.header}>
              {canJoin ? (
                <TeamHeader teamColor={team.display?.color} teamIcon={team.display?.emoji} />
              ) : (
                <ExclamationCircle color={error} height={31} width={31} />
              )}
              <RegularText size={16} style={styles.message}>
                <RichText spans={{ 0: bold, 1: bold }} text={message} />
              </RegularText>
              <ChallengeObjectiveSummary challenge={challenge} />
            </View>
          }
          members={team.members}
          rightItem={<LeaderLabel text={t('ds-challenges.team.leader-name')} />}
          title={t('ds-teams.myteam.members-title')}
        />
      </ScreenScrollViewContainer>
      <View style={styles.buttons}>
        {isInvitation && canRegister && (
          <View style={styles.share}>
            <VekButton
              backgroundColor={grey20}
              buttonStyle={styles.button}
              disabled={isKept}
              onPress={backToChallenge}
              title={t('ds-challenges.team.back-to-challenge')}
              titleStyle={styles.quiet}
              type="round"
            />
          </View>
        )}
        {canJoin && (
          <View style={styles.share}>
            <VekButton
              buttonStyle={styles.button}
              loading={isBusy}
              onPress={join}
              title={t('ds-challenges.team.join.confirm')}
              type="round"
            />
          </View>
        )}
      </View>
      {isInvitation && canJoin && (
        <Pressable
          disabled={isKept}
          onPress={onCancel}
          role="button"
          style={[styles.cancel, isKept && styles.disabled]}
        >
          <BoldText style={styles.link}>{t('ds-challenges.team.join.cancel')}</BoldText>
        </Pressable>
      )}
    </>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  header: { paddingTop: 16 },
  message: { lineHeight: 28, marginTop: 24 },
  bold: { fontWeight: 'bold' },
  buttons: { alignSelf: 'center', flexDirection: 'row', gap: 12, marginVertical: 12, width: '90%' },
  share: { flex: 1 },
  button: { height: 55 },
  quiet: { color: colors.grey80 },
  cancel: { alignSelf: 'center', marginBottom: 8, padding: 12 },
  disabled: { opacity: 0.5 },
  link: { color: colors.primaryText },
}))
