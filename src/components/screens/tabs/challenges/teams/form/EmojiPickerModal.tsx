import { memo } from 'react'
import { View } from 'react-native'
import { useWindowHeight } from '@/device/windowHeight'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { useTheme } from '@/theme'
import { EmojiPicker } from '../emoji/EmojiPicker'

interface EmojiPickerModalProps {
  isVisible: boolean
  label: string
  onClose: () => void
  onEmojiSelected: (emoji: string) => void
}

export const EmojiPickerModal = memo(function EmojiPickerModal({
  isVisible,
  label,
  onClose,
  onEmojiSelected,
}: EmojiPickerModalProps) {
  const { primary } = useTheme().colors
  const height = useWindowHeight() * 0.6
  return (
    <AppModal isVisible={isVisible} label={label} onClose={onClose} withCloseButton={false}>
      <View style={{ flexShrink: 1, height }}>
        <EmojiPicker columns={4} onEmojiSelected={onEmojiSelected} themeColor={primary} />
      </View>
    </AppModal>
  )
})
