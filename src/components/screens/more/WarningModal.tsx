import type { ReactNode } from 'react'
import { Pressable, ScrollView } from 'react-native'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { RichText } from '@/shell/kit/RichText/RichText'
import { BoldText } from '@/shell/ui'
import { makeStyles, useTheme } from '@/theme'

interface WarningModalProps {
  isVisible: boolean
  confirmTitle: string
  onConfirm: () => void
  cancelTitle: string
  onCancel: () => void
  children: ReactNode
}

/** Asks for confirmation before an action that cannot be undone. Only its two buttons close it. */
export const WarningModal = ({
  cancelTitle,
  children,
  confirmTitle,
  isVisible,
  onCancel,
  onConfirm,
}: WarningModalProps) => {
  const styles = useStyles()
  const { carnation } = useTheme().colors
  return (
    <AppModal closable={false} isVisible={isVisible} label={confirmTitle} withCloseButton={false}>
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
      {/* Both buttons are still visible while the modal slides out, so they are disabled. */}
      <Pressable disabled={!isVisible} onPress={onConfirm} role="button" style={styles.confirm}>
        <BoldText color={carnation} style={styles.centred}>
          {confirmTitle}
        </BoldText>
      </Pressable>
      <Pressable disabled={!isVisible} onPress={onCancel} role="button" style={styles.cancel}>
        <BoldText>{cancelTitle}</BoldText>
      </Pressable>
    </AppModal>
  )
}

interface ModalTextProps {
  text: string
  /** The numbers of the marked parts that are bold. */
  bold?: number[]
  /** Makes the bold parts links. */
  onPressBold?: () => void
  color?: string
}

/** A paragraph of the modal. */
export const ModalText = ({ bold = [], color, onPressBold, text }: ModalTextProps) => {
  const styles = useStyles()
  const span = { onPress: onPressBold, style: [styles.bold, onPressBold && styles.link] }
  return (
    <RichText
      spans={Object.fromEntries(bold.map(mark => [mark, span]))}
      style={[styles.text, styles.centred, color ? { color } : null]}
      text={text}
    />
  )
}

const useStyles = makeStyles(({ colors, fontBody3, fontBold, fontColor }) => ({
  content: { alignItems: 'center', gap: 20, padding: 24, paddingBottom: 8 },
  text: { ...fontBody3, color: fontColor.primary },
  centred: { textAlign: 'center' },
  bold: { fontFamily: fontBold.fontFamily, fontWeight: fontBold.fontWeight },
  link: { textDecorationLine: 'underline' },
  confirm: { justifyContent: 'center', minHeight: 64, paddingHorizontal: 24 },
  cancel: {
    alignItems: 'center',
    backgroundColor: colors.grey20,
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
    height: 70,
    justifyContent: 'center',
  },
}))
