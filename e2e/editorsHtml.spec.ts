import type { Page } from '@playwright/test'
import { buildPage } from '../src/shell/kit/HtmlWebView/buildPage'
import { defaultStyle } from '../src/shell/kit/HtmlWebView/defaultStyle'
import { pageScript } from '../src/shell/kit/HtmlWebView/pageScript'
import type { Theme } from '../src/theme'
import { colors, darkColors, darkColorsFont } from '../src/theme/palette'
import { expect, test } from './fixtures'

const theme = {
  colors: { ...colors, primary: '#FF5630' },
  fontColor: { primary: '#1F2020' },
} as Theme
// Some editions have a colour that can hardly be read on their own page.
const darkTheme = {
  colors: { ...darkColors, primary: '#404754' },
  fontColor: darkColorsFont,
} as Theme

/** Shows what an editor has written as the phone's web view does. */
const show = async (
  page: Page,
  content: string,
  { htmlStyle = defaultStyle, isDark = false } = {},
) => {
  const font = { family: 'Jost', format: 'truetype' as const, faces: [] }
  const html = buildPage({
    content,
    font,
    htmlStyle,
    lightTheme: theme,
    theme: isDark ? darkTheme : theme,
  })
  await page.setContent(`<!DOCTYPE html>${html}`)
  await page.evaluate(`window.ReactNativeWebView = { postMessage: () => {} };
  Object.defineProperty(screen, 'height', { configurable: true, value: 900 });
  ${pageScript}`)
}

const picture =
  'data:image/svg+xml,%3Csvg%20xmlns=%22http://www.w3.org/2000/svg%22%20width=%221200%22%20height=%22400%22/%3E'

const challengeStyle = '<style>body, p { font-size: 14px } img { max-width: 100% }</style>'

const places = Object.entries({ 'an article': defaultStyle, 'a challenge': challengeStyle })

for (const [place, htmlStyle] of places) {
  test(`wide content fits into the page of a phone, in ${place}`, async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 3000 })
    const cell = '<td>Kilometres</td>'
    await show(
      page,
      `<img src="${picture}" width="1200" height="400">
      <img src="${picture}" style="width: 1200px; height: 400px">
      <div class="wp-block-cover" style="min-height: 50vh">
        <img class="wp-block-cover__image-background" src="${picture}" width="1200" height="400">
        <span class="wp-block-cover__background"></span>
        <div class="wp-block-cover__inner-container"><p>Cover</p></div>
      </div>
      <figure style="width: 1034px"><video width="1280" height="720"></video></figure>
      <iframe width="560" height="315" style="width: 560px"></iframe>
      <pre>${'A long line of text. '.repeat(9)}</pre>
      <p>https://example.org/${'long'.repeat(30)}</p>
      <table>${cell.repeat(9)}</table><table width="900">${cell}</table>`,
      { htmlStyle },
    )
    const measure = () =>
      page.evaluate(() => {
        const shapeOf = (each: Element) => each.clientWidth / each.clientHeight
        const [first, second, cover] = document.querySelectorAll('img')
        return {
          isWide: document.body.scrollWidth > 320,
          shapes: [first!, second!, document.querySelector('video')!].map(shapeOf),
          cover: [cover!, cover!.parentElement!, cover!.nextElementSibling!].map(
            each => each.clientHeight,
          ),
          scrollers: [...document.querySelectorAll('table')].map(
            table => table.parentElement!.style.overflowX,
          ),
        }
      })
    await expect.poll(measure).toEqual({
      isWide: false,
      shapes: [3, 3, 16 / 9].map(shape => expect.closeTo(shape, 1)),
      cover: [450, 450, 450],
      scrollers: ['auto', ''],
    })
  })
}

test('what is still too wide can be reached by scrolling', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  await show(page, `<p style="white-space: nowrap">${'A line that must not break. '.repeat(9)}</p>`)
  const scroll = () =>
    page.evaluate(() => {
      document.body.scrollLeft = 200
      return document.body.scrollLeft
    })
  await expect.poll(scroll).toBe(200)
})

