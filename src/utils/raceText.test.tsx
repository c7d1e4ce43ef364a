import { render } from '@testing-library/react-native'
import { StyleSheet, Text } from 'react-native'
import { formatRaceText } from './raceText'

test('sets ranks and times in bold', () => {
  const text = 'Ann came 12e of 300 in 1h20'
  const { root, UNSAFE_getAllByType } = render(<Text>{formatRaceText(text)}</Text>)
  const bold = UNSAFE_getAllByType(Text).filter(
    ({ props }) => StyleSheet.flatten(props.style)?.fontWeight === 'bold',
  )
  expect(bold.map(({ props }) => props.children)).toEqual(['12e ', '1h20 '])
  expect(root).toHaveTextContent(text)
})
