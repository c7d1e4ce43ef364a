import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { ChoiceList } from './ChoiceList'

const choices = ['Small', 'Large'].map(label => ({ label, value: label }))

const Field = () => {
  const [value, setValue] = useState<string>()
  return (
    <ChoiceList
      aria-label="T-shirt"
      choices={choices}
      colors={{ done: 'black', ground: 'white', text: 'black' }}
      doneText="OK"
      onChange={setValue}
      value={value}
    />
  )
}

test('on iOS the first choice can be picked, and the wheel stays where it is', () => {
  render(<Field />)
  fireEvent.press(screen.getByRole('combobox', { name: 'T-shirt' }))
  const wheel = screen.UNSAFE_getByType('RNCPicker' as never)
  expect(wheel.props).toMatchObject({ selectedIndex: 0, items: [{ label: '' }, {}, {}] })
  fireEvent(wheel, 'change', { nativeEvent: { newIndex: 1, newValue: 0 } })
  expect(wheel.props).toMatchObject({ selectedIndex: 1, items: [{ label: '' }, {}, {}] })
  fireEvent.press(screen.getByRole('button', { name: 'OK' }))
  expect(screen.getByRole('combobox', { name: 'T-shirt, Small' })).toBeTruthy()
})
