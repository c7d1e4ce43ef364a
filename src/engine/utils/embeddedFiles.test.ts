import { displayUtils } from './display'
import { takeFilesOut } from './embeddedFiles'

const svg = `data:image/svg+xml,<svg xmlns='http://w3.example/svg'><path d='M1 10 m 2'/></svg>`

test.each([
  `<img src="${svg}">`,
  `<p style='background: url("${svg.replaceAll("'", '')}")'>`,
  '<p style="background: url(&quot;data:image/png;base64,10km&quot;)">',
  '<p style="background: url(data:image/png;base64,10km)">',
  '<img src=data:image/png;base64,10km alt>',
  `<img src=" ${svg}">`,
  `<p style="background: url(&quot;${svg.replaceAll('<', '&lt;').replaceAll('>', '&gt;')}&quot;)">`,
  `<p style="background: url(&quot;${svg.replaceAll("'", '\\&quot;')}&quot;)">`,
])('the file in %s is taken out, and put back', html => {
  const { text, putFilesBack } = takeFilesOut(`10 km ${html} 10 km`)
  expect(text).toMatch(/^10 km <.*data:#0#.*> 10 km$/)
  expect(text).not.toMatch(/10km|w3/)
  expect(putFilesBack(text.replaceAll('km', 'mi'))).toBe(`10 mi ${html} 10 mi`)
})

test('a date in Italian is no file', () => {
  const html = '<p>&#160;data: 12 maggio, &#160;data:12/5</p>'
  expect(takeFilesOut(html).text).toBe(html)
})

test('a picture keeps its lines when distances are shown in other units', () => {
  expect(
    displayUtils.formatStringWithMeasurementSystem({
      objective: `10 km <img src="${svg}">`,
      measurementSystem: 'imperial',
      locale: 'en',
    }),
  ).toBe(`6.21 mi <img src="${svg}">`)
})
