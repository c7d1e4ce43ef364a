import { Fragment, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useWindowHeight } from '@/device/windowHeight'
import { AppModal } from './AppModal'
import { coversButtons, TouchGuard } from './TouchGuard'

interface StepModalProps {
  isVisible: boolean
  label: string
  onClose?: () => void
  steps: readonly { key: string; component: ReactNode }[]
  /** The `key` of the step that is shown. The other steps are unmounted and lose their state. */
  activeStep: string
  closable?: boolean
  withCloseButton?: boolean
}

/** A modal whose parent chooses which of its steps is shown. */
export const StepModal = ({
  isVisible,
  label,
  onClose,
  steps,
  activeStep,
  closable = true,
  withCloseButton = true,
}: StepModalProps) => {
  const height = useWindowHeight()
  return (
    <AppModal
      isVisible={isVisible}
      label={label}
      onClose={onClose}
      closable={closable}
      withCloseButton={withCloseButton}
      withOverflowHidden
    >
      <View style={[styles.box, { maxHeight: height * 0.85 }]}>
        {steps.map(({ key, component }) => (
          <Fragment key={key}>{key === activeStep && component}</Fragment>
        ))}
        {coversButtons && <TouchGuard key={activeStep} milliseconds={300} />}
      </View>
    </AppModal>
  )
}

const styles = StyleSheet.create({
  box: {
    // The content shrinks while the keyboard is open.
    flexShrink: 1,
    overflow: 'hidden',
  },
})
