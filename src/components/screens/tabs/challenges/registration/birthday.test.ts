import { toBirthDate, toBirthdayParts } from './birthday'

test.each([
  ['05', '03', '1990', '1990-03-05T00:00:00.000Z'],
  ['5', '3', '1990', '1990-03-05T00:00:00.000Z'],
  ['29', '2', '1992', '1992-02-29T00:00:00.000Z'],
  ['29', '2', '1990', null],
  ['31', '04', '1990', null],
  ['5', '13', '1990', null],
  ['5', '3', '90', null],
  ['5', '3', '19900', null],
  ['', '3', '1990', null],
  ['5x', '3', '1990', null],
])('day "%s", month "%s", year "%s" is %s', (day, month, year, date) => {
  expect(toBirthDate({ day, month, year })).toBe(date)
})

test('a stored birthday is saved as it was, and a missing one is not today', () => {
  const stored = '1990-03-05T00:00:00.000Z'
  expect(toBirthDate(toBirthdayParts(stored))).toBe(stored)
  expect(toBirthdayParts(undefined)).toEqual({})
})
