import type { Page } from '@playwright/test'
import { buildPage } from '../src/shell/kit/HtmlWebView/buildPage'
import { defaultStyle } from '../src/shell/kit/HtmlWebView/defaultStyle'
import { colors, darkColors, darkColorsFont } from '../src/theme/palette'
import { expect, test } from './fixtures'

const light = { colors: { ...colors, primary: '#FF5630' }, fontColor: { primary: '#1F2020' } }
const dark = { colors: { ...darkColors, primary: '#FF5630' }, fontColor: darkColorsFont }

/** Shows what an editor has written as the phone's web view does. */
const show = (page: Page, content: string, { theme = light, htmlStyle = defaultStyle } = {}) => {
  const font = { family: 'Jost', format: 'truetype' as const, faces: [] }
  const html = buildPage({ content, htmlStyle, theme: theme as never, font })
  return page.setContent(`<!DOCTYPE html>${html}`)
}

const picture =
  'data:image/svg+xml,%3Csvg%20xmlns=%22http://www.w3.org/2000/svg%22%20width=%221200%22%20height=%22400%22/%3E'

/** What the marked text has in light and in dark mode: its own colour, its own ground, or neither. */
const coloured: [html: string, inLight: string, inDark: string][] = [
  ['<p id style="color: #000">pasted</p>', 'colour', ''],
  ['<ul><li>a <font id color="navy">pasted</font> word</li></ul>', 'colour', ''],
  ['<details><summary>More</summary><p id style="color: #000">pasted</p></details>', 'colour', ''],
  ['<p id style="color: oklch(0.2 0 0)">pasted from a newer site</p>', 'colour', ''],
  ['<p>a <span id style="color: hsl(0, 64%, 50%)">red</span> word</p>', 'colour', 'colour'],
  ['<p>an <span id style="color: #f90">orange</span> word</p>', 'colour', 'colour'],
  [
    '<a id href="/" style="background: #f90; color: #fff">orange button</a>',
    'colour ground',
    'colour ground',
  ],
  ['<p id style="color: #fff">white on the page</p>', '', 'colour'],
  ['<p id style="background: #fff">the text of the page</p>', 'ground', ''],
  ['<p id style="background: #fff; color: #000">both</p>', 'colour ground', 'colour ground'],
  ['<a id href="/" style="background: #FF5630">button</a>', 'ground', 'ground'],
  [
    '<a id href="/" style="background: #FF5630; color: #FF8060">button</a>',
    'colour ground',
    'colour ground',
  ],
  // The ground hides the second cell in dark mode, and without it nobody can read the first.
  [
    '<table bgcolor="white"><td><b id style="color: #000">black</b><td>of the page</table>',
    'colour',
    '',
  ],
  [
    '<div style="background: #0d2c54">of the page <b id style="color: #ccc">pale on navy</b></div>',
    'colour',
    'colour',
  ],
  [
    '<p style="color: #fff">white <b id style="background: #000">on black</b></p>',
    'colour ground',
    'colour ground',
  ],
  [
    `<div style="background: url(${picture})"><p id style="color: #fff">white</p></div>`,
    'colour',
    'colour',
  ],
  [
    `<div style="position: relative"><img src="${picture}"><p id style="bottom: 45px; color: #fff; position: absolute">over a picture</p></div>`,
    'colour',
    'colour',
  ],
  [`<img src="${picture}"><p id style="color: #fff">below a picture</p>`, '', 'colour'],
  [
    '<div style="background: linear-gradient(navy, #fff)"><p id style="color: #fff">white</p></div>',
    'colour',
    'colour',
  ],
  [
    '<div style="height: 60px; background: navy"></div><p id style="color: #fff; margin-top: -50px">over a box</p>',
    'colour',
    'colour',
  ],
  [
    '<style>.navy::before { background: navy; content: ""; inset: 0; position: absolute; z-index: -1; }</style><p class="navy" id style="color: #fff; position: relative">white</p>',
    'colour',
    'colour',
  ],
  ['<p id style="color: #fff; text-shadow: 0 0 4px #000">with a shadow</p>', 'colour', 'colour'],
  [
    '<p id style="box-shadow: inset 0 0 0 99px navy; color: #fff">on its own shadow</p>',
    'colour',
    'colour',
  ],
]

for (const [mode, theme] of Object.entries({ light, dark })) {
  test(`colours that hide a text in ${mode} mode go, and all others stay`, async ({ page }) => {
    await show(page, coloured.map(([html]) => `<div>${html}</div>`).join(''), { theme })
    const left = await page.locator('[id]').evaluateAll(marked => {
      const own = getComputedStyle(document.body).color
      return marked.map(element => {
        const { backgroundColor, color } = getComputedStyle(element)
        const isBare = backgroundColor === 'rgba(0, 0, 0, 0)'
        return [color !== own && 'colour', !isBare && 'ground'].filter(Boolean).join(' ')
      })
    })
    expect(coloured.map(([html], index) => [html, left[index]])).toEqual(
      coloured.map(([html, inLight, inDark]) => [html, theme === light ? inLight : inDark]),
    )
  })
}

