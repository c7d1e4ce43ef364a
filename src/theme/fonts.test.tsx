import { render, screen } from '@testing-library/react-native'
import { StyleSheet, type TextStyle } from 'react-native'
import { getFontFace, Text } from '.'

test.each([
  ['NeuzeitGro-Reg', undefined, 'Jost_400Regular'],
  ['NeuzeitGro-Reg', 'bold', 'Jost_700Bold'],
  ['NeuzeitGro-Reg', '900', 'Jost_900Black'],
  ['neuzeitgro_bold', 'normal', 'Jost_700Bold'],
  ['Dellin-Regular', '600', 'Figtree_600SemiBold'],
  ['Metropolis-Medium', '600', 'Montserrat_700Bold'],
  ['Agenda-Bold', '900', 'Cabin_700Bold'],
  ['System', 'bold', undefined],
] as const)('%s in weight %s is %s', (fontFamily, fontWeight, name) => {
  expect(getFontFace({ fontFamily, fontWeight })?.name).toBe(name)
})

test('a piece of a text that asks for a weight alone keeps the font around it', () => {
  render(
    <Text style={{ fontFamily: 'NeuzeitGro-Reg' }}>
      finished <Text style={{ fontWeight: 'bold' }}>2nd</Text>
    </Text>,
  )
  const { fontFamily, fontWeight } = StyleSheet.flatten<TextStyle>(
    screen.getByText('2nd').props.style,
  )
  expect(fontFamily).toBe('Jost_700Bold')
  expect(fontWeight).toBeUndefined()
})
