import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { CloseRound } from '@/icons'
import { useTheme } from '@/theme'
import { MODAL_POSITIONS, SlidingWindow, type ModalPosition } from './SlidingWindow'

export { MODAL_POSITIONS }

interface AppModalProps {
  isVisible: boolean
  /** The modal's name for screen readers. */
  label: string
  /**
   * Called when the modal should close. The parent has to change `isVisible`: a modal never hides
   * itself.
   */
  onClose?: () => void
  children?: ReactNode
  withCloseButton?: boolean
  /** Clips the content at the rounded corners. */
  withOverflowHidden?: boolean
  /** Whether a swipe, a tap on the backdrop or the back button closes the modal. */
  closable?: boolean
  modalPosition?: ModalPosition
  avoidKeyboard?: boolean
  /** How far a part of the content stands above the card. */
  roomAbove?: number
}

/** The base of the application's modals: a card with rounded corners and a close button. */
export const AppModal = ({
  isVisible,
  label,
  onClose = () => {},
  children,
  withCloseButton = true,
  withOverflowHidden = false,
  closable = true,
  modalPosition = MODAL_POSITIONS.BOTTOM,
  avoidKeyboard = true,
  roomAbove,
}: AppModalProps) => {
  const { colors } = useTheme()
  const t = useTranslation()
  return (
    <SlidingWindow
      isVisible={isVisible}
      label={label}
      onClose={onClose}
      closable={closable}
      position={modalPosition}
      avoidKeyboard={avoidKeyboard}
      roomAbove={roomAbove}
    >
      <View
        style={[
          styles.card,
          { backgroundColor: colors.white },
          withOverflowHidden && styles.clipped,
        ]}
      >
        {children}
        {withCloseButton && (
          <Pressable
            aria-label={t('global.button.close')}
            hitSlop={10}
            onPress={onClose}
            role="button"
            style={styles.close}
          >
            <CloseRound size={24} color={colors.grey60} />
          </Pressable>
        )}
      </View>
    </SlidingWindow>
  )
}

const styles = StyleSheet.create({
  card: { borderRadius: 15, flexShrink: 1, width: '100%' },
  clipped: { overflow: 'hidden' },
  close: {
    alignItems: 'center',
    borderRadius: 12,
    height: 24,
    justifyContent: 'center',
    position: 'absolute',
    right: 16,
    top: 16,
    width: 24,
  },
})
