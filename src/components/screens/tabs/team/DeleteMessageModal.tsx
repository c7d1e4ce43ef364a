import { Pressable, StyleSheet, View } from 'react-native'
import { TrashIcon } from '@/design-system/vek-icons'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { BoldText } from '@/shell/ui'
import { useTheme } from '@/theme'

interface DeleteMessageModalProps {
  isVisible: boolean
  onCloseModal: () => void
  /** Called when the member confirms. It has to close the modal too. */
  onDeletePressed: () => void
}

export const DeleteMessageModal = ({
  isVisible,
  onCloseModal,
  onDeletePressed,
}: DeleteMessageModalProps) => {
  const { colors } = useTheme()
  const t = useTranslation()
  return (
    <AppModal
      isVisible={isVisible}
      label={t('team.tab.feed.deleteMessage')}
      onClose={() => onCloseModal()}
      withCloseButton={false}
    >
      <Pressable onPress={() => onDeletePressed()} role="button" style={styles.row}>
        <TrashIcon color={colors.error} height={16} width={16} />
        <BoldText color={colors.error} size={12}>
          {t('team.tab.feed.deleteMessage').toUpperCase()}
        </BoldText>
      </Pressable>
      <View style={{ backgroundColor: colors.grey40, height: StyleSheet.hairlineWidth }} />
      <Pressable onPress={() => onCloseModal()} role="button" style={styles.row}>
        <BoldText size={12}>{t('global.button.cancel').toUpperCase()}</BoldText>
      </Pressable>
    </AppModal>
  )
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 8, height: 70, justifyContent: 'center' },
})
