import { withoutSecrets } from './withoutSecrets'

test('removes secrets at any depth and in any letter case', () => {
  const order = {
    orderSecret: 'pi_1',
    shipping: { line1: '1 Mill Lane' },
    taxIds: ['GB1'],
    total: 5,
  }
  const state = {
    user: { _id: 'a1', streamAppToken: 't1', client: { accessToken: 't2' } },
    checkout: [{ order }],
    rewards: { byCode: { r1: 'X' }, codes: ['X'], Code: 'X', redeemedCode: 'X', codesLeft: 3 },
    request: { headers: { Authorization: 't3' }, TOKEN: 't4' },
  }
  const removed = '[removed]'
  expect(withoutSecrets(state)).toEqual({
    user: { _id: 'a1', streamAppToken: removed, client: { accessToken: removed } },
    checkout: [{ order: { orderSecret: removed, shipping: removed, taxIds: removed, total: 5 } }],
    rewards: {
      byCode: removed,
      codes: removed,
      Code: removed,
      redeemedCode: removed,
      codesLeft: 3,
    },
    request: { headers: { Authorization: removed }, TOKEN: removed },
  })
  expect(order.orderSecret).toBe('pi_1')
})

test.each([
  ['https://host.example/path?token=1#top', 'https://host.example/path'],
  [
    'GET http://a.example/b#c failed, see demo://?id=1&token=2.',
    'GET http://a.example/b failed, see demo://',
  ],
  ['/dashboard?token=1', '/dashboard'],
  ["https://host.example/?name=O'Neil&token=1 failed", 'https://host.example/ failed'],
  ['Really? Yes #1', 'Really? Yes #1'],
])('cuts the addresses in %p', (text, cut) => {
  expect(withoutSecrets([text])).toEqual([cut])
})

test('copies records that hold themselves', () => {
  const record: { self?: unknown; token: string } = { token: 't' }
  record.self = record
  const copy = withoutSecrets(record)
  expect(copy.self).toBe(copy)
  expect(copy.token).toBe('[removed]')
})
