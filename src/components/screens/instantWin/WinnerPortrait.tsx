import { memo } from 'react'
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native'
import { UserAvatar } from '@/design-system/vek-ui'
import type { InstantWinPrize } from '@/engine/utils/records'
import { makeStyles, Text } from '@/theme'

export type Winner = NonNullable<InstantWinPrize['user']>

interface WinnerPortraitProps {
  winner: Winner
  name: string
  numberOfLines: number
  onPress: (winner: Winner) => void
  style?: StyleProp<ViewStyle>
}

/** An avatar over a name. */
export const WinnerPortrait = memo(function WinnerPortrait({
  name,
  numberOfLines,
  onPress,
  style,
  winner,
}: WinnerPortraitProps) {
  const styles = useStyles()
  return (
    <Pressable
      onPress={() => onPress(winner)}
      role="button"
      style={[styles.portrait, style]}
      testID="winner"
    >
      <View aria-hidden style={styles.avatar}>
        <UserAvatar
          firstName={winner.first_name}
          lastName={winner.last_name}
          picture={winner.picture}
        />
      </View>
      <Text numberOfLines={numberOfLines} style={styles.name}>
        {name}
      </Text>
    </Pressable>
  )
})

/** Who has won twice stands twice. */
export const getWinnerKey = ({ _id }: Winner, position: number) => `${position} ${_id}`

const useStyles = makeStyles(({ avatar }) => ({
  portrait: { alignItems: 'center' },
  avatar: { height: avatar.size },
  name: {
    color: avatar.firstNameColor,
    fontFamily: avatar.fontFamily,
    fontWeight: avatar.fontWeight,
    marginTop: 12,
    textAlign: 'center',
    width: avatar.size,
  },
}))
