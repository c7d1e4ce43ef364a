import type { ComponentProps, Ref } from 'react'
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { BoldText, box, RegularText } from '@/shell/ui'
import { makeStyles, readableOn, useTheme } from '@/theme'

type TextProps = ComponentProps<typeof RegularText>

export const ModalContainer = box({ paddingHorizontal: 24, width: '100%' })
export const Container = box({ padding: 24 })
export const ErrorContainer = box({
  alignItems: 'center',
  flexDirection: 'row',
  marginBottom: 24,
  marginTop: 8,
})
export const FormSection = box({ marginTop: 24 })
export const InputContainer = box({ marginBottom: 16 })
export const InputRowContainer = box({
  flexDirection: 'row',
  justifyContent: 'space-between',
  width: '100%',
})
export const PickerContainer = box({ minHeight: 50, width: '100%' })
export const TitleContainer = box({ marginVertical: 16 })
export const ContentContainer = box({ marginTop: 16 })

export const TextError = ({ style, ...props }: TextProps) => (
  <RegularText
    color={useTheme().colors.error}
    role="alert"
    {...props}
    style={[styles.error, style]}
  />
)

export const SubTitle = (props: TextProps) => <BoldText size={16} {...props} />

export const FormSectionTitle = (props: TextProps) => (
  <SubTitle role="heading" {...props} style={styles.sectionTitle} />
)

/** The first tap on a button counts even while the keyboard is open. */
export const StepScrollView = (props: ComponentProps<typeof ScrollView> & ScrollRef) => (
  <ScrollView bounces={false} keyboardShouldPersistTaps="handled" {...props} />
)
type ScrollRef = { ref?: Ref<ScrollView> }

export const BottomButtonContainer = ({
  disabled,
  ...props
}: ViewProps & { disabled?: boolean }) => {
  const { grey20, primary } = useTheme().colors
  return <View {...props} style={[styles.foot, { backgroundColor: disabled ? grey20 : primary }]} />
}

/** The main button of a step, which fills its foot bar. */
export const FootButton = (props: ComponentProps<typeof VekButton>) => {
  const { colors } = useTheme()
  return (
    <BottomButtonContainer disabled={props.disabled}>
      <VekButton
        backgroundColor="transparent"
        backgroundColorDisabled="transparent"
        buttonStyle={styles.footButton}
        disabledTitleStyle={{ color: colors.grey80 }}
        titleStyle={{ color: readableOn(colors.primary) }}
        type="round"
        {...props}
      />
    </BottomButtonContainer>
  )
}

export const useCheckoutInputStyles = makeStyles(({ fontBold, fontColor }) => ({
  value: {
    color: fontColor.primary,
    fontFamily: fontBold.fontFamily,
    fontWeight: fontBold.fontWeight,
  },
  taxIdBox: { borderColor: '#E1E1E3', borderRadius: 6, borderWidth: 1, height: 46 },
}))

const styles = StyleSheet.create({
  error: { flexShrink: 1, marginLeft: 8, marginTop: 4 },
  sectionTitle: { marginBottom: 16 },
  foot: {
    alignItems: 'center',
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    justifyContent: 'center',
    minHeight: 66,
  },
  footButton: { height: 66 },
})
