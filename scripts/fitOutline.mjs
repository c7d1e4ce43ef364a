// Fits an outline whole, undistorted and centred into the view box of an icon, and prints it.
// usage: node scripts/fitOutline.mjs <width> <height> "<path data>"
import { chromium } from '@playwright/test'
import { findChromium } from './chromium.mjs'

const [width, height, outline] = process.argv.slice(2)
if (!outline) {
  process.stderr.write('usage: node scripts/fitOutline.mjs <width> <height> "<path data>"\n')
  process.exit(1)
}

// The browser computes the exact bounding box of the curves.
const browser = await chromium.launch({ executablePath: await findChromium() })
const page = await browser.newPage()
const box = await page.evaluate(data => {
  document.body.innerHTML = `<svg><path d="${data}"/></svg>`
  const { x, y, width, height } = document.querySelector('path').getBBox()
  return { x, y, width, height }
}, outline)
await browser.close()

const scale = Math.min(width / box.width, height / box.height)
const move = {
  x: (width - box.width * scale) / 2 - box.x * scale,
  y: (height - box.height * scale) / 2 - box.y * scale,
}
process.stdout.write(`${fit(outline)}\n`)

function fit(data) {
  return data
    .match(/[a-z][^a-z]*/gi)
    .map((part, index) => {
      const command = part[0]
      // Relative commands are not moved, except for a first "m", which starts from 0, 0.
      const isPlaced = command !== command.toLowerCase() || index === 0
      return command + place(command.toLowerCase(), numbersOf(part), isPlaced).join(' ')
    })
    .join('')
    .replace(/ (?=-)|(?<![\d.])0(?=\.)/g, '')
}

function place(command, numbers, isPlaced) {
  const isFirstOnly = isPlaced && command === 'm' && outline[0] === 'm'
  return numbers.map((number, index) => {
    const axis = axisOf(command, index)
    if (!axis) return number
    const offset = isPlaced && axis !== 'size' && !(isFirstOnly && index > 1) ? move[axis] : 0
    return Number((number * scale + offset).toFixed(2))
  })
}

function axisOf(command, index) {
  if (command === 'h') return 'x'
  if (command === 'v') return 'y'
  if (command !== 'a') return index % 2 ? 'y' : 'x'
  // The numbers of an arc: two radii, an angle, two flags, and the end point.
  return ['size', 'size', undefined, undefined, undefined, 'x', 'y'][index % 7]
}

/** The two flags of an arc may stand without a blank between them and the number that follows. */
function numbersOf(part) {
  const number = '[-+]?(?:\\d+\\.?\\d*|\\.\\d+)'
  const blank = '[\\s,]*'
  const spaced =
    part[0].toLowerCase() === 'a'
      ? part.replace(
          new RegExp(
            `(${number}${blank}${number}${blank}${number})${blank}([01])${blank}([01])`,
            'g',
          ),
          '$1 $2 $3 ',
        )
      : part
  return (spaced.slice(1).match(new RegExp(number, 'g')) ?? []).map(Number)
}
