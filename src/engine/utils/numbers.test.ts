import { formatNumber } from './numbers'

test.each([
  [1234567.891, 'en', '1,234,567.891'],
  // The narrow no-break spaces of French become plain spaces.
  [1234567.891, 'fr', '1 234 567,891'],
  [0, 'en', '0'],
  [null, 'en', '-'],
  [undefined, 'en', '-'],
  [5, 'no such locale', '-'],
])('%p in "%s" reads %s', (value, locale, text) => {
  expect(formatNumber(value, { locale })).toBe(text)
})

test('keeps one number formatter for each set of options', () => {
  const NumberFormat = jest.spyOn(Intl, 'NumberFormat')
  for (let score = 0; score < 1000; score += 1) {
    formatNumber(score, { locale: 'de' })
    formatNumber(score, { locale: 'de', maximumFractionDigits: 2 })
  }
  expect(NumberFormat).toHaveBeenCalledTimes(2)
  NumberFormat.mockRestore()
})
