/**
 * Takes the files out of a piece of HTML, and returns a function that puts them back. Editors save
 * pictures as `data:` URLs with millions of characters. These take long to search, and can contain
 * what looks like a distance.
 */
export const takeFilesOut = (html: string) => {
  const files: string[] = []
  const takeOut = (found: string) => {
    const start = found.indexOf('data:')
    files.push(found.slice(start))
    return `${found.slice(0, start)}data:#${files.length - 1}#`
  }
  // Phones search for a word much faster than for a pattern, and most texts have no files.
  const text = html.includes('data:') ? html.replace(FILES, takeOut) : html
  const putFilesBack = (changed: string) =>
    files.length ? changed.replace(/data:#(\d+)#/g, (found, at) => files[at] ?? found) : changed
  return { text, putFilesBack }
}

/** What follows "data:" tells a file from a date in Italian. */
const START = String.raw`\s*data:[a-zA-Z]*[/;,]`

/**
 * Each URL ends before what closes it, which can be an escaped quote. Browsers write a backslash before
 * the same quotes within a drawing.
 */
const FILES = new RegExp(
  [
    `"${START}[^"]*`,
    `'${START}[^']*`,
    String.raw`(\\?&(?:quot|apos|#\w+);)${START}[^&\\]*(?:(?!\1)(?:\\.|&)[^&\\]*)*`,
    String.raw`\(${START}[^)]*`,
    String.raw`=${START}[^\s>]*`,
  ].join('|'),
  'gs',
)
