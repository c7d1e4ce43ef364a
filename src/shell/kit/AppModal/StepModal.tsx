import { Fragment, type ReactNode } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { AppModal } from './AppModal'

interface StepModalProps {
  isVisible: boolean
  label: string
  onClose?: () => void
  steps: readonly { key: string; component: ReactNode }[]
  /** Key of the step that is shown. What the other steps held is lost. */
  activeStep: string
  closable?: boolean
  withCloseButton?: boolean
}

/** A modal whose owner leads from step to step. */
export const StepModal = ({
  isVisible,
  label,
  onClose,
  steps,
  activeStep,
  closable = true,
  withCloseButton = true,
}: StepModalProps) => (
  <AppModal
    isVisible={isVisible}
    label={label}
    onClose={onClose}
    closable={closable}
    withCloseButton={withCloseButton}
    withOverflowHidden
  >
    <View style={styles.box}>
      {steps.map(({ key, component }) => (
        <Fragment key={key}>{key === activeStep && component}</Fragment>
      ))}
    </View>
  </AppModal>
)

const styles = StyleSheet.create({
  box: {
    // Above a keyboard there is less room.
    flexShrink: 1,
    maxHeight: Dimensions.get('window').height * 0.85,
    overflow: 'hidden',
  },
})
