import { sendAgain } from './sendAgain'

beforeEach(() => void jest.useFakeTimers())
afterEach(() => void jest.useRealTimers())

interface Ending {
  after: number
  outcome: 'success' | 'failure'
}

const end = ({ after, outcome }: Ending) =>
  new Promise<string>(resolve => setTimeout(() => resolve(outcome), after))

test.each<[string, earlier: Ending, repeat: Ending, expected: Ending, repeats: number]>([
  [
    'an earlier request that succeeds in time is not repeated',
    { after: 4000, outcome: 'success' },
    { after: 0, outcome: 'success' },
    { after: 4000, outcome: 'success' },
    0,
  ],
  [
    'one that fails is repeated at once',
    { after: 2000, outcome: 'failure' },
    { after: 1000, outcome: 'success' },
    { after: 3000, outcome: 'success' },
    1,
  ],
  [
    'one that gets no response is repeated after five seconds, and its late failure is ignored',
    { after: 30_000, outcome: 'failure' },
    { after: 1000, outcome: 'success' },
    { after: 6000, outcome: 'success' },
    1,
  ],
  [
    'on a slow server, the earlier request may succeed first',
    { after: 7000, outcome: 'success' },
    { after: 7000, outcome: 'failure' },
    { after: 7000, outcome: 'success' },
    1,
  ],
  [
    'a repeat that is refused leaves the earlier request time to succeed',
    { after: 7000, outcome: 'success' },
    { after: 0, outcome: 'failure' },
    { after: 7000, outcome: 'success' },
    1,
  ],
  [
    'a repeat that fails does not wait long for the earlier request',
    { after: 70_000, outcome: 'failure' },
    { after: 1000, outcome: 'failure' },
    { after: 11_000, outcome: 'failure' },
    1,
  ],
])('%s', async (_what, earlier, repeat, expected, repeats) => {
  const begun = Date.now()
  const send = jest.fn(() => end(repeat))
  const ended = sendAgain(end(earlier), send, outcome => outcome === 'success').then(outcome => ({
    after: Date.now() - begun,
    outcome,
  }))
  await jest.advanceTimersByTimeAsync(80_000)
  expect(await ended).toEqual(expected)
  expect(send).toHaveBeenCalledTimes(repeats)
})
