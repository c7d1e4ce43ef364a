import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useTranslation } from '@/i18n'
import { CloseRound } from '@/icons'
import { useTheme } from '@/theme'
import { MODAL_POSITIONS, SlidingWindow, type ModalPosition } from './SlidingWindow'

export { MODAL_POSITIONS }

interface AppModalProps {
  isVisible: boolean
  /** For screen readers. */
  label: string
  /** Asks the owner to close it: a modal never hides itself. */
  onClose?: () => void
  children?: ReactNode
  withCloseButton?: boolean
  /** Cuts the content at the rounded corners. */
  withOverflowHidden?: boolean
  /** Whether a swipe, a tap beside it and the back button close it. */
  closable?: boolean
  modalPosition?: ModalPosition
  avoidKeyboard?: boolean
}

/** The card that all pop-ups of the application are drawn on. */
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