test('long words break, and what floats leaves room for a word', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const floating = `<img src="${picture}" style="float: left; height: 90px; width: 250px">`
  await show(
    page,
    `<p id="beside">${floating}Headlamps on Saturday</p>
    <p id="long">${'long'.repeat(30)}</p>
    <p id="narrow" style="width: 50px">Company championship</p>`,
    { htmlStyle: challengeStyle },
  )
  const widthOf = (id: string) => page.locator(id).evaluate(text => text.scrollWidth)
  await expect.poll(() => widthOf('#long')).toBe(304)
  expect(await widthOf('#narrow')).toBe(50)
  // The text begins below the picture, where its first word fits.
  await expect
    .poll(() => page.locator('#beside').evaluate(text => text.clientHeight))
    .toBeGreaterThan(100)
})

test('a page that scrolls is as high as what hangs over its lower edge', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  await show(
    page,
    `<details><summary>More</summary><div style="height: 500px"></div></details>
    <div style="height: 20px; padding: 10px; width: 100%"><div style="height: 300px"></div></div>`,
  )
  const height = () => page.evaluate(() => document.body.scrollHeight)
  const isWhole = () =>
    page.evaluate(() => document.body.style.overflowX && document.body.offsetHeight >= 300)
  await expect.poll(isWhole).toBe(true)
  const closed = await height()
  await page.locator('summary').click()
  await expect.poll(height).toBe(closed + 500)
  await page.locator('summary').click()
  await expect.poll(height).toBe(closed)
})

const text = 'Start slowly, and walk for a minute whenever you are out of breath. '.repeat(4)

test('what stands beside a picture or a table leaves them their size', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const wide = `<img id src="${picture}" style="width: 240px; height: 80px">`
  const table = '<table id style="min-width: 200px"><td>Kilometres</td></table>'
  await show(
    page,
    `<div style="display: flex">
      <img id src="${picture}" width="90" height="30"><p>${text}</p>
    </div>
    <table><td>${wide}</td><td>${text}</td></table>
    <div style="display: flex"><div>${wide}</div><p>${text}</p></div>
    <table><td>${wide}</td><td>${wide}</td><td>${wide}</td></table>
    <div style="display: flex">${'<div><img id style="width: 120px"></div>'.repeat(4)}</div>
    <div style="display: flex; overflow-x: auto">${table}${table}</div>`,
    { htmlStyle: challengeStyle },
  )
  const least = 0.4 * 320
  const widths = () =>
    page
      .locator('[id]')
      .evaluateAll((all, most) => all.map(one => Math.min(one.clientWidth, most)), least)
  await expect.poll(widths).toEqual([90, least, least, 97, 97, 97, 76, 76, 76, 76, least, least])
  await expect
    .poll(() =>
      page
        .locator('img')
        .first()
        .evaluate(one => one.clientHeight),
    )
    .toBe(30)
})

