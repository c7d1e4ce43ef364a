import type { ArticleCollection } from '@/engine/utils/records'
import { mixpanelParams } from '@/tracking'

/** What a topic's list is opened with. */
export const getTopicParams = (category: ArticleCollection) => ({
  category,
  pageViewType: mixpanelParams.COLLECTION,
  tag: category.wordpressTag,
})
