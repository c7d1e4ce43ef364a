/** HTML that is inserted as it is. `html` escapes all other values. */
class Html {
  constructor(readonly text: string) {}
}

type Content = Html | string | number | false | null | undefined | Content[]

export const html = (parts: TemplateStringsArray, ...values: Content[]) =>
  new Html(parts.reduce((text, part, index) => text + textOf(values[index - 1]) + part))

const textOf = (content: Content): string => {
  if (content instanceof Html) return content.text
  if (Array.isArray(content)) return content.map(textOf).join('')
  if (content === false || content === null || content === undefined) return ''
  return String(content).replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`)
}

/**
 * A whole page with the shared layout. With `link`, the browser opens that URL as soon as the page
 * has loaded.
 */
export const pageOf = (title: string, content: Content, link?: string) =>
  html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <link rel="icon" href="/assets/icons/local.png?w=64&h=64" />
        <link rel="stylesheet" href="/browser/page.css" />
        <script src="/browser/page.js" defer></script>
      </head>
      <body ${link ? html`data-link="${link}"` : ''}>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`.text

/** The query that a page was opened with, so that a tester can read it. */
export const queryTable = (query: unknown) => {
  const entries = Object.entries(query as Record<string, string>)
  return html`
    <h2>Query</h2>
    ${
      entries.length
        ? html`<dl>
            ${entries.map(
              ([name, value]) =>
                html`<dt>${name}</dt>
                  <dd>${value || '(empty)'}</dd>`,
            )}
          </dl>`
        : html`<p>This page was opened without one.</p>`
    }
  `
}
