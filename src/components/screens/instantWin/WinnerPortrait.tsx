import { memo } from 'react'
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { UserAvatar } from '@/design-system/vek-ui'
import type { InstantWinPrize } from '@/engine/utils/records'
import { Text, useTheme } from '@/theme'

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
  const { firstNameColor: color, fontFamily, fontWeight, size } = useTheme().avatar
  return (
    <Pressable
      onPress={() => onPress(winner)}
      role="button"
      style={[styles.portrait, style]}
      testID="winner"
    >
      <View aria-hidden style={{ height: size }}>
        <UserAvatar
          firstName={winner.first_name}
          lastName={winner.last_name}
          picture={winner.picture}
        />
      </View>
      <Text
        numberOfLines={numberOfLines}
        style={[styles.name, { color, fontFamily, fontWeight, width: size }]}
      >
        {name}
      </Text>
    </Pressable>
  )
})

/** Who has won twice stands twice. */
export const getWinnerKey = ({ _id }: Winner, position: number) => `${position} ${_id}`

const styles = StyleSheet.create({
  portrait: { alignItems: 'center' },
  name: { marginTop: 12, textAlign: 'center' },
})
