/**
 * Takes the files out of a piece of HTML, and returns a function that puts them back. Editors save
 * pictures as `data:` URLs with millions of characters. These take long to search, and can contain
 * what looks like a style or a distance.
 */
export const takeFilesOut = (html: string) => {
  const files: string[] = []
  const text = html.replace(FILES, found => {
    const start = found.indexOf('data:')
    files.push(found.slice(start))
    return `${found.slice(0, start)}data:#${files.length - 1}#`
  })
  const putFilesBack = (changed: string) =>
    changed.replace(/data:#(\d+)#/g, (found, index) => files[index] ?? found)
  return { text, putFilesBack }
}

/** Each URL ends before what closes it. */
const FILES = /"data:\S[^"]*|'data:\S[^']*|&quot;data:\S[^&]*|\(data:\S[^)]*|=data:\S[^\s>]*/g
