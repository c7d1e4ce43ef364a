import { useNavigation } from '@react-navigation/native'
import { Pressable, StyleSheet, View } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { drawing } from '@/design-system/vek-icons/drawing'
import { useTranslation } from '@/i18n'
import { outlines } from '@/icons/outlines'
import { ActionSheetModal } from '@/shell/kit/AppModal/ActionSheetModal'
import type { ScreenNavigation } from '@/shell/navigation'
import { BoldText } from '@/shell/ui'
import { useTheme } from '@/theme'
import { useAfterModal } from '../useAfterModal'

interface TeamOptionsModalProps {
  isVisible: boolean
  onCloseModal: () => void
}

export const TeamOptionsModal = ({ isVisible, onCloseModal }: TeamOptionsModalProps) => {
  const t = useTranslation()
  const { grey100 } = useTheme().colors
  const navigation = useNavigation<ScreenNavigation>()
  const afterModal = useAfterModal()
  const modify = () => {
    onCloseModal()
    afterModal(() => navigation.replace(ScreenNames.CHALLENGE_CREATE_TEAM, { isEditMode: true }))
  }
  return (
    <ActionSheetModal
      isVisible={isVisible}
      label={t('ds-challenges.team.modify-my-team')}
      onClose={onCloseModal}
    >
      <Pressable onPress={modify} role="button" style={styles.row}>
        <View style={styles.icon}>
          <Pencil color={grey100} />
        </View>
        <BoldText color={grey100}>{t('ds-challenges.team.modify-my-team')}</BoldText>
      </Pressable>
    </ActionSheetModal>
  )
}

const Pencil = drawing('Pencil', outlines.pencil, { size: 14, viewBox: [16, 16] })

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  row: { ...centred, marginBottom: 16, marginTop: 30, minHeight: 50, paddingHorizontal: 48 },
  icon: { ...centred, height: 24, left: 16, position: 'absolute', width: 24 },
})
