import { getBuildValue } from '@/config/build'
import type { Article } from '@/engine/utils/records'

export const getArticlePictures = ({ better_featured_image: image }: Article) => {
  const sizes = image?.media_details?.sizes
  const cover = sizes?.['et-pb-post-main-image-fullwidth']?.source_url ?? image?.source_url
  return { cover: cover && toSecureAddress(cover), thumbnail: sizes?.thumbnail?.source_url }
}

/**
 * Phones refuse pictures without HTTPS, and the blog returns some `http:` URLs. Those of our own
 * asset store stay as the build sets them, since the local one has no HTTPS.
 */
const toSecureAddress = (address: string) =>
  originOf(address) === originOf(getBuildValue('ASSETS_URL') ?? '')
    ? address
    : address.replace(/^http:\/\//i, 'https://')

const originOf = (address: string) => /^\w+:\/\/[^/?#]*/.exec(address)?.[0].toLowerCase()
