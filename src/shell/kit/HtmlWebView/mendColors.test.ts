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
])('in dark mode, %s stays as it is', html => {
  const { content, theme } = showIn('dark', html)
  expect(theme.colors.white).not.toBe('#FFFFFF')
  expect(content).toBe(html)
})

test.each([
  ['a style attribute', '<p style="color: #fff">', /<p style="text-shadow:0 0 1px #000/],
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
