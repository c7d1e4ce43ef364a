import { memo } from 'react'
import {
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { UserAvatar } from '@/design-system/vek-ui'
import type { InstantWinPrize } from '@/engine/utils/records'
import { getThemeToken, Text, useTheme } from '@/theme'

export type Winner = NonNullable<InstantWinPrize['user']>

interface WinnerPortraitProps {
  winner: Winner
  name: string
  /** Shows the name. Without this, only screen readers read it. */
  withName?: boolean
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
  withName = true,
}: WinnerPortraitProps) {
  const { avatar } = useTheme()
  const { firstNameColor: color, fontFamily, fontWeight, size } = avatar
  const justifyContent = getThemeToken<ViewStyle['justifyContent']>(
    avatar,
    'justifyContent',
    'center',
  )
  const textAlign = getThemeToken<TextStyle['textAlign']>(avatar, 'textAlign', 'center')
  return (
    <Pressable
      aria-label={withName ? undefined : name}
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
      {withName && (
        <View style={[styles.nameRow, { justifyContent, width: size }]}>
          <Text
            numberOfLines={numberOfLines}
            style={[styles.name, { color, fontFamily, fontWeight, textAlign }]}
          >
            {name}
          </Text>
        </View>
      )}
    </Pressable>
  )
})

/** A member who has won twice is in the list twice, so the id alone is not unique. */
export const getWinnerKey = ({ _id }: Winner, position: number) => `${position} ${_id}`

const styles = StyleSheet.create({
  portrait: { alignItems: 'center' },
  nameRow: { flexDirection: 'row', marginTop: 12 },
  name: { flexShrink: 1 },
})
