import { translateInto } from '@/engine/utils/testTranslate'
import { i18n } from '@/i18n'
import { getOrdinals } from './ordinals'

test.each([
  ['en', '1st 2nd 3rd 4th 11th 22nd'],
  ['en-US', '1st 2nd 3rd 4th 11th 22nd'],
  ['fr-FR', '1er 2e 3e 4e 11e 22e'],
  ['xx', '1 2 3 4 11 22'],
  [undefined, '1 2 3 4 11 22'],
])('ranks in %s', (language, ranks) => {
  jest
    .spyOn(i18n, 't')
    .mockImplementation(translateInto(language === 'fr-FR' ? 'fr' : 'en') as never)
  const written = [1, 2, 3, 4, 11, 22].map(rank => `${rank}${getOrdinals(rank, language)}`)
  expect(written.join(' ')).toBe(ranks)
})
