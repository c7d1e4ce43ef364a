import { getUrlParams, truncate } from './text'

test.each([
  ['demo://?id=1&token=a==&id=2', { id: '2', token: 'a==' }],
  ['info=100%&name=Zo%C3%A9', { info: '100%', name: 'Zoé' }],
  ['https://host.example/?flag&q=a?b', { flag: '', q: 'a?b' }],
])('the query of %s', (url, params) => {
  expect(getUrlParams(url)).toEqual(params)
})

test.each([
  ['<p>Run <b>now</b></p>', 7, 'Run now'],
  ['<p>Run <b>now</b></p>', 5, 'Run n...'],
])('%s cut to %i characters', (text, length, cut) => {
  expect(truncate(text, length)).toBe(cut)
})
