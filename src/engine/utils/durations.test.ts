import { getFormattedDuration } from './durations'

test.each([
  [{ duration: 0 }, '00:00'],
  [{ duration: undefined }, '00:00'],
  [{ duration: 125 }, '02:05'],
  [{ duration: 3725 }, '1:02:05'],
  [{ duration: 36000 }, '10:00:00'],
  [{ duration: 90000 }, '25:00:00'],
  [{ duration: 125000, unit: 'milliseconds' }, '02:05'],
  [{ duration: 1.15, unit: 'hours' }, '1:09:00'],
  [{ duration: 59, unneededStart: '' }, '0:00:59'],
  [{ duration: 125, unneededStart: null, trim: true }, '2:05'],
  [{ duration: 0, trim: true }, '0'],
  [{ duration: 90061, format: 'd [days] hh:mm' }, '1 days 01:01'],
] as const)('%j reads %s', (options, text) => {
  expect(getFormattedDuration(options)).toBe(text)
})
