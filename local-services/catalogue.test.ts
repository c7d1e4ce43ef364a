import { catalogueLanguages, readCatalogue, readCatalogueFiles } from './catalogue'

test('every language has the same keys, with the same placeholders', () => {
  const [first, ...others] = catalogueLanguages()
  expect(others).not.toEqual([])
  for (const language of others) {
    expect({ language, texts: placeholdersByKey(language) }).toEqual({
      language,
      texts: placeholdersByKey(first!),
    })
  }
})

test.each(catalogueLanguages())('no key of "%s" stands in two files', language => {
  const keys = readCatalogueFiles(language).flatMap(({ texts }) => Object.keys(texts))
  expect(keys.filter((key, position) => keys.indexOf(key) !== position)).toEqual([])
})

/**
 * Returns objects such as {"user.steps": "{{count}}"}, so that a failed comparison names each key
 * that differs.
 */
const placeholdersByKey = (language: string) =>
  Object.fromEntries(
    Object.entries(readCatalogue(language)).map(([key, text]) => [
      key,
      (text.match(/\{\{.*?\}\}|<\/?\d+>/g) ?? []).sort().join(' '),
    ]),
  )
