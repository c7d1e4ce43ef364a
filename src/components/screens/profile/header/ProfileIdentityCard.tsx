import { useState } from 'react'
import { View } from 'react-native'
import { Avatar } from '@/design-system/vek-ui'
import { firstCharacter } from '@/engine/utils/firstCharacter'
import { EditCircle } from '@/icons'
import { LoadingIndicator } from '@/shell/kit/LoadingIndicator/LoadingIndicator'
import { makeStyles, Text, useTheme } from '@/theme'
import { getFullName } from '@/utils/members'
import { Entrance } from '../Entrance'
import { AmbassadorButton } from './AmbassadorButton'
import { ProfilePicture } from './ProfilePicture'

interface ProfileIdentityCardProps {
  first_name?: string
  last_name?: string
  picture?: string
  rank?: string
  isCurrentUser: boolean
}

export const ProfileIdentityCard = ({
  first_name,
  isCurrentUser,
  last_name,
  picture,
  rank,
}: ProfileIdentityCardProps) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const [isUploading, setIsUploading] = useState(false)
  return (
    <Entrance style={styles.identity} tension={700} y={-55}>
      <ProfilePicture
        containerStyle={styles.frame}
        isCurrentUser={isCurrentUser}
        isLoading={isUploading}
        profileImage={picture}
        setLoading={setIsUploading}
      >
        <View style={styles.rim}>
          {isUploading ? (
            <LoadingIndicator isLoading />
          ) : (
            <Avatar
              size={94}
              source={picture}
              title={firstCharacter(first_name) + firstCharacter(last_name)}
            />
          )}
        </View>
        {isCurrentUser && !isUploading && (
          <View style={styles.edit}>
            <EditCircle
              borderColor={colors.grey40}
              circleColor={colors.white}
              color={colors.primary}
              size={30}
            />
          </View>
        )}
      </ProfilePicture>
      <View style={styles.card}>
        <Text role="heading" style={styles.name}>
          {getFullName({ first_name, last_name })}
        </Text>
        <AmbassadorButton rank={rank} />
      </View>
    </Entrance>
  )
}

const useStyles = makeStyles(({ colors, fontColor, fontTitle3 }) => ({
  identity: { marginTop: -14, pointerEvents: 'box-none' },
  frame: {
    alignItems: 'center',
    alignSelf: 'center',
    height: 125,
    justifyContent: 'center',
    width: 125,
    zIndex: 1,
  },
  rim: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 50,
    height: 100,
    justifyContent: 'center',
    width: 100,
  },
  edit: { bottom: 15, position: 'absolute', right: 15 },
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderRadius: 15,
    boxShadow: '0 4px 14px rgba(0, 0, 0, 0.12)',
    gap: 6,
    marginHorizontal: 20,
    marginTop: -67,
    minHeight: 110,
    padding: 14,
    paddingTop: 58,
  },
  name: { ...fontTitle3, color: fontColor.primary, maxWidth: '100%', textAlign: 'center' },
}))
