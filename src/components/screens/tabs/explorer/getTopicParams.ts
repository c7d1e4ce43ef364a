import type { ArticleCollection } from '@/engine/utils/records'
import { mixpanelParams } from '@/tracking'

/** Returns the route parameters for the list of a topic. */
export const getTopicParams = (category: ArticleCollection) => ({
  category,
  pageViewType: mixpanelParams.COLLECTION,
  tag: category.wordpressTag,
})
