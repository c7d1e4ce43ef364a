import { keepEqual } from './keepEqual'

const held = { name: { first: 'Ann' }, groups: [{ id: 1 }, { id: 2 }] }

test('keeps what an answer does not change', () => {
  expect(keepEqual(held, JSON.parse(JSON.stringify(held)))).toBe(held)

  const kept = keepEqual(held, { name: { first: 'Ann' }, groups: [{ id: 1 }, { id: 3 }] })
  expect(kept.name).toBe(held.name)
  expect(kept.groups[0]).toBe(held.groups[0])
})

test.each([
  ['a field less', { a: 1, b: 2 }, { a: 1 }],
  ['another field', { a: undefined }, { b: undefined }],
  ['a shorter list', [1, 2], [1]],
  ['another order', [1, 2], [2, 1]],
  ['a list for a record', {}, []],
  ['nothing for a record', { a: {} }, { a: null }],
  ['another date', { at: new Date(1) }, { at: new Date(2) }],
])('takes over %s', (_, before, sent) => {
  expect(keepEqual(before, sent)).toStrictEqual(sent)
})
