import { View } from 'react-native'
import { RANKS } from '@/engine/utils/constants'
import type { User } from '@/engine/utils/records'
import { getThemeToken, makeStyles, type Theme } from '@/theme'
import { ProfileIdentityCard } from './ProfileIdentityCard'
import { ProfileTopBar } from './ProfileTopBar'

interface ProfileHeaderProps {
  isCurrentUser: boolean
  rank?: string
  /** Until this is loaded, the header shows only its top bar. */
  userInfos?: Pick<User, 'first_name' | 'last_name' | 'picture'>
}

export const ProfileHeader = ({ isCurrentUser, rank, userInfos }: ProfileHeaderProps) => {
  const styles = useStyles()
  return (
    // A minimum, since a long name needs more height.
    <View style={{ minHeight: rank === RANKS.AMBASSADOR ? 220 : 200 }}>
      <View style={styles.bandRoom}>
        <View style={styles.band} />
      </View>
      <ProfileTopBar isCurrentUser={isCurrentUser} />
      {userInfos && (
        <ProfileIdentityCard
          first_name={userInfos.first_name}
          isCurrentUser={isCurrentUser}
          last_name={userInfos.last_name}
          picture={userInfos.picture}
          rank={rank}
        />
      )}
    </View>
  )
}

export const getHeaderColor = (theme: Theme) =>
  getThemeToken(theme, 'profile.header.backgroundColor', theme.colors.primary)

const useStyles = makeStyles(theme => ({
  bandRoom: { height: 180, overflow: 'hidden', position: 'absolute', width: '100%' },
  band: {
    backgroundColor: getHeaderColor(theme),
    borderBottomLeftRadius: 400,
    borderBottomRightRadius: 400,
    flex: 1,
    transform: [{ scaleX: 1.5 }],
  },
}))
