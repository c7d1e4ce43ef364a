import { getBuildValue } from '@/config/build'
import type { ShareOptions } from '@/design-system/vek-ui'
import { charUtils } from '@/engine/utils'
import type { Article } from '@/engine/utils/records'

export const getBodyHtml = ({ content }: Article) =>
  (typeof content === 'string' ? content : content?.rendered) ?? ''

/** The excerpt and the body, with headings and links in the given colour. */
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
  // People read it in the web application, not on the blog.
  url: link?.replace(/^[^/?#]*:\/\/[^/?#]*/, blog => getBuildValue('WEBVIEW_URL') ?? blog),
  subject: title?.rendered,
  mixpanelParams: { entityType: 'Article', entityId: id, entitySlug: slug },
})

const escapeHtml = (text: string) =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;')
