import { getTheme } from '@/theme'
import { buildPage } from './buildPage'

test('a page takes the colours of the theme, but leaves those of its content', () => {
  const theme = { ...getTheme(), fontColor: { primary: '#F3F5F6', secondary: '' } }
  const page = buildPage({
    content: '<p style="color: #000000">Text</p>',
    htmlStyle: '<style>a { color: #1e1e1c } b { color: #000000 } i { color: #1E1E1C }</style>',
    theme,
    lightTheme: getTheme(),
    font: {
      family: 'Metropolis-Medium',
      format: 'opentype',
      faces: [{ weight: 400, address: 'data:font/sfnt;base64,AA==' }],
    },
  })
  expect(page).toContain('--page-text: #F3F5F6;')
  expect(page).toContain(
    'a { color: var(--page-text) } b { color: var(--page-text) } i { color: #1E1E1C }',
  )
  expect(page).toContain('<p style="color: #000000">')
  expect(page).toContain('url("data:font/sfnt;base64,AA==") format("opentype")')
  expect(page).toContain('body { font-family: "Metropolis-Medium"; }')
})
