import { Picker, type PickerProps } from '@react-native-picker/picker'
import { useState } from 'react'
import { Button, Keyboard, Modal, Platform, Pressable, StyleSheet, View } from 'react-native'
import { initialWindowMetrics, SafeAreaListener } from 'react-native-safe-area-context'
import type { ChoiceListProps } from './choiceListTypes'
import { SLIDE, useIsScreenInFront, useTurn } from './windows'

/** A dialog on Android. On iOS a wheel in a sheet, which has a button to close it. */
export const ChoiceList = <Value,>(props: ChoiceListProps<Value>) =>
  Platform.OS === 'ios' ? <WheelSheet {...props} /> : <Dialog {...props} />

const Dialog = <Value,>(props: ChoiceListProps<Value>) => (
  <Rows
    {...props}
    accessibilityLabel={nameOf(props)}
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
  // The first measures are missing if the application was started in the background.
  const [bottom, setBottom] = useState(initialWindowMetrics?.insets.bottom)
  const isWanted = useIsScreenInFront() && isOpen
  const hasTurn = useTurn(isWanted, SLIDE)
  const open = () => {
    Keyboard.dismiss()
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
        aria-label={nameOf(props)}
        disabled={disabled}
        onPress={open}
        role="combobox"
        style={styles.cover}
        testID={testID}
      />
      <Modal animationType="slide" onRequestClose={close} transparent visible={isWanted && hasTurn}>
        <SafeAreaListener onChange={({ insets }) => setBottom(insets.bottom)}>
          <Pressable accessible={false} onPress={close} style={styles.rest} />
          <View style={{ backgroundColor: colors.ground, paddingBottom: bottom }}>
            <View style={styles.done}>
              <Button color={colors.done} onPress={close} title={doneText} />
            </View>
            <Rows {...props} itemStyle={{ color: colors.text }} style={undefined} />
          </View>
        </SafeAreaListener>
      </Modal>
    </>
  )
}

/** Returns the name for screen readers, with the chosen label, which the touch area covers. */
const nameOf = <Value,>({ 'aria-label': label, choices, value }: ChoiceListProps<Value>) =>
  [label, choices.find(choice => choice.value === value)?.label].filter(Boolean).join(', ')

type RowsProps<Value> = Pick<
  ChoiceListProps<Value>,
  'aria-label' | 'choices' | 'disabled' | 'onChange' | 'value'
> &
  Pick<
    PickerProps,
    'accessibilityLabel' | 'itemStyle' | 'mode' | 'onBlur' | 'onFocus' | 'style' | 'testID'
  >

/** The library takes only texts and numbers as values, so the rows are numbered. */
const Rows = <Value,>({
  'aria-label': label,
  accessibilityLabel = label,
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
  // The empty row stays when something is chosen. Otherwise the rows would jump under the finger.
  const [hasEmptyRow, setHasEmptyRow] = useState(false)
  if (chosen < 0 && !hasEmptyRow) setHasEmptyRow(true)
  return (
    <Picker
      {...{ accessibilityLabel, itemStyle, mode, onBlur, onFocus, style, testID }}
      enabled={!disabled}
      prompt={label}
      selectedValue={chosen}
      onValueChange={position => {
        const choice = choices[position]
        if (choice && position !== chosen) onChange(choice.value)
      }}
    >
      {/* Without this row, the first choice would count as chosen, and could not be picked. */}
      {hasEmptyRow && <Picker.Item label="" value={-1} />}
      {choices.map((choice, position) => (
        <Picker.Item key={position} label={choice.label} value={position} />
      ))}
    </Picker>
  )
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, fontSize: 16 },
  // Screen readers skip a view with an opacity of 0.
  invisible: { opacity: 0.01, backgroundColor: 'transparent' },
  rest: { flex: 1 },
  done: { alignSelf: 'flex-end', paddingHorizontal: 12, paddingTop: 8 },
})