test('colours do not wait for a slow picture, and come back over it', async ({ page }) => {
  let answer = () => {}
  const answered = new Promise<void>(resolve => (answer = resolve))
  await page.route('https://slow.example/', async route => {
    await answered
    const body = '<svg xmlns="http://www.w3.org/2000/svg" width="300" height="100"/>'
    await route.fulfill({ body, contentType: 'image/svg+xml' })
  })
  const loaded = show(
    page,
    `<p style="color: #fff">white on the page</p>
    <div style="position: relative"><img src="https://slow.example/"><p style="bottom: 45px; color: #fff; position: absolute">over a picture</p></div>`,
  )
  const white = 'rgb(255, 255, 255)'
  await expect(page.getByText('white on the page')).not.toHaveCSS('color', white)
  answer()
  await loaded
  await expect(page.getByText('white on the page')).not.toHaveCSS('color', white)
  await expect(page.getByText('over a picture')).toHaveCSS('color', white)
})

const challengeStyle = '<style>body, p { font-size: 14px } img { max-width: 100% }</style>'

for (const [place, htmlStyle] of Object.entries({
  'an article': defaultStyle,
  'a challenge': challengeStyle,
})) {
  test(`wide content fits into the page of a phone, in ${place}`, async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 3000 })
    const cell = '<td>Kilometres</td>'
    await show(
      page,
      `<img src="${picture}" width="1200" height="400">
      <img src="${picture}" style="width: 1200px; height: 400px">
      <div class="wp-block-cover" style="min-height: 100vh">Cover</div>
      <div class="hero" style="height: 60vh; position: relative"><p style="position: absolute">Hero</p></div>
      <figure style="width: 1034px; min-width: 326px; padding: 10px"><video width="1280" height="720"></video></figure>
      <iframe width="560" height="315" style="width: 560px"></iframe>
      <pre>${'A long line of text. '.repeat(9)}</pre>
      <p>https://example.org/${'long'.repeat(30)}</p>
      <p style="white-space: nowrap">${'A line that must not break. '.repeat(9)}</p>
      <div style="display: grid; grid-template-columns: 300px 300px"><p>one</p><p>two</p></div>
      <table>${cell.repeat(9)}</table><table width="900">${cell}</table>`,
      { htmlStyle },
    )
    const found = await page.evaluate(() => ({
      width: document.documentElement.scrollWidth,
      shapes: [...document.querySelectorAll('img')].map(({ height, width }) => width / height),
      cover: document.querySelector('.wp-block-cover')!.clientHeight < 50,
      hero: document.querySelector('.hero')!.clientHeight / screen.height,
      tables: [...document.querySelectorAll('table')].map(table => {
        const { clientWidth, scrollWidth } = table.parentElement!
        return clientWidth <= 320 && scrollWidth > 600
      }),
    }))
    expect(found).toEqual({
      width: 320,
      shapes: [expect.closeTo(3, 1), expect.closeTo(3, 1)],
      cover: true,
      hero: expect.closeTo(0.6, 1),
      tables: [true, true],
    })
  })
}

test('what fits has the size that its editor has given it', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const column = '<div id style="flex: 1; min-width: 200px">column</div>'
  await show(
    page,
    `<style>.logo { height: 40px; width: auto; }</style>
    <img id src="${picture}" width="1200" height="400" style="width: auto; height: 60px">
    <img id src="${picture}" width="1200" height="400" class="logo">
    <div style="display: flex; flex-wrap: wrap">${column}${column}</div>
    <iframe id style="width: 1px; min-width: 100%"></iframe>
    <img id src="${picture}" style="width: 600px">`,
  )
  const widths = () =>
    page.locator('[id]').evaluateAll(all => all.map(one => Math.round(one.clientWidth)))
  expect(await widths()).toEqual([180, 120, 320, 320, 320, 320])
  await page.setViewportSize({ width: 840, height: 900 })
  expect(await widths()).toEqual([180, 120, 420, 420, 840, 600])
})

test('a word in a span flows with its sentence', async ({ page }) => {
  const tags = ['p', 'h2', 'li', 'td']
  const sentence = 'a <span>word</span> of it'
  await show(page, tags.map(tag => wrap(tag, sentence)).join(''))
  const heights = () =>
    page.locator(tags.join()).evaluateAll(all => all.map(one => one.clientHeight))
  const found = await heights()
  await show(page, tags.map(tag => wrap(tag, 'a word of it')).join(''))
  expect(found).toEqual(await heights())
})

const wrap = (tag: string, text: string) =>
  tag === 'td' ? `<table><td>${text}</td></table>` : `<${tag}>${text}</${tag}>`
