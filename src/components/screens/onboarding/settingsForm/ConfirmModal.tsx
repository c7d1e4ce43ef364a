import type { ReactNode } from 'react'
import { View } from 'react-native'
import { AppModal, MODAL_POSITIONS } from '@/shell/kit/AppModal/AppModal'
import { ModalAnswers } from '@/shell/kit/AppModal/ModalAnswers'
import { BoldText, RegularText } from '@/shell/ui'
import { getThemeToken, makeStyles, textOn } from '@/theme'

interface ConfirmModalProps {
  isVisible: boolean
  onClose: () => void
  imageComponent?: ReactNode
  title?: string
  subtitle?: string
  confirmText: string
  cancelText: string
  onConfirmPressed: () => void
  onCancelPressed: () => void
}

/** Asks to confirm a choice. A press on a button does not close it, the caller does. */
export const ConfirmModal = (props: ConfirmModalProps) => {
  const { imageComponent, isVisible, onClose, subtitle, title } = props
  const styles = useStyles()
  return (
    <AppModal
      isVisible={isVisible}
      label={title || props.confirmText}
      modalPosition={MODAL_POSITIONS.BOTTOM}
      onClose={onClose}
      withCloseButton={false}
      withOverflowHidden
    >
      <View style={styles.panel}>
        <View style={styles.question}>
          {imageComponent}
          {title ? (
            <BoldText role="heading" size={18} style={styles.text}>
              {title}
            </BoldText>
          ) : null}
          {subtitle ? (
            <RegularText size={16} style={styles.text}>
              {subtitle}
            </RegularText>
          ) : null}
        </View>
        <ModalAnswers
          cancel={{ ...styles.cancel, onPress: props.onCancelPressed, title: props.cancelText }}
          confirm={{ ...styles.confirm, onPress: props.onConfirmPressed, title: props.confirmText }}
        />
      </View>
    </AppModal>
  )
}

const useStyles = makeStyles(theme => {
  const { colors } = theme
  const token = (key: string, usual: string) => getThemeToken(theme, `confirmModal.${key}`, usual)
  const panel = token('backgroundColor', colors.white)
  const cancel = token('cancelButtonColor', colors.grey20)
  const confirm = token('confirmButtonColor', colors.secondary)
  return {
    panel: { backgroundColor: panel },
    question: {
      alignItems: 'center',
      alignSelf: 'center',
      gap: 16,
      paddingVertical: 32,
      width: '80%',
    },
    text: { color: textOn(panel, token('subtitleColor', colors.grey80)), textAlign: 'center' },
    cancel: {
      backgroundColor: cancel,
      color: textOn(cancel, token('cancelTextColor', colors.grey80)),
    },
    confirm: {
      backgroundColor: confirm,
      color: textOn(confirm, token('confirmTextColor', colors.constWhite)),
    },
  }
})
