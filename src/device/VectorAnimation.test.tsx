import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { VectorAnimation } from './VectorAnimation'
import type { VectorAnimationData, VectorAnimationHandle } from './vectorAnimationTypes'

jest.mock('lottie-react-native', () => (inputs: object) => {
  const { View } = require('react-native')
  return <View {...inputs} testID="player" />
})

test('a packaged animation that is asked to play before it has loaded plays then', async () => {
  const data = { v: '5', layers: [] } as unknown as VectorAnimationData
  const handle = createRef<VectorAnimationHandle>()
  render(<VectorAnimation ref={handle} source={async () => ({ default: data })} />)
  act(() => handle.current?.play())
  expect((await screen.findByTestId('player')).props).toMatchObject({
    autoPlay: true,
    source: data,
  })
})