for (const [place, htmlStyle] of places) {
  test(`pictures in rows have the size that their editor has set, in ${place}`, async ({
    page,
  }) => {
    await page.setViewportSize({ width: 320, height: 900 })
    const besideText = (attributes: string) =>
      `<table><td><img src="${picture}" ${attributes}></td><td>${text}</td></table>`
    const icon = `<td><img src="${picture}" style="width: 40px"></td><td>Kilometres</td>`
    const logo = `<div><img src="${picture}" width="120"></div>`
    await show(
      page,
      `<style>.icon { width: 32px }</style>
      ${besideText('width="90"')}
      ${besideText('width="600" class="icon"')}
      ${besideText('width="600" style="max-width: 60px"')}
      ${besideText('style="border: 2px solid; margin: 10px; width: 60px"')}
      <table>${icon.repeat(3)}</table>
      <div style="display: flex"><img src="${picture}" style="width: 90px"><p>${text}</p></div>
      <table style="border-spacing: 0; table-layout: fixed; width: 300px">
        <td style="padding: 0; width: 10%"><img src="${picture}" width="90"></td><td>${text}</td>
      </table>
      <div style="display: flex; gap: 40px; justify-content: center">${logo.repeat(4)}</div>
      <table style="min-width: 640px; table-layout: fixed"><td style="padding: 0 206px">
        <table style="table-layout: fixed; width: 100%">
          <td><img src="${picture}" style="width: 60px"></td>
        </table>
      </td></table>
      <div style="align-items: stretch; display: grid; grid-template-columns: 90px 1fr">
        <img src="${picture}" width="1200" height="400"><p>${text}</p>
      </div>
      <table><td style="width: 50px"><img src="${picture}" width="50" style="width: 100%"></td></table>
      <details><summary>More</summary>${besideText('style="width: 90px"')}</details>`,
      { htmlStyle },
    )
    const sizes = () =>
      page
        .locator('img')
        .evaluateAll(all => all.map(one => [one.clientWidth, one.clientHeight].join(' x ')))
    const logos = Array.from({ length: 4 }, () => '51 x 17')
    const icons = Array.from({ length: 3 }, () => '40 x 13')
    const shown = ['90 x 30', '32 x 11', '60 x 20', '60 x 20', ...icons, '90 x 30', '30 x 10']
    // A grid can make the box of a picture higher, but not the picture.
    const others = [...logos, '60 x 20', expect.stringContaining('90 x '), '50 x 17']
    await expect.poll(sizes).toEqual([...shown, ...others, expect.anything()])
    await expect(page.locator('img').nth(14)).toHaveCSS('object-fit', 'contain')
    // A centred row that is too wide would begin outside the page, where nobody can scroll to.
    expect(
      await page
        .locator('img')
        .nth(9)
        .evaluate(one => one.getBoundingClientRect().left),
    ).toBeGreaterThanOrEqual(0)
    await page.locator('summary').click()
    await expect.poll(sizes).toEqual([...shown, ...others, '90 x 30'])
  })
}

test('pictures without a width have room beside long words, also if they load late', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const words = '<td>Mannschaftsmeisterschaft</td><td>Halbmarathon</td>'
  const table = (pictures: string) =>
    `<table width="640" cellpadding="8">${pictures}${words}</table>`
  const late = '<td><img class="late"></td>'
  await show(page, table(`<td><img src="${picture}"></td>`) + table(late + late))
  const looks = () =>
    page.locator('img').evaluateAll(all =>
      all.map(one => {
        const { overflowX } = one.closest('table')!.parentElement!.style
        return [one.clientWidth, one.clientHeight, overflowX].join(' ')
      }),
    )
  const alone = '100 33 auto'
  await expect.poll(looks).toEqual([alone, expect.anything(), expect.anything()])
  await page.locator('.late').evaluateAll(async (all, source) => {
    for (const one of all as HTMLImageElement[]) {
      one.src = source
      await new Promise(resolve => setTimeout(resolve, 200))
    }
  }, picture)
  await expect.poll(looks).toEqual([alone, '85 28 auto', '85 28 auto'])
})

test('a newsletter gets as narrow as the page', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const nest = (content: string, width: number) =>
    `<table width="${width}" style="min-width: ${width}px; table-layout: fixed">
      <td style="padding: 10px">${content}</td>
    </table>`
  const newsletter = nest(nest(nest(text, 560), 600), 640)
  await show(page, `<table width="100%" style="table-layout: fixed"><td>${newsletter}</td></table>`)
  const edges = () =>
    page.locator('table').evaluateAll(all => all.map(one => one.getBoundingClientRect().right))
  await expect.poll(async () => Math.max(...(await edges()))).toBe(320)
})

test('the icons of page builders are as large as their text, and have its colour', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const icon = (attributes = '') =>
    `<svg aria-hidden="true" viewBox="0 0 24 24" ${attributes}></svg>`
  await show(
    page,
    `<style>.high { height: 30px } .red { fill: red }</style>
    <p style="color: blue; font-size: 20px">
      <svg aria-hidden="true" viewBox="0 0 90 90"></svg>
      ${icon()} ${icon('class="high"')} ${icon('class="red" style="width: 40px"')} ${icon('fill="red"')}
    </p>`,
  )
  const looks = () =>
    page
      .locator('svg')
      .evaluateAll(all =>
        all.map(one => `${one.getBoundingClientRect().width} ${getComputedStyle(one).fill}`),
      )
  const [blue, red] = ['rgb(0, 0, 255)', 'rgb(255, 0, 0)']
  await expect
    .poll(looks)
    .toEqual([`320 ${blue}`, `20 ${blue}`, `20 ${blue}`, `40 ${red}`, `20 ${red}`])
})

