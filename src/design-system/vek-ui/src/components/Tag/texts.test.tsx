import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Info } from '../Info/Info'
import { Label } from '../Label/Label'
import { Tag } from './Tag'

test.each<[Partial<ComponentProps<typeof Tag>>, string, object]>([
  [{}, 'Run club', { paddingTop: 8, paddingLeft: 16, fontSize: 14, textTransform: 'none' }],
  [{ textTransform: 'uppercase' }, 'RUN club', { textTransform: 'uppercase' }],
  [{ textTransform: 'none' }, 'RUN club', { textTransform: 'none' }],
  [
    { fontSize: '10px', padding: '4px', lineHeight: '20', letterSpacing: 1 },
    'Run club',
    { fontSize: 10, paddingTop: 4, paddingLeft: 4, lineHeight: 20, letterSpacing: 1 },
  ],
])('a tag with %j', (inputs, text, style) => {
  render(<Tag text="RUN club" {...inputs} />)
  expect(screen.getByText(text)).toHaveStyle(style)
})

test('the pill of a tag has its border only in a colour', () => {
  const pill = (inputs: object) => {
    render(<Tag text="x" {...inputs} />)
    return StyleSheet.flatten(screen.UNSAFE_getByType(View).props.style)
  }
  expect(pill({})).toEqual({ backgroundColor: '#ffffff', borderRadius: 50 })
  expect(pill({ borderColor: 'red', borderRadius: '8px' })).toMatchObject({
    borderColor: 'red',
    borderWidth: 2,
    borderRadius: 8,
  })
})

test('the facts take colours and sizes of the theme for empty ones', () => {
  render(
    <Info title="Objective" value="120 km" valueColor="" titleFontSize={0} valueFontSize="20px" />,
  )
  expect(screen.getByText('Objective')).toHaveStyle({ color: '#1F2020', fontSize: 14 })
  expect(screen.getByText('120 km')).toHaveStyle({ fontSize: 20 })
  expect(StyleSheet.flatten(screen.getByText('120 km').props.style).color).toBeTruthy()
})

test('a label without text draws nothing, and its text can be read on its ground', () => {
  expect(render(<Label />).toJSON()).toBeNull()
  render(<Label text="Training" gradient={['#1278A7']} />)
  expect(screen.getByText('Training')).toHaveStyle({ color: '#FFFFFF' })
  render(<Label text="Mindset" gradient={[]} />)
  expect(screen.getByText('Mindset')).toHaveStyle({ color: '#1F2020' })
})
