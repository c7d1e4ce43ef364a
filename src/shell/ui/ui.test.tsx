import { render, renderHook, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { BoldText, RegularBoldTitle, RegularText, RegularTitle, useInterval } from '.'

test.each<[string, ReactElement, object]>([
  ['a text', <RegularText>x</RegularText>, { fontSize: 14, color: '#1F2020' }],
  ['a text of size 0', <RegularText size={0}>x</RegularText>, { fontSize: 14 }],
  ['a bold text', <BoldText color="red">x</BoldText>, { color: 'red', fontWeight: 'bold' }],
  ['a title', <RegularTitle>x</RegularTitle>, { fontSize: 20, textAlign: 'center' }],
  ['a bold title', <RegularBoldTitle textAlign="left">x</RegularBoldTitle>, { textAlign: 'left' }],
  ['the style of the caller', <BoldText style={{ fontSize: 9 }}>x</BoldText>, { fontSize: 9 }],
])('%s', (_, element, style) => {
  render(element)
  expect(screen.getByText('x')).toHaveStyle(style)
})

test('an interval keeps its timer and calls the latest callback until it is stopped', () => {
  jest.useFakeTimers()
  const calls: string[] = []
  const { rerender } = renderHook<void, { name: string; pause: number | null }>(
    ({ name, pause }) => useInterval(() => calls.push(name), pause),
    { initialProps: { name: 'first', pause: 1000 } },
  )
  jest.advanceTimersByTime(600)
  rerender({ name: 'second', pause: 1000 })
  jest.advanceTimersByTime(600)
  rerender({ name: 'third', pause: null })
  jest.advanceTimersByTime(5000)
  expect(calls).toEqual(['second'])
})
