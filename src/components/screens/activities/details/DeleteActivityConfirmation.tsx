import { StyleSheet, View } from 'react-native'
import { ModalAnswers } from '@/shell/kit/AppModal/ModalAnswers'
import { useRefreshHome } from '@/shell/kit/homeTab/useRefreshHome'
import { BoldText, RegularText } from '@/shell/ui'
import { compose, injectDeleteActivity, withI18n, type InputsOf } from '@/state'
import { useTheme } from '@/theme'

const wrap = compose(injectDeleteActivity, withI18n)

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
  t,
}: InputsOf<typeof wrap> & OwnProps) => {
  const { colors } = useTheme()
  const refreshHome = useRefreshHome()

  return (
    <View style={styles.card}>
      <View style={styles.question}>
        <BoldText color={colors.black} role="heading" size={18} style={styles.centred}>
          {t('activity.modal.delete.title')}
        </BoldText>
        <RegularText color={colors.grey80} style={styles.centred}>
          {t('activity.modal.delete.text')}
        </RegularText>
      </View>
      <ModalAnswers
        cancel={{
          title: t('activity.modal.delete.button.cancel'),
          backgroundColor: colors.grey20,
          color: colors.grey80,
          onPress: () => setIsConfirmDelete(false),
        }}
        confirm={{
          title: t('activity.modal.delete.button.delete'),
          backgroundColor: colors.error,
          color: colors.constWhite,
          onPress: () => deleteActivity({ activityId, onClose, challengeId, refreshHome }),
        }}
        isBusy={isBusy}
      />
    </View>
  )
}

export const DeleteActivityConfirmation = wrap(Confirmation)

const styles = StyleSheet.create({
  card: { borderRadius: 15, overflow: 'hidden' },
  question: { gap: 12, padding: 24 },
  centred: { textAlign: 'center' },
})
