import { asyncFilter } from './platform'

test.each([
  ['com.qel.fennrow', 'store'],
  ['com.qel.fennrow.dev', 'dev'],
  ['com.qel.fennrow.beta', 'beta'],
  ['com.qel.dev.beta', 'beta'],
  [null, 'store'],
])('%p is a build of the type "%s"', (applicationId, type) => {
  jest.isolateModules(() => {
    jest.doMock('expo-application', () => ({ applicationId }))
    const { getBuildType, isStore } = require('./platform') as typeof import('./platform')
    expect(getBuildType()).toBe(type)
    expect(isStore).toBe(type === 'store')
  })
})

test('a filter asks about one element after the other, and ends with the first refusal', async () => {
  const asked: string[] = []
  const isKept = async (element: string) => {
    asked.push(`${element}?`)
    await null
    asked.push(element)
    if (element === 'x') throw new Error('refused')
    return 'bd'.includes(element)
  }
  expect(await asyncFilter(['a', 'b', 'c', 'd'], isKept)).toEqual(['b', 'd'])
  expect(asked).toEqual(['a?', 'a', 'b?', 'b', 'c?', 'c', 'd?', 'd'])
  await expect(asyncFilter(['x', 'y'], isKept)).rejects.toThrow('refused')
  expect(asked).not.toContain('y?')
})
