import { Pressable, StyleSheet, View } from 'react-native'
import { CameraIcon, ImageIcon } from '@/design-system/vek-icons'
import { useTranslation } from '@/i18n'
import { ActionSheetModal } from '@/shell/kit/AppModal/ActionSheetModal'
import { BoldText, RegularBoldTitle } from '@/shell/ui'
import { useTheme } from '@/theme'

interface ProfilePictureSheetProps {
  isVisible: boolean
  onClose: () => void
  onPressCamera: () => void
  onPressGallery: () => void
}

export const ProfilePictureSheet = ({
  isVisible,
  onClose,
  onPressCamera,
  onPressGallery,
}: ProfilePictureSheetProps) => {
  const { colors } = useTheme()
  const t = useTranslation()
  const sources = [
    { Icon: CameraIcon, label: t('profile.stats.take_picture'), onPress: onPressCamera },
    { Icon: ImageIcon, label: t('profile.stats.image_from_library'), onPress: onPressGallery },
  ]
  return (
    <ActionSheetModal
      isVisible={isVisible}
      label={t('profile.stats.modify_profile_picture')}
      onClose={onClose}
    >
      <View style={[styles.row, styles.title]}>
        <RegularBoldTitle role="heading" size={16}>
          {t('profile.stats.modify_profile_picture')}
        </RegularBoldTitle>
      </View>
      {sources.map(({ Icon, label, onPress }) => (
        <Pressable key={label} onPress={() => onPress()} role="button" style={styles.row}>
          <Icon color={colors.black} height={25} width={25} />
          <BoldText size={16} style={styles.label}>
            {label}
          </BoldText>
        </Pressable>
      ))}
    </ActionSheetModal>
  )
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 16,
    minHeight: 70,
    paddingHorizontal: 16,
  },
  title: { justifyContent: 'center' },
  label: { flex: 1 },
})