test('pictures that are cropped on purpose stay wide, and lines that are made of a dot stay low', async ({
  page,
}) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const dot = picture.replace('1200', '1').replace('400', '1')
  const crop = (content: string) =>
    `<div style="height: 90px; overflow: hidden; position: relative">${content}</div>`
  await show(
    page,
    `${crop(`<img id src="${picture}" style="left: -20%; position: absolute; width: 140%">`)}
    ${crop(`<img id src="${picture}" style="margin-left: -100px; width: 600px">`)}
    ${crop(`<figure id style="width: 500%"><img src="${picture}"><img src="${picture}"></figure>`)}
    <img id src="${dot}" width="300" height="2">
    <img id src="${dot}" style="height: 2px; width: 100%">`,
  )
  const sizes = () =>
    page
      .locator('[id]')
      .evaluateAll(all => all.map(one => [one.clientWidth, Math.min(one.clientHeight, 9)]))
  const wide = [448, 600, 1600].map(width => [width, 9])
  await expect.poll(sizes).toEqual([...wide, [320, 2], [320, 2]])
})

test('large letters and coloured boxes get the height that they need', async ({ page }) => {
  await page.setViewportSize({ width: 320, height: 900 })
  const box = (style: string, content: string) => `<div id style="${style}">${content}</div>`
  const high = '<div style="height: 80px"></div>'
  const errors: Error[] = []
  page.on('pageerror', error => errors.push(error))
  await show(
    page,
    `<p id style="font-size: 40px; transition: color 1s">Kilometres</p>
    <span id style="float: left; font-size: 60px; line-height: 45px">S</span>tart slowly
    ${box('background: navy; height: 90px', `${box('background: red; height: 60px', high)}Steps`)}
    ${box('background: navy; height: 40px', `<div style="float: left">${high}</div>`)}
    ${box('background: navy; height: 3px', '&nbsp;')}
    ${box('height: 20px', high)}
    <form style="background: navy; height: 20px"><input name="style">${high}</form>`,
  )
  const heights = () => page.locator('[id]').evaluateAll(all => all.map(one => one.clientHeight))
  await expect.poll(heights).toEqual([48, 45, 110, 80, 40, 3, 20])
  // A field with this name hides the form's own style.
  expect(errors).toEqual([])
  // What moves only stands still while the script measures it.
  await expect(page.locator('[id]').first()).toHaveCSS('transition-duration', '1s')
})

test('in dark mode, a text with colours for a white page stands on a white sheet', async ({
  page,
}) => {
  const forWhitePages = [
    '<p style="color: windowtext">pasted</p>',
    '<font color=navy>pasted</font>',
    '<td bgcolor=ffffff>light ground</td>',
    '<style>.card { background: #fff }</style><p class="card">light ground</p>',
    '<p style="--ink: #123; color: var(--none, var(--ink))">variable</p>',
    '<p style="color: rgb(17 24 39 / var(--opacity, 1))">from a newer site</p>',
    '<p style="color: oklch(25% 0.05 250)">dark text</p>',
    '<p style="background: linear-gradient(transparent 60%, #fe6 60%)">marker pen</p>',
    '<p style="background: linear-gradient(red, blue) text; color: transparent">gradient</p>',
    '<p style="background: #fff; color: #222">pasted with its ground</p>',
    '<p style="background: #fff"><i style="background: #fff; color: #222">pasted with two</i></p>',
    '<style>html { background: #eee }</style><p>ground for all</p>',
    '<style>body { width: 100% }</style><p style="color: #111">newsletter</p>',
  ]
  const others = [
    '<p>plain, <a href="#">linked</a></p>',
    '<p style="color: #ff6b6b">red</p>',
    '<p style="background: navy">plain on navy</p>',
    '<p style="background: url(white.png)">plain over a picture</p>',
    '<p style="background: #eee; color: #222">dark on a light box</p>',
    '<p style="display: none; color: #111">hidden</p>',
    '<p style="display: none; background: #fff; color: #111">hidden</p>',
    '<p style="background: navy"><i style="background: #fff; color: #111">white on navy</i></p>',
    '<textarea style="background: #fff; color: #111">answer</textarea>',
    '<style>@media (prefers-color-scheme: light) { p { color: #111 } }</style><p>for both modes</p>',
  ]
  await page.emulateMedia({ colorScheme: 'dark' })
  const onSheet = []
  for (const html of [...forWhitePages, ...others]) {
    await show(page, `<table>${html}</table>`, { isDark: true })
    // Android injects the script again after a link to a place within the page.
    await page.evaluate(pageScript)
    const { ground, isWide } = await page.evaluate(() => {
      const root = document.documentElement
      const ground = getComputedStyle(root).backgroundColor
      return { ground, isWide: root.scrollWidth > root.clientWidth }
    })
    if (ground === 'rgb(255, 255, 255)' && !isWide) onSheet.push(html)
  }
  expect(onSheet).toEqual(forWhitePages)
})

