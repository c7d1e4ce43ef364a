import type { ComponentProps } from 'react'
import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { BoldText, box, RegularText } from '@/shell/ui'

// The layout components that the modals of a challenge share.

const BUTTON_HEIGHT = 64
/** The badge stands half above the upper edge of the modal and half below it. */
export const HALF_BADGE = 60

const styles = StyleSheet.create({
  badge: { alignSelf: 'center', position: 'absolute', top: -HALF_BADGE, zIndex: 1 },
  info: { alignItems: 'center', paddingHorizontal: 24, paddingTop: 28 },
  prizes: { paddingBottom: 8, paddingTop: 40 },
  button: { minHeight: BUTTON_HEIGHT, width: '100%' },
  input: { marginTop: 34, width: '100%' },
  formRow: { justifyContent: 'space-between', marginTop: 8, width: '100%' },
  message: { flexDirection: 'row', marginTop: 16, width: '100%' },
  text: { lineHeight: 30, textAlign: 'center' },
  label: { marginBottom: 8 },
})

/** Lets the badge overlap the upper edge of the modal. */
export const BadgeContainer = box(styles.badge)
export const ChallengeInstantWinPrizesContainer = box(styles.prizes)
export const ButtonContainer = box(styles.button)
export const InputContainer = box(styles.input)
export const FormRowContainer = box(styles.formRow)
export const MessageInfoContainer = box(styles.message)

export const InfoContainer = ({
  paddingBottom = 40,
  style,
  ...props
}: ViewProps & { paddingBottom?: number }) => (
  <View {...props} style={[styles.info, { paddingBottom }, style]} />
)

/** `width` is in per cent. */
export const FormInputContainer = ({ width = 33, ...props }: ViewProps & { width?: number }) => (
  <View {...props} style={{ width: `${width}%` }} />
)

export const RegularModalText = ({ style, ...props }: ComponentProps<typeof RegularText>) => (
  <RegularText {...props} style={[styles.text, style]} />
)

export const FormBoldText = ({ style, ...props }: ComponentProps<typeof BoldText>) => (
  <BoldText {...props} style={[styles.label, style]} />
)

/** Fills a `ButtonContainer` and follows the lower corners of the modal. */
export const buttonStyle = {
  borderRadius: 0,
  borderBottomLeftRadius: 15,
  borderBottomRightRadius: 15,
  height: BUTTON_HEIGHT,
  width: '100%',
} satisfies ViewStyle
