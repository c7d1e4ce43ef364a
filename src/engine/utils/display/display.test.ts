import { displayUtils } from './index'

const { getOneDisplayValue, getDisplayObjectValues, getDisplayValues } = displayUtils
const display = {
  title: 'Plain',
  excerpt: '',
  participants: true,
  en: { title: null, excerpt: 'Run', participants: false },
  fr: { title: 'Course', excerpt: '' },
}

test.each([
  ['title', 'en', 'fr', 'Course'],
  ['title', 'en', undefined, 'Plain'],
  ['title', undefined, 'fr', 'Course'],
  ['excerpt', 'fr', undefined, ''],
  ['participants', 'en', 'fr', false],
  ['slug', 'en', 'fr', 'of-the-record'],
])('%s in "%s", else "%s", is %j', (key, language, defaultLanguage, value) => {
  const rootObject = { slug: 'of-the-record', excerpt: undefined }
  expect(getOneDisplayValue({ key, display, language, defaultLanguage, rootObject })).toBe(value)
})

test('a record is read at each step after its block', () => {
  const rootObject = { en: { title: 'Of the record' } }
  const options = { language: 'en', defaultLanguage: 'fr', rootObject }
  expect(getDisplayValues({ keys: ['title', 'excerpt'], display, ...options })).toEqual([
    'Of the record',
    'Run',
  ])
  expect(getOneDisplayValue({ key: 'title', display: undefined, ...options })).toBe('')
})

test('a block in one language keeps the others as they were', () => {
  const localised = getDisplayObjectValues({ display, language: 'en', defaultLanguage: 'fr' })
  expect(localised).toEqual({ ...display, title: 'Course', excerpt: 'Run', participants: false })
  expect(localised.fr).toBe(display.fr)
  expect(() => getDisplayObjectValues({ display: undefined, language: 'en' })).toThrow()
})

test.each([
  [undefined, '2024-03-07', true],
  ['2024-03-07T10:00:00Z', '2024-03-07T11:00:00+01:00', true],
  ['2024-03-07T10:00:00Z', '2024-03-07T09:59:59Z', false],
])('coins since %s for %s: %s', (activatedAt, date, areDisplayed) => {
  const options = { activatedAt, date }
  expect(displayUtils.areCoinsDisplayed({ hasRewardsFeature: true, ...options })).toBe(areDisplayed)
  expect(displayUtils.areCoinsDisplayed({ hasRewardsFeature: false, ...options })).toBe(false)
})

test('large numbers are told in thousands', () => {
  const texts = [999, 1499, 1500, 12.5, '12'].map(number =>
    displayUtils.formatLargeNumber({ number }),
  )
  expect(texts).toEqual(['999', '1k', '2k', '', ''])
})
