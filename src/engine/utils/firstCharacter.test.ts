import { firstCharacter } from './firstCharacter'

test.each([
  ['ana', 'a'],
  ['🎽 Runners', '🎽'],
  ['🇫🇷🇩🇪', '🇫🇷'],
  ['🏴󠁧󠁢󠁥󠁮󠁧󠁿 runners', '🏴󠁧󠁢󠁥󠁮󠁧󠁿'],
  ['👩🏽‍🚀 crew', '👩🏽‍🚀'],
  ['❤️ of the city', '❤️'],
  ['e\u0301lodie', 'e\u0301'],
  ['', ''],
  [undefined, ''],
])('%s begins with %s', (text, first) => {
  expect(firstCharacter(text)).toBe(first)
})
