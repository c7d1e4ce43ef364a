export interface LinkSide {
  /** The application's link scheme, or the URL of a web site. */
  prefix: string
  path: string
  params?: Record<string, string>
}

/** One link that opens the application on a phone and a web page elsewhere. */
export function getUniversalLink({ app, web }: { app?: LinkSide; web?: LinkSide }): string {
  const appLink = app && `${app.prefix}${app.path}${getQuery(app)}`
  const webLink = web && getWebLink(web)
  if (!appLink || !webLink) return appLink ?? webLink ?? ''
  // Loaded here, since `@/config/build` imports Expo, which the rest of these functions do without.
  const { getBuildValue } = require('@/config/build') as typeof import('@/config/build')
  const sides = `?web=${encodeURIComponent(webLink)}&app=${encodeURIComponent(appLink)}`
  return `${getBuildValue('UNIVERSAL_LINK_URL')}${sides}`
}

/** Returns undefined if the prefix is not a URL: clients enter their own. */
function getWebLink(web: LinkSide): string | undefined {
  try {
    const { protocol, href } = new URL(`${web.path}${getQuery(web)}`, web.prefix)
    return /^https?:$/.test(protocol) ? href : undefined
  } catch {
    return undefined
  }
}

function getQuery({ params }: LinkSide): string {
  return params ? `?${new URLSearchParams(params)}` : ''
}
