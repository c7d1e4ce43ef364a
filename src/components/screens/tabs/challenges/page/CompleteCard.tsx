import {
  Image,
  StyleSheet,
  View,
  type FlexAlignType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { UserAvatar } from '@/design-system/vek-ui'
import { toImageSource, type Picture } from '@/shell/contexts'
import { getThemeToken, Text, useTheme } from '@/theme'

interface CompleteCardProps {
  /** The laurel wreath around the avatar. */
  img?: Picture
  /** The URL of the member's picture. */
  picture?: string
  firstName?: string
  lastName?: string
  text?: string
  completionText?: string
  /** The size of the avatar. */
  size?: number
  containerStyle?: StyleProp<ViewStyle>
}

/** Shows a member's avatar inside a picture, with up to two lines of text below. */
export const CompleteCard = ({
  img,
  picture,
  firstName,
  lastName,
  text,
  completionText,
  size,
  containerStyle,
}: CompleteCardProps) => {
  const theme = useTheme()
  const token = <Value,>(key: string, usual: Value) =>
    getThemeToken(theme, `challenge.complete.${key}`, usual) || usual
  const side = size ?? token<number | undefined>('avatarSize', undefined)
  const font: TextStyle = {
    color: theme.colors.black,
    fontFamily: token('fontFamily', 'arial'),
    fontSize: token('fontSize', 14),
    fontWeight: token<TextStyle['fontWeight']>('fontWeight', 'normal'),
    lineHeight: token('lineHeight', 22),
    textAlign: token<TextStyle['textAlign']>('textAlign', 'center'),
  }
  const card = {
    backgroundColor: token('backgroundColor', 'grey'),
    borderRadius: token('borderRadius', 10),
    padding: token('padding', 10),
  }
  return (
    <View style={[styles.card, card, containerStyle]}>
      <View style={styles.pictures}>
        {img ? <Image resizeMode="contain" source={toImageSource(img)} style={styles.img} /> : null}
        <View
          style={{
            alignSelf: token<FlexAlignType>('avatarAlign', 'center'),
            bottom: token('avatarBottom', 40),
            position: token<ViewStyle['position']>('avatarPosition', 'relative'),
          }}
        >
          <UserAvatar
            firstName={firstName}
            fontSize={side && Math.round(side * 0.4)}
            lastName={lastName}
            picture={picture}
            size={side}
          />
        </View>
      </View>
      {text ? <Text style={font}>{text}</Text> : null}
      {completionText ? <Text style={font}>{completionText}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', justifyContent: 'center', width: '100%' },
  pictures: { marginBottom: 24 },
  // The image file has three pixels per point.
  img: { height: 121, width: 174 },
})
