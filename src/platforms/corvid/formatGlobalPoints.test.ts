import { formatGlobalPoints } from './formatGlobalPoints'

test.each([
  [0, '0'],
  [9_999, '9 999'],
  [10_000, '+ 10 mille'],
  [999_999, '+ 999 mille'],
  [1_000_000, '+ 1 million'],
  [1_999_999, '+ 1 million'],
  [2_000_000, '+ 2 millions'],
  [1e9, '+ 1 milliard'],
  [999_999_999_999, '+ 999 milliards'],
  [1e12, '1 000 000 000 000'],
])('a total of %d reads "%s"', (points, text) => {
  expect(formatGlobalPoints(points)).toBe(text)
})
