// Finds what a store build of one edition leaves out: the other editions, and their fonts.
const { readdirSync, readFileSync } = require('node:fs')
const path = require('node:path')

const root = path.join(__dirname, '../..')
const platforms = path.join(root, 'src', 'platforms')
const families = path.join(root, 'src', 'theme', 'families')

const editionIds = readdirSync(path.join(root, 'build-values', 'editions')).map(
  file => path.parse(file).name,
)

/**
 * Returns the font families that an edition's theme uses, directly or through a file that it
 * imports.
 */
const familiesOf = edition => {
  const read = file => readFileSync(path.join(platforms, edition, `${file}.ts`), 'utf8')
  const theme = read('theme')
  const imported = [...theme.matchAll(/from '(\.[^']+)'/g)].map(([, file]) => read(file))
  const code = [theme, ...imported].join('\n')
  const table = readFileSync(path.join(root, 'src', 'theme', 'fonts.ts'), 'utf8')
  const rows = [...table.matchAll(/([\w-]+)'?: \{[^{}]*\bfamily: (\w+)/g)]
  return [...new Set(rows.filter(([, font]) => code.includes(`'${font}'`)).map(row => row[2]))]
}

/** Returns a function that checks whether a file belongs to other editions alone. */
const foreignTo = edition => {
  const folders = editionIds
    .filter(id => id !== edition)
    .map(id => path.join(platforms, id) + path.sep)
  const own = familiesOf(edition)
  return file =>
    path.dirname(file) === families
      ? !own.includes(path.parse(file).name)
      : folders.some(folder => file.startsWith(folder))
}

module.exports = { editionIds, familiesOf, foreignTo }
