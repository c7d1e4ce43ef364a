/** Joins a base URL and a path with exactly one slash. */
export function getResourceUrl(baseAddress: string, path: string): string {
  return `${baseAddress.replace(/\/+$/, '')}/${path.replace(/^\/+/, '')}`
}

export function isResourceExist(resource: unknown): boolean {
  return typeof resource === 'string' && resource !== ''
}

export const resourceUtils = { getResourceUrl, isResourceExist }
