import { getCategories } from './categories'

const listed = (offer: Parameters<typeof getCategories>[0]) =>
  getCategories(offer).map(({ elements, id, isChecked }) => [
    `${id}${isChecked ? ' on' : ''}`,
    ...elements.map(element => `${element.id} ${element.isChecked}`),
  ])

const needed = ['general on', 'algolia undefined', 'stripe undefined']

test('a member who has not answered is asked about all that the client uses', () => {
  expect(listed({ offered: {}, hasAttribution: true })).toEqual([
    needed,
    ['analyse', 'mixpanel undefined'],
    ['marketing', 'braze undefined', 'adjust undefined'],
  ])
})

test('a category without trackers is left out', () => {
  const offered = { mixpanel: false, braze: false, adjust: true }
  expect(listed({ offered, hasAttribution: false })).toEqual([needed])
})

test('an earlier answer is shown, and whatever it does not name is off', () => {
  const answer = { mixpanel: true, braze: true }
  expect(listed({ answer, offered: {}, hasAttribution: true }).slice(1)).toEqual([
    ['analyse on', 'mixpanel true'],
    ['marketing', 'braze true', 'adjust false'],
  ])
  expect(listed({ answer, offered: {}, hasAttribution: false }).at(-1)).toEqual([
    'marketing on',
    'braze true',
  ])
})
