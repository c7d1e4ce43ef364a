import { useState, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { BoldText, RegularText } from '@/shell/ui'
import { Shelf, type GallerySection } from '@/utils/gallery'
import { FormInput } from '../FormInput/FormInput'
import { PickerSelectField } from '../PickerSelectField/PickerSelectField'
import { ActionSheetModal } from './ActionSheetModal'
import { AppModal, MODAL_POSITIONS } from './AppModal'
import { StepModal } from './StepModal'

interface Opened {
  isVisible: boolean
  label: string
  onClose: () => void
}

interface ModalExampleProps {
  name: string
  children: (opened: Opened) => ReactNode
}

const ModalExample = ({ name, children }: ModalExampleProps) => {
  const [isVisible, setIsVisible] = useState(false)
  return (
    <View style={styles.button}>
      <VekButton title={name} onPress={() => setIsVisible(true)} />
      {children({ isVisible, label: name, onClose: () => setIsVisible(false) })}
    </View>
  )
}

const Message = ({ children }: { children: string }) => (
  <View style={styles.content}>
    <BoldText size={16}>Leave the challenge?</BoldText>
    <RegularText>{children}</RegularText>
  </View>
)

const Steps = (opened: Opened) => {
  const [step, setStep] = useState('first')
  const pageWith = (button: string, next: () => void, lines: number) => (
    <ScrollView contentContainerStyle={styles.content}>
      {Array.from({ length: lines }, (_, line) => (
        <RegularText key={line}>{`Line ${line + 1} of this step`}</RegularText>
      ))}
      <VekButton title={button} onPress={next} />
    </ScrollView>
  )
  return (
    <StepModal
      {...opened}
      activeStep={step}
      steps={[
        { key: 'first', component: pageWith('Next step', () => setStep('second'), 3) },
        { key: 'second', component: pageWith('First step', () => setStep('first'), 60) },
      ]}
    />
  )
}

const Form = () => {
  const [name, setName] = useState('')
  const [size, setSize] = useState<string>()
  return (
    <View style={styles.content}>
      <BoldText size={16}>Your details</BoldText>
      <FormInput placeholder="Name" value={name} onChange={setName} />
      <View>
        <PickerSelectField
          pickerItems={['Small', 'Medium', 'Large'].map(label => ({ label, value: label }))}
          activeItem={size}
          setActiveItem={setSize}
          inputPlaceholder="T-shirt"
        />
      </View>
    </View>
  )
}

const Modals = () => (
  <Shelf>
    <ModalExample name="Bottom">
      {opened => (
        <AppModal {...opened}>
          <Message>Swipe it down, tap beside it, press the back button or the cross.</Message>
        </AppModal>
      )}
    </ModalExample>
    <ModalExample name="Centre">
      {opened => (
        <AppModal {...opened} modalPosition={MODAL_POSITIONS.CENTER}>
          <Message>In the middle.</Message>
        </AppModal>
      )}
    </ModalExample>
    <ModalExample name="Top">
      {opened => (
        <AppModal {...opened} modalPosition={MODAL_POSITIONS.TOP}>
          <Message>Swipe it up.</Message>
        </AppModal>
      )}
    </ModalExample>
    <ModalExample name="Not closable">
      {opened => (
        <AppModal {...opened} closable={false}>
          <Message>Only the cross closes it.</Message>
        </AppModal>
      )}
    </ModalExample>
    <ModalExample name="Form">
      {opened => (
        <AppModal {...opened}>
          <Form />
        </AppModal>
      )}
    </ModalExample>
    <ModalExample name="Action sheet">
      {opened => (
        <ActionSheetModal {...opened}>
          <View style={styles.content}>
            <VekButton title="Share the team" onPress={opened.onClose} />
            <VekButton title="Leave the team" onPress={opened.onClose} />
          </View>
        </ActionSheetModal>
      )}
    </ModalExample>
    <ModalExample name="Steps">{opened => <Steps {...opened} />}</ModalExample>
  </Shelf>
)

export const sections: GallerySection[] = [{ name: 'Modals', render: () => <Modals /> }]

const styles = StyleSheet.create({
  button: { width: 140 },
  content: { gap: 12, padding: 24, paddingTop: 48 },
})
