import { getBuildValue } from '@/config/build'
import type { ShareOptions } from '@/design-system/vek-ui'
import { charUtils } from '@/engine/utils'
import type { Article } from '@/engine/utils/records'

export const getBodyHtml = ({ content }: Article) =>
  (typeof content === 'string' ? content : content?.rendered) ?? ''

/** Returns the excerpt and the body as HTML, with headings and links in the given colour. */
export const getPageContent = (article: Article, color: string) => {
  const excerpt = escapeHtml(charUtils.stripHTML(article.excerpt?.rendered))
  return [
    `<style>h1, h3.p1, a { color: ${color}; }</style>`,
    excerpt && `<p class="excerpt">${excerpt}</p>`,
    getBodyHtml(article),
  ].join('')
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
