import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { RegularText } from '@/shell/ui'
import { useTheme } from '@/theme'
import { AppModal } from './AppModal'

interface ActionSheetModalProps {
  isVisible: boolean
  label: string
  onClose?: () => void
  children?: ReactNode
}

/** A modal with a cancel button below its content. */
export const ActionSheetModal = ({
  isVisible,
  label,
  onClose,
  children,
}: ActionSheetModalProps) => {
  const { colors, fontColor } = useTheme()
  const t = useTranslation()
  return (
    <AppModal isVisible={isVisible} label={label} onClose={onClose} withCloseButton={false}>
      <View style={styles.content}>{children}</View>
      <Pressable
        onPress={onClose}
        role="button"
        style={[styles.cancel, { backgroundColor: colors.grey20 }]}
      >
        <RegularText size={16} color={fontColor.secondary}>
          {t('global.button.cancel')}
        </RegularText>
      </Pressable>
    </AppModal>
  )
}

const styles = StyleSheet.create({
  content: { flexShrink: 1, width: '100%' },
  cancel: {
    alignItems: 'center',
    borderBottomLeftRadius: 15,
    borderBottomRightRadius: 15,
    height: 70,
    justifyContent: 'center',
    width: '100%',
  },
})
