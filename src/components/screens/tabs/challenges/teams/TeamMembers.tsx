import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import type { GroupMember } from '@/engine/utils/records'
import { BoldText } from '@/shell/ui'
import { makeStyles } from '@/theme'
import { getFontSize } from './team'
import { TeamItem } from './TeamItem'

interface TeamMembersProps {
  members?: readonly GroupMember[]
  title?: string
  /** The text of a free place. Without it, free places are not shown. */
  placeholder?: string
  capacity?: number
  membersCount?: number
  /** Shown at the end of a leader's row. */
  rightItem?: ReactNode
  header?: ReactNode
  footer?: ReactNode
}

export const TeamMembers = memo(function TeamMembers({
  capacity = 0,
  footer,
  header,
  members,
  membersCount = 0,
  placeholder,
  rightItem,
  title,
}: TeamMembersProps) {
  const styles = useStyles()
  return (
    <View style={styles.list}>
      {header}
      {title ? (
        <BoldText role="heading" style={styles.title}>
          {title}
        </BoldText>
      ) : null}
      {members?.map(({ _id, first_name, last_name, picture, rank }) => (
        <View key={_id} style={styles.row}>
          <TeamItem
            firstName={first_name}
            lastName={last_name}
            picture={picture}
            rightItem={rank === 'leader' ? rightItem : undefined}
          />
        </View>
      ))}
      {Array.from({ length: placeholder ? capacity - membersCount : 0 }, (_, index) => (
        <TeamItem key={`placeholder${index}`} isPlaceholder placeholderText={placeholder} />
      ))}
      {footer}
    </View>
  )
})

export const LeaderLabel = ({ text }: { text: string }) => (
  <BoldText style={useStyles().leader}>{text}</BoldText>
)

const useStyles = makeStyles(theme => {
  const { black80, grey20, primaryText } = theme.colors
  return {
    list: { paddingBottom: 24, paddingHorizontal: 24 },
    title: { color: black80, fontSize: getFontSize(theme, 'myTeam.teamName', 14), marginBottom: 8 },
    row: { borderBottomColor: grey20, borderBottomWidth: 1 },
    leader: { color: primaryText },
  }
})
