import type { ReactElement } from 'react'
import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native'
import { Text } from '@/theme'

interface NotificationsProps {
  icon?: ReactElement
  textTitle?: string
  textStyle?: StyleProp<TextStyle>
}

/** One row with an icon and a text. */
export const Notifications = ({ icon, textTitle, textStyle }: NotificationsProps) => (
  <View style={sheet.snackBar}>
    {icon}
    <Text style={[sheet.text, textStyle]}>{textTitle}</Text>
  </View>
)

/** Style for the icons of `Notifications`. */
export const styles = { iconStyle: { color: 'blue' } }

const sheet = StyleSheet.create({
  snackBar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 68,
    width: '100%',
    paddingLeft: 30,
  },
  // A long text wraps instead of leaving the row.
  text: { flexShrink: 1 },
})
