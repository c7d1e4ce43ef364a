import type { FastifyInstance, FastifyRequest } from 'fastify'

import type { Article, ArticleTag } from '@/engine/utils/records'

import { inLanguage, languageOf } from './content'
import { slugOf, type StoredArticle, type StoredTag } from './data/articles'
import type { Text } from './data/sample'
import { found, requireMember } from './requests'
import type { World } from './world'

interface BlogQuery {
  clientId?: string
  slug?: string
  offset?: string
  per_page?: string
  tags?: string
  'tags[]'?: string | string[]
  include?: string
  'include[]'?: string | string[]
}

/** Stands in for a WordPress site. Its texts are in the language of the signed-in member. */
export const registerBlog = (app: FastifyInstance, world: World) => {
  app.get<{ Querystring: BlogQuery }>('/blog/v2/tags', request => {
    const language = languageOfReader(world, request)
    const { slug } = request.query
    const wanted = idsIn(request.query, 'include')
    const tags = [...world.articleTags.values()].filter(
      tag => (!slug || tag.slug === slug) && (!wanted.length || wanted.includes(String(tag.id))),
    )
    return pageOf(tags, request.query).map(tag => tagRecord(world, tag, language))
  })

  app.get<{ Querystring: BlogQuery; Params: { id: string } }>('/blog/v2/tags/:id', request => {
    const language = languageOfReader(world, request)
    return tagRecord(world, found(world.articleTags.get(request.params.id), 'tag'), language)
  })

  app.get<{ Querystring: BlogQuery }>('/blog/v2/posts', request => {
    const language = languageOfReader(world, request)
    const { slug } = request.query
    const wanted = idsIn(request.query, 'tags')
    const posts = [...world.articles.values()].filter(
      post =>
        (!slug || post.slug === slugOf(slug)) &&
        (!wanted.length || post.tags.some(tag => wanted.includes(String(tag)))),
    )
    return pageOf(posts, request.query).map(post => postRecord(post, language, request.host))
  })

  app.get<{ Querystring: BlogQuery; Params: { id: string } }>('/blog/v2/posts/:id', request => {
    const language = languageOfReader(world, request)
    return postRecord(found(world.articles.get(request.params.id), 'post'), language, request.host)
  })
}

const languageOfReader = (world: World, request: FastifyRequest) => {
  const { clientId } = request.query as BlogQuery
  return languageOf(world, requireMember(world, request), clientId)
}

/** Reads ids from the query. Several are sent as `tags[]`, a single one as `tags`. */
const idsIn = (query: BlogQuery, name: 'tags' | 'include') =>
  [query[name] ?? query[`${name}[]`] ?? []].flat()

const pageOf = <Item>(list: Item[], { offset, per_page }: BlogQuery) => {
  const start = Number(offset) || 0
  return list.slice(start, start + (Number(per_page) || 10))
}

const tagRecord = (
  world: World,
  { description, ...tag }: StoredTag,
  language: string | undefined,
): ArticleTag => ({
  ...tag,
  description: inLanguage(description, language),
  count: [...world.articles.values()].filter(({ tags }) => tags.includes(tag.id)).length,
})

const postRecord = (post: StoredArticle, language: string | undefined, host: string): Article => {
  const { id, slug, tags } = post
  // The picture needs the host of the request: the application changes URLs on any host but that of
  // its assets to https.
  const picture = post.picture?.replace(/\/\/[^/]+/, `//${host}`)
  const rendered = (text: Text) => ({ rendered: inLanguage(text, language) })
  return {
    id,
    slug,
    tags,
    link: `https://blog.example:8443/articles/${slug}`,
    title: rendered(post.title),
    excerpt: rendered(post.excerpt),
    content: rendered(post.content),
    better_featured_image: picture
      ? {
          source_url: `${picture}?w=900&h=600`,
          media_details: {
            sizes: {
              'et-pb-post-main-image-fullwidth': { source_url: `${picture}?w=800&h=500` },
              thumbnail: { source_url: `${picture}?w=150&h=150` },
            },
          },
        }
      : null,
  }
}
