import { getTheme, registerTheme } from '@/theme'
import { suitColors } from './mendColors'

const showIn = (mode: 'light' | 'dark', html: string) => {
  registerTheme(() => ({ colors: { primary: '#FF5630', secondary: '#677286' } }), mode === 'dark')
  return suitColors(html, getTheme())
}

test.each([
  '<p style="font-family:&quot;Arial&quot;;color:windowtext">pasted</p>',
  '<font size=2 color=navy>pasted</font>',
  '<td bgcolor="white">light ground</td>',
  '<p style="color: rgb(17 24 39 / var(--opacity, 1))">from a newer site</p>',
  '<style>.card { background: #fff }</style>',
  '<p style="background-image: linear-gradient(90deg, rgb(255, 203, 112), navy)">gradient</p>',
  '<span style="color: initial">joined lines</span>',
  '<table bgcolor="ffffff">',
  '<p style="color: hsl(210deg, 40%, 20%)">degrees</p>',
  '<style>.btn--ink:hover { top: 0 } p { --ink: #123; color: var(--ink) }</style>',
  '<p style="color: var(--ink, var(--none, rgb(0, 0, 0)))">fallback</p>',
  '<p style="--a: #123; color: var(--a, var(--b, rgb(255, 255, 255)))">outer variable</p>',
  '<p style="color: oklch(25% 0.05 250)">dark text</p>',
  '<p style="background: oklch(98% 0.01 250)">light ground</p>',
])('in dark mode, %s stands on a white sheet', html => {
  const { content, theme } = showIn('dark', html)
  expect(theme.colors.white).toBe('#FFFFFF')
  expect(content).toContain('background: #fff')
})

test.each([
  '<p style="color: #cf2e2e">red</p>',
  '<p style="background: navy; border-color: #fff; color: #fff">white on navy</p>',
  '<p style="background: url(white.png) transparent; color: inherit">picture</p>',
  '<p>Color: black, background: white</p>',
  '<iframe src="https://a.example/?map=1&amp;bgcolor=%23ffffff">',
  '<p style="background: initial; color: var(--unknown)">nothing set</p>',
])('in dark mode, %s stays as it is', html => {
  const { content, theme } = showIn('dark', html)
  expect(theme.colors.white).not.toBe('#FFFFFF')
  expect(content).toBe(html)
})

test.each([
  ['a style attribute', '<p style="color: #fff">', /<p style="text-shadow:0 0 1px #000/],
  ['pale blue', '<p style="color: #c3cfe2">', /<p style="text-shadow:0 0 1px #000/],
  ['orange', '<p style="color: #f90">', /<p style="text-shadow:none/],
  [
    'a variable with a dark value',
    '<i style="--c: #fff; --c: #454d54"><b style="color: var(--c)">',
    /<b style="text-shadow:none/,
  ],
  ['a rule', '<style>p { color: #fff }</style>', /{text-shadow:0 0 1px #000/],
  ['an attribute', '<font color="#fff">', /\[color="#fff"\]\){text-shadow:0 0 1px #000/],
  ['darker text within', '<b style="color: red">', /<b style="text-shadow:none/],
  ['a colour from around', '<b style="color: inherit">', /<b style="text-shadow:inherit/],
  [
    'a title filled with its ground',
    '<b style="color: #fff; -webkit-text-fill-color: transparent">',
    /<b style="text-shadow:none/,
  ],
])('on a white page, %s gets its edge', (_, html, edged) => {
  expect(showIn('light', html).content).toMatch(edged)
})

test.each([
  ['a dark ground', '<p style="background: navy">', true],
  ['a picture', '<p style="background: url(night.png)">', true],
  ['a pale ground', '<p style="background: #eef6ee">', false],
  ['a shade', '<p style="background: rgba(0, 0, 0, 0.05)">', false],
])("the page's own text has an edge for %s: %s", (_, html, hasEdge) => {
  expect(showIn('light', html).content.includes('--edge')).toBe(hasEdge)
})

const button = (style: string) =>
  `<a class="wp-block-button__link has-background" style="${style}">`

test.each([
  ['a dark ground', 'background-color:#e0561f', true],
  ['a pale ground', 'background-color:#ffd500', false],
  ['no ground', 'background:transparent', false],
  ['a colour of its own', 'background:#e0561f;color:#300', false],
])('a button of WordPress with %s has a white title: %s', (_, style, isWhite) => {
  for (const mode of ['light', 'dark'] as const)
    expect(showIn(mode, button(style)).content.includes('--link:#fff')).toBe(isWhite)
})

test.each([
  [
    'repeated',
    () => '<p style="--a: var(--b); --b: var(--c); --c: #123; color: var(--a)">text</p>',
  ],
  [
    'different in each element',
    (at: number) =>
      `<p style="--w: ${at / 10}%; --fill: linear-gradient(90deg, #e05 var(--w), #eee ${at}%); background: var(--fill)">`,
  ],
])(
  'variables that refer to each other do not freeze the application if they are %s',
  (_, write) => {
    const html = Array.from({ length: 150 }, (_, at) => write(at)).join('')
    const start = Date.now()
    expect(showIn('dark', html).theme.colors.white).toBe('#FFFFFF')
    // Each reference was once replaced by all values of the document, which took 22 seconds.
    expect(Date.now() - start).toBeLessThan(5000)
  },
)

test('variables that refer to each other in a circle have the colours of their other values', () => {
  const html = '<p style="--a: var(--b); --b: var(--a); color: var(--b)">'
  const alone = '<p style="--a: var(--a); color: var(--a)">'
  for (const circle of [html, alone])
    expect(showIn('dark', circle).theme.colors.white).not.toBe('#FFFFFF')
  expect(showIn('dark', `<i style="--a: #123">${html}`).theme.colors.white).toBe('#FFFFFF')
})
