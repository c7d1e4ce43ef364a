import { memo, type ReactNode } from 'react'
import { View } from 'react-native'
import { UserAvatar } from '@/design-system/vek-ui'
import { RegularText } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'
import { getFullName } from '@/utils/members'
import { FreePlaceIcon } from './drawings'
import { getFontSize } from './team'
import { TeamDisc } from './TeamDisc'

export interface TeamItemProps {
  firstName?: string
  lastName?: string
  picture?: string
  /** The size of the avatar. `fontSize` is that of its initials. */
  size?: number
  fontSize?: number
  /** Set in the row of a team, instead of a person's name. */
  teamName?: string
  teamIcon?: string
  teamColor?: string
  /** Set in the row of a free place. */
  isPlaceholder?: boolean
  placeholderText?: string
  rightItem?: ReactNode
}

/** One row: a person, a team or a free place. */
export const TeamItem = memo(function TeamItem(props: TeamItemProps) {
  const { firstName, isPlaceholder, lastName, placeholderText, rightItem, teamName } = props
  const styles = useStyles()
  const name = teamName ?? getFullName({ first_name: firstName, last_name: lastName })
  return (
    <View style={[styles.row, isPlaceholder && styles.faint]}>
      <View aria-hidden style={styles.picture}>
        <Picture {...props} />
      </View>
      <RegularText numberOfLines={1} style={[styles.name, isPlaceholder && styles.free]}>
        {isPlaceholder ? placeholderText : name}
      </RegularText>
      {rightItem}
    </View>
  )
})

const Picture = ({ fontSize = 16, size = 32, ...item }: TeamItemProps) => {
  const { grey60 } = useTheme().colors
  if (item.isPlaceholder) return <FreePlaceIcon color={grey60} />
  if (item.teamName !== undefined) {
    return <TeamDisc color={item.teamColor} emoji={item.teamIcon} emojiSize={12} size={32} />
  }
  const { firstName, lastName, picture } = item
  return <UserAvatar {...{ firstName, fontSize, lastName, picture, size }} />
}

const useStyles = makeStyles(theme => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: 12, minHeight: 56 },
  faint: { opacity: 0.5 },
  picture: { minWidth: 32 },
  name: {
    color: theme.colors.black80,
    flex: 1,
    fontSize: getFontSize(theme, 'teamUser.userName', 14),
  },
  free: { color: theme.colors.grey60 },
}))
