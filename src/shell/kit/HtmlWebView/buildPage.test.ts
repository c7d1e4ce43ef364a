import { getTheme } from '@/theme'
import { buildPage } from './buildPage'
import { mendMarkup } from './mendContent'

test('a page takes the colours of the theme, but leaves those of its content', () => {
  const theme = { ...getTheme(), fontColor: { primary: '#F3F5F6', secondary: '' } }
  const page = buildPage({
    content: '<p style="color: #000000">Text</p>',
    htmlStyle: '<style>a { color: #1e1e1c } b { color: #000000 } i { color: #1E1E1C }</style>',
    theme,
    font: {
      family: 'Metropolis-Medium',
      format: 'opentype',
      faces: [{ weight: 400, address: 'data:font/sfnt;base64,AA==' }],
    },
    windowHeight: 844,
  })
  expect(page).toContain('a { color: #F3F5F6 } b { color: #F3F5F6 } i { color: #1E1E1C }')
  expect(page).toContain('<p style="color: #000000">')
  expect(page).toContain('url("data:font/sfnt;base64,AA==") format("opentype")')
  expect(page).toContain('body { font-family: "Metropolis-Medium"; }')
})

test.each([
  ['<img src=http://a.example/1.png>', '<img src=https://a.example/1.png>'],
  [
    '<img srcset="http://a.example/1.png, http://a.example/2.png 2x">',
    '<img srcset="https://a.example/1.png, https://a.example/2.png 2x">',
  ],
  [
    '<p style="background: url(http://a.example/1.png)">http://a.example</p>',
    '<p style="background: url(https://a.example/1.png)">http://a.example</p>',
  ],
  [
    '<p style="min-height:100vh; height: calc(50dvh - 1em)">5vh</p>',
    '<p style="min-height:844px; height: calc(422px - 1em)">5vh</p>',
  ],
  [
    '<img style="width: 600px; height: 400px">',
    '<img style="width: 600px; aspect-ratio:600/400;max-height:400px">',
  ],
  [
    '<img style="width:6.25in;height:300pt">',
    '<img style="width:600px;aspect-ratio:600/400;max-height:400px">',
  ],
  [
    '<img width="564" style="max-width:1128px">',
    '<img width="564" style="max-width:min(1128px,100%)">',
  ],
  ['<figure style="width: 500%">', '<figure style="max-width:none;width: 500%">'],
])('%s becomes %s', (content, mended) => {
  expect(mendMarkup(content, 844)).toBe(mended)
})

test.each([
  ['crops by its position', '<style>.crop img { position: absolute; width: 140% }</style>'],
  ['crops by its margin', '<img style="width: 400px; margin: 0 0 0 -100px">'],
  ['is small by a rule', '<style>.icon { width: 32px }</style>'],
  ['is low', '<img style="height: 60px; width: auto">'],
])('a picture that %s may be wider than its box', (_, content) => {
  expect(mendMarkup(content, 844)).toContain('max-width:none')
})

test.each([
  '<a href="http://a.example/">',
  '<img class="logo" style="height: 60px">',
  '<img width="600" style="max-width: 60px">',
  '<img src="http://localhost:4400/1.png">',
  `<img src="data:,<svg xmlns='http://w3.example'/>">`,
  '<p style="background: url(data:;base64,ab3vh/)">',
])('%s stays', content => {
  expect(mendMarkup(content, 844)).toBe(content)
})
