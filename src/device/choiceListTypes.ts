import type { AccessibilityProps, StyleProp, TextStyle } from 'react-native'

export interface Choice<Value = unknown> {
  label: string
  value: Value
}

/** A touch area that covers its parent, cannot be seen and opens the system's list of choices. */
export interface ChoiceListProps<Value = unknown> extends Pick<AccessibilityProps, 'aria-label'> {
  choices: readonly Choice<Value>[]
  value: Value
  onChange: (value: Value) => void
  onFocus?: () => void
  onBlur?: () => void
  /** The member has chosen, or closed the list without it. */
  onDone?: () => void
  disabled?: boolean
  colors: {
    /** The colour of the list's background. */
    ground: string
    text: string
    /** The colour of the button that closes the list. */
    done: string
  }
  /** on the button that closes the list, where there is one */
  doneText: string
  style?: StyleProp<TextStyle>
  testID?: string
}
