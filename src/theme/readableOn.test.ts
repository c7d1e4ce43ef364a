import { constColors } from './palette'
import { readableOn } from './readableOn'

const { constWhite, constBlack80 } = constColors

test.each([
  ['#1278A7', constWhite],
  ['#e52330', constWhite],
  ['#FFC72F', constBlack80],
  ['#fff', constBlack80],
  ['white', constBlack80],
  ['rgba(255, 255, 255, 0.1)', constBlack80],
  ['transparent', constWhite],
  ['no colour', constWhite],
])('a mark on %s is %s', (ground, mark) => {
  expect(readableOn(ground)).toBe(mark)
})
