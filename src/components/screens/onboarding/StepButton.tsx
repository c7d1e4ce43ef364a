import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { VekButton } from '@/design-system/vek-ui'
import { textOn, useTheme } from '@/theme'

interface StepButtonProps extends ComponentProps<typeof VekButton> {
  /** The title's colour, if it is readable on the background. */
  color?: string
}

/** The main button of a step. */
export const StepButton = ({ backgroundColor, buttonStyle, color, ...props }: StepButtonProps) => {
  const { colors } = useTheme()
  const ground = backgroundColor ?? colors.primary
  return (
    <VekButton
      backgroundColor={ground}
      buttonStyle={[styles.button, buttonStyle]}
      disabledTitleStyle={{ color: textOn(props.backgroundColorDisabled ?? colors.disabled) }}
      titleStyle={{ color: textOn(ground, color) }}
      type="round"
      {...props}
    />
  )
}

const styles = StyleSheet.create({ button: { height: 50, maxWidth: '90%', width: 280 } })
