import { asyncFilter } from './asyncFilter'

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
