import { memo } from 'react'
import { View } from 'react-native'
import { BoldText, RegularText } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'
import { getFontSize } from './team'
import { TeamDisc } from './TeamDisc'

interface TeamHeaderProps {
  teamName?: string
  teamCatchphrase?: string
  teamIcon?: string
  teamColor?: string
  /** The text for the number of members. */
  membersCount?: string
}

export const TeamHeader = memo(function TeamHeader({
  membersCount,
  teamCatchphrase,
  teamColor,
  teamIcon,
  teamName,
}: TeamHeaderProps) {
  const styles = useStyles()
  const { grey20 } = useTheme().colors
  return (
    <View>
      <View style={styles.row}>
        <TeamDisc color={teamColor || grey20} emoji={teamIcon} size={64} />
        <View style={styles.texts}>
          <BoldText style={styles.name}>{teamName}</BoldText>
          {membersCount ? (
            <BoldText style={styles.count}>{membersCount}</BoldText>
          ) : (
            <RegularText style={styles.beside}>{teamCatchphrase}</RegularText>
          )}
        </View>
      </View>
      {teamCatchphrase ? <RegularText style={styles.below}>{teamCatchphrase}</RegularText> : null}
    </View>
  )
})

const useStyles = makeStyles(theme => {
  const { black80, grey80: color } = theme.colors
  return {
    row: { alignItems: 'center', flexDirection: 'row', gap: 16 },
    texts: { flex: 1, gap: 4 },
    name: { color: black80, fontSize: getFontSize(theme, 'myTeam.teamName', 14) },
    count: { color, fontSize: getFontSize(theme, 'teamDetail.teamNumber', 12) },
    beside: { color, fontSize: getFontSize(theme, 'myTeam.teamCatchphrase', 14) },
    below: {
      color,
      fontSize: getFontSize(theme, 'teamDetail.teamCatchphrase', 14),
      marginVertical: 16,
    },
  }
})
