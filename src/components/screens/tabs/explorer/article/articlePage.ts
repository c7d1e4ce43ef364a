import { getBuildValue } from '@/config/build'
import type { ShareOptions } from '@/design-system/vek-ui'
import { charUtils } from '@/engine/utils'
import type { Article } from '@/engine/utils/records'
import { defaultStyle } from '@/shell/kit/HtmlWebView/defaultStyle'

export const getBodyHtml = ({ content }: Article) =>
  (typeof content === 'string' ? content : content?.rendered) ?? ''

/** The default style, with headings in the primary colour. */
export const articleStyle = `${defaultStyle}<style>h1, h3.p1, a { color: #ff0000; }</style>`

/** Returns the excerpt and the body as HTML. */
export const getPageContent = (article: Article) => {
  const excerpt = escapeHtml(charUtils.stripHTML(article.excerpt?.rendered))
  return (excerpt && `<p class="excerpt">${excerpt}</p>`) + getBodyHtml(article)
}

export const getShareOptions = ({ excerpt, id, link, slug, title }: Article): ShareOptions => ({
  title: charUtils.stripHTML(title?.rendered),
  message: charUtils.stripHTML(excerpt?.rendered),
  // Replaces the blog's host, so that people read a shared article in the web application.
  url: link?.replace(/^[^/?#]*:\/\/[^/?#]*/, blog => getBuildValue('WEBVIEW_URL') ?? blog),
  subject: title?.rendered,
  mixpanelParams: { entityType: 'Article', entityId: id, entitySlug: slug },
})

const escapeHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')
