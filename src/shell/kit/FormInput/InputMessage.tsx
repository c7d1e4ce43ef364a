import { StyleSheet, View } from 'react-native'
import { RowContainer } from '@/shell/ui'
import { Text, useTheme } from '@/theme'
import { MessageAlertIcon, MessageCheckIcon, MessageInfoIcon } from './fieldDrawings'

export type FieldState = 'success' | 'warning' | 'error' | 'info'

interface InputMessageProps {
  type?: FieldState
  children?: string
}

/** The message below a field, with the colour and icon of the field's state. */
export const InputMessage = ({ type, children }: InputMessageProps) => {
  const { input } = useTheme()
  const Glyph = type && glyphs[type]
  return (
    <RowContainer style={styles.row}>
      {Glyph && (
        <View style={[styles.disc, { backgroundColor: input[type].iconColor }]}>
          <Glyph />
        </View>
      )}
      <Text
        style={[
          styles.text,
          { color: type ? input[type].textColor : input.textColor },
          { fontFamily: input.messageFontFamily },
        ]}
      >
        {children}
      </Text>
    </RowContainer>
  )
}

const glyphs = {
  success: MessageCheckIcon,
  warning: MessageAlertIcon,
  error: MessageAlertIcon,
  info: MessageInfoIcon,
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, paddingLeft: 5, width: '100%' },
  disc: {
    alignItems: 'center',
    borderRadius: 8,
    height: 16,
    justifyContent: 'center',
    marginRight: 5,
    width: 16,
  },
  text: { flex: 1, fontSize: 12 },
})
