import { findLostButtons, layOut } from './phoneLayout'
import { render } from '@testing-library/react-native'
import { Modal, Pressable, ScrollView, Text, View } from 'react-native'

const button = (
  <Pressable style={{ height: 20, width: 80 }}>
    <Text>Confirm</Text>
  </Pressable>
)
const beneath = (height: number | '100%', shown = button) => (
  <>
    <View style={{ height }} />
    {shown}
  </>
)
const outOfReach = ['The button "Confirm" is out of reach']

test.each([
  ['below the window', beneath(900), outOfReach],
  ['in a modal', beneath(900, <Modal>{button}</Modal>), []],
  ['in a list below the window', beneath(900, <ScrollView>{button}</ScrollView>), outOfReach],
  ['at the end of a list', <ScrollView>{beneath(900)}</ScrollView>, []],
  // A percentage does not make the content of a list longer.
  ['below the end of a list', <ScrollView>{beneath('100%')}</ScrollView>, outOfReach],
  [
    'with a text that is higher',
    <Pressable aria-label="Result" style={{ height: 20, width: 80 }}>
      <Text>See if I have won</Text>
    </Pressable>,
    ['"See if I have won" lies outside the button "Result"'],
  ],
])('a button %s', (_, shown, lost) => {
  render(shown)
  expect(findLostButtons(layOut())).toEqual(lost)
})
