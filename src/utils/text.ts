/** Cuts what remains without its tags. */
export const truncate = (text: string, length: number): string => {
  const plain = text.replace(/<[^>]*>/g, '')
  return plain.length > length ? `${plain.slice(0, length)}...` : plain
}

export const toTitleCase = (text: string): string =>
  text.charAt(0).toUpperCase() + text.slice(1).toLowerCase()

/** The query of an address, or of a text that is a query itself. A later name replaces an earlier one. */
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

/** Leaves the rest as it is: in English the name of a month keeps its capital. */
export const withCapital = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1)
