// Writes the table of the emoji picker, with its licence, from the package emoji-datasource 16.0.0.
// The package is mostly pictures and no dependency: fetch it with `npm pack` and unpack it anywhere.
// usage: node scripts/writeEmojiTable.mjs <folder of the package>
import { copyFileSync, readFileSync, writeFileSync } from 'node:fs'
import path from 'node:path'

const [source] = process.argv.slice(2)
if (!source) {
  process.stderr.write('usage: node scripts/writeEmojiTable.mjs <folder of the package>\n')
  process.exit(1)
}

const FOLDER = 'src/components/screens/tabs/challenges/teams/emoji'

const table = {}
for (const emoji of JSON.parse(readFileSync(path.join(source, 'emoji.json'), 'utf8'))) {
  const { category, obsoleted_by, short_names, sort_order, unified } = emoji
  table[category] ??= []
  table[category].push([
    unified,
    short_names.join(' '),
    sort_order,
    ...(obsoleted_by ? [obsoleted_by] : []),
  ])
}
writeFileSync(`${FOLDER}/emojiTable.json`, `${JSON.stringify(table)}\n`)
copyFileSync(path.join(source, 'LICENSE'), `${FOLDER}/emojiTable.LICENSE.txt`)
