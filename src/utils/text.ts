/** Removes HTML tags, then shortens the text to `length` characters. */
export const truncate = (text: string, length: number): string => {
  const plain = text.replace(/<[^>]*>/g, '')
  return plain.length > length ? `${plain.slice(0, length)}...` : plain
}

export const toTitleCase = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

/**
 * Returns the query parameters of a URL, or of a text that is a query itself. If a name occurs
 * twice, the last value counts.
 */
export const getUrlParams = (url: string): Record<string, string> => {
  const query = url.slice(url.indexOf('?') + 1)
  return Object.fromEntries(
    query
      .split('&')
      .filter(Boolean)
      .map(part => {
        const [name = ''] = part.split('=', 1)
        return [name, decode(part.slice(name.length + 1))]
      }),
  )
}

const decode = (value: string) => {
  try {
    return decodeURIComponent(value)
  } catch {
    return value
  }
}

/**
 * Changes only the first letter. The rest keeps its capitals, such as the name of a month in
 * English.
 */
export const withCapital = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1)
