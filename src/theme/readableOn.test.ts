import { constColors } from './palette'
import { deepenedOn, readableOn, textOn } from './readableOn'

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

test.each([
  ['#000000', '#ffffff', '#ffffff'],
  ['#1278A7', '#A3ADBA', constWhite],
  // White stays white on a strong colour, whether it was asked for or not.
  ['#ff5630', '#ffffff', constWhite],
  ['#ff5630', undefined, constWhite],
  ['#FFC72F', '#ffffff', constBlack80],
  ['#07e29e', undefined, constBlack80],
])('a text on %s that wants %s is %s', (ground, wanted, text) => {
  expect(textOn(ground, wanted)).toBe(text)
})

test.each([
  ['#ffffff', '#fea932', 'rgb(178, 118, 35)'],
  ['#ffffff', '#1278A7', '#1278A7'],
  ['#1C1E22', '#fea932', '#fea932'],
  ['#1C1E22', '#27377C', '#27377C'],
])('on %s a text in %s is deepened to %s', (ground, color, shade) => {
  expect(deepenedOn(ground, color)).toBe(shade)
})
