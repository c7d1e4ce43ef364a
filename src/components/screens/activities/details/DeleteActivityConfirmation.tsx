import { ActivityIndicator, StyleSheet, TouchableOpacity, View } from 'react-native'
import { BoldText, RegularText } from '@/shell/ui'
import { compose, injectDeleteActivity, withI18n, withSnackBar, type InputsOf } from '@/state'
import { useTheme } from '@/theme'

const wrap = compose(injectDeleteActivity, withI18n, withSnackBar)

interface OwnProps {
  activityId: string
  challengeId?: string
  setIsConfirmDelete: (isConfirming: boolean) => void
  onClose: () => void
}

const Confirmation = ({
  activityId,
  challengeId,
  deleteActivity,
  deleteActivityLoading: isBusy,
  onClose,
  setIsConfirmDelete,
  snackbarConfig: message,
  t,
}: InputsOf<typeof wrap> & OwnProps) => {
  const { colors } = useTheme()
  const button = (text: string, color: string, backgroundColor: string, onPress: () => void) => (
    <TouchableOpacity
      aria-busy={isBusy}
      aria-label={text}
      disabled={isBusy}
      onPress={onPress}
      accessibilityRole="button"
      style={[styles.button, { backgroundColor }]}
    >
      {isBusy ? <ActivityIndicator color={color} /> : <BoldText color={color}>{text}</BoldText>}
    </TouchableOpacity>
  )
  return (
    <View style={styles.card}>
      <View style={styles.question}>
        <BoldText color={colors.black} role="heading" size={18} style={styles.centred}>
          {t('activity.modal.delete.title')}
        </BoldText>
        <RegularText color={colors.grey80} style={styles.centred}>
          {t('activity.modal.delete.text')}
        </RegularText>
        {/* The sheet covers the place where the failure's short message shows. */}
        {message.isVisible && message.type === 'error' && !isBusy && (
          <BoldText color={colors.error} role="alert" style={styles.centred}>
            {message.title}
          </BoldText>
        )}
      </View>
      <View style={styles.buttons}>
        {button(t('activity.modal.delete.button.cancel'), colors.grey80, colors.grey20, () =>
          setIsConfirmDelete(false),
        )}
        {button(t('activity.modal.delete.button.delete'), colors.constWhite, colors.error, () =>
          deleteActivity({ activityId, onClose, challengeId }),
        )}
      </View>
    </View>
  )
}

export const DeleteActivityConfirmation = wrap(Confirmation)

const styles = StyleSheet.create({
  card: { borderRadius: 15, overflow: 'hidden' },
  question: { gap: 12, padding: 24 },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row' },
  button: { alignItems: 'center', flex: 1, justifyContent: 'center', minHeight: 64 },
})
