import { Picker, type PickerProps } from '@react-native-picker/picker'
import { useState } from 'react'
import { Button, Modal, Platform, Pressable, StyleSheet, View } from 'react-native'
import { initialWindowMetrics } from 'react-native-safe-area-context'
import type { ChoiceListProps } from './choiceListTypes'

/** A dialog on Android. On iOS a wheel in a sheet, which has a button to close it. */
export const ChoiceList = <Value,>(props: ChoiceListProps<Value>) =>
  Platform.OS === 'ios' ? <WheelSheet {...props} /> : <Dialog {...props} />

const Dialog = <Value,>(props: ChoiceListProps<Value>) => (
  <Rows
    {...props}
    mode="dialog"
    style={[styles.cover, props.style, styles.invisible]}
    onFocus={props.onFocus}
    onBlur={() => {
      props.onBlur?.()
      props.onDone?.()
    }}
  />
)

const WheelSheet = <Value,>(props: ChoiceListProps<Value>) => {
  const { colors, disabled, doneText, onBlur, onDone, onFocus, testID } = props
  const [isOpen, setIsOpen] = useState(false)
  const open = () => {
    setIsOpen(true)
    onFocus?.()
  }
  const close = () => {
    setIsOpen(false)
    onBlur?.()
    onDone?.()
  }
  return (
    <>
      <Pressable
        aria-label={props['aria-label']}
        disabled={disabled}
        onPress={open}
        role="combobox"
        style={styles.cover}
        testID={testID}
      />
      <Modal animationType="slide" transparent visible={isOpen} onRequestClose={close}>
        <Pressable accessible={false} onPress={close} style={styles.rest} />
        <View style={[styles.sheet, { backgroundColor: colors.ground }]}>
          <View style={styles.done}>
            <Button color={colors.done} onPress={close} title={doneText} />
          </View>
          <Rows {...props} itemStyle={{ color: colors.text }} style={undefined} />
        </View>
      </Modal>
    </>
  )
}

type RowsProps<Value> = Pick<
  ChoiceListProps<Value>,
  'aria-label' | 'choices' | 'disabled' | 'onChange' | 'value'
> &
  Pick<PickerProps, 'itemStyle' | 'mode' | 'onBlur' | 'onFocus' | 'style' | 'testID'>

/** The library takes only texts and numbers as values, so the rows are numbered. */
const Rows = <Value,>({
  'aria-label': label,
  choices,
  disabled,
  itemStyle,
  mode,
  onBlur,
  onChange,
  onFocus,
  style,
  testID,
  value,
}: RowsProps<Value>) => {
  const chosen = choices.findIndex(choice => choice.value === value)
  return (
    <Picker
      {...{ itemStyle, mode, onBlur, onFocus, style, testID }}
      accessibilityLabel={label}
      enabled={!disabled}
      prompt={label}
      selectedValue={chosen}
      onValueChange={position => {
        const choice = choices[position]
        if (choice && position !== chosen) onChange(choice.value)
      }}
    >
      {/* Without it the first choice would count as chosen, and could not be picked. */}
      {chosen < 0 && <Picker.Item label="" value={-1} />}
      {choices.map((choice, position) => (
        <Picker.Item key={position} label={choice.label} value={position} />
      ))}
    </Picker>
  )
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, fontSize: 16 },
  invisible: { opacity: 0, backgroundColor: 'transparent' },
  rest: { flex: 1 },
  sheet: { paddingBottom: initialWindowMetrics?.insets.bottom },
  done: { alignSelf: 'flex-end', paddingHorizontal: 12, paddingTop: 8 },
})