test('a text that cannot be read changes its colour, or gets an edge', async ({ page }) => {
  const [white, black] = ['rgb(255, 255, 255)', 'rgb(0, 0, 0)']
  const [own, edition, edge] = ['rgb(31, 32, 32)', 'rgb(255, 86, 48)', '0px 0px 1px']
  const cases = [
    ['<p id>plain</p>', own],
    ['<p style="background: navy"><i id>plain on navy</i></p>', white],
    ['<p id style="background: #777; color: #888">grey on grey</p>', white],
    ['<p style="background: #ddd"><i id style="color: #aaa">grey on grey</i></p>', black],
    ['<a id href="#">link</a>', edition],
    ['<a id href="#" style="background: #ff5630">link on its own colour</a>', white],
    ['<a id href="#" style="background: #fb6">link on a light ground</a>', black],
    ['<p id style="color: #fff">white, as over a picture</p>', `${white} ${black} ${edge}`],
    ['<p id style="background: url(a.png)">over a picture</p>', `${own} ${white} ${edge}`],
    [
      '<p id style="color: #fff; text-shadow: 0 0 9px red">own edge</p>',
      `${white} rgb(255, 0, 0) 0px 0px 9px`,
    ],
    ['<p id style="background: url(a.png) no-repeat 9px 50%">beside an icon</p>', own],
    [
      '<p id style="background: linear-gradient(navy, navy) 0 0/9px 3px no-repeat">line</p>',
      `${own} ${white} ${edge}`,
    ],
    [
      '<div style="background: navy">navy <i style="background: #fff"><b id>white</b></i></div>',
      own,
    ],
    ['<p style="background: #fe6; color: #fff">white on yellow, <b id>bold</b></p>', black],
    ['<ul style="background: navy"><li id><b>bold on navy</b></li></ul>', white],
    ['<style>html { background: navy }</style><p id>plain on navy</p>', white],
    ['<style>* { transition: all 1s }</style><p id style="background: navy">moving</p>', white],
    [
      '<div class="wp-block-cover is-light"><p id>pale cover</p></div>',
      `${black} ${white} ${edge}`,
    ],
    [
      '<style>@media (prefers-color-scheme: dark) { p { color: red } }</style><p id>dark phone</p>',
      own,
    ],
    ['<form><input name="style"><input name="children"><p id>form</p></form>', own],
  ]
  await page.emulateMedia({ colorScheme: 'dark' })
  const found = []
  for (const [html] of cases) {
    await show(page, html!)
    const look = await page.locator('[id]').evaluate(text => {
      const { color, textShadow } = getComputedStyle(text)
      const [edge] = textShadow.split(/, (?=rgb)/)
      return edge === 'none' ? color : `${color} ${edge}`
    })
    found.push([html, look])
  }
  expect(found).toEqual(cases)
})

test('files load by `https:`', async ({ page }) => {
  await page.route('https://a.example/*', route =>
    route.fulfill({
      body: '<svg xmlns="http://www.w3.org/2000/svg"/>',
      contentType: 'image/svg+xml',
    }),
  )
  await show(page, '<img src="http://a.example/1.svg">')
  await expect
    .poll(() => page.locator('img').evaluate((one: HTMLImageElement) => one.naturalWidth))
    .toBeGreaterThan(0)
})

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
