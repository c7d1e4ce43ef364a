import { mayTrackerStart, type StoredConsent, type TrackerName } from './consent'

const nothingStored = {}
const unreadable = undefined

test.each<[string, StoredConsent | undefined, TrackerName, boolean | undefined, boolean]>([
  ['an accepted tracker', { cookies: { mixpanel: true } }, 'mixpanel', false, true],
  ['an accepted attribution', { cookies: { adjust: true } }, 'adjust', undefined, true],
  ['a refused tracker', { cookies: { braze: false } }, 'braze', true, false],
  ['a refused attribution', { cookies: { adjust: false } }, 'adjust', true, false],
  ['an answer about others', { cookies: { adjust: true } }, 'mixpanel', undefined, true],
  ['no answer yet', nothingStored, 'mixpanel', undefined, true],
  ['no answer yet, allowed', nothingStored, 'braze', true, true],
  ['no answer yet, not allowed', nothingStored, 'braze', false, false],
  ['no answer yet for attribution', nothingStored, 'adjust', true, false],
  ['an unreadable answer', unreadable, 'mixpanel', true, false],
  ['an unreadable answer for attribution', unreadable, 'adjust', true, false],
])('%s', (_, consent, tracker, isAllowed, mayStart) => {
  const allowedTrackers = isAllowed === undefined ? undefined : { [tracker]: isAllowed }
  expect(mayTrackerStart({ tracker, consent, allowedTrackers })).toBe(mayStart)
})
