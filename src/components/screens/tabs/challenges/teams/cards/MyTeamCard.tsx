import { Pressable, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { useOpenScreen } from '@/shell/navigation'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { mixpanelValues } from '@/tracking'
import { TeamDisc } from '../TeamDisc'
import { useUserGroupChallenge } from '../useUserGroupChallenge'

export const MyTeamCard = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const styles = useStyles()
  const openScreen = useOpenScreen()
  const team = useUserGroupChallenge(challenge)
  if (!team?._id) return null

  const open = () =>
    openScreen(ScreenNames.CHALLENGE_MY_TEAM, { screenEntryPoint: mixpanelValues.CHALLENGE_PAGE })
  return (
    <View style={styles.block}>
      <BoldText style={styles.line}>{t('ds-challenges.team.my-team.title')}</BoldText>
      <Pressable onPress={open} role="button" style={styles.tile}>
        <TeamDisc color={team.display?.color} emoji={team.display?.emoji} size={40} />
        <View style={styles.texts}>
          <BoldText numberOfLines={2} style={styles.line}>
            {team.name}
          </BoldText>
          <RegularText style={[styles.line, styles.members]}>
            {t('ds-teams.members', { members: team.membersCount ?? 1 })}
          </RegularText>
        </View>
      </Pressable>
    </View>
  )
}

const useStyles = makeStyles(({ colors }) => ({
  block: { marginTop: 28 },
  line: { lineHeight: 22 },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.grey40,
    borderRadius: 8,
    borderWidth: 1,
    boxShadow: `0 2px 4px ${colors.shadowColor}40`,
    flexDirection: 'row',
    marginTop: 8,
    minHeight: 88,
    paddingHorizontal: 20,
  },
  texts: { flex: 1, marginLeft: 16 },
  members: { color: colors.grey80 },
}))
