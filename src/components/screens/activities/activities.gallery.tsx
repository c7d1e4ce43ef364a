import type { ActivityRecord, FeedItem } from '@/engine/utils/records'
import { getFeedByDates, type FeedSection } from '@/utils/feed'
import { Example, Shelf, type GallerySection } from '@/utils/gallery'
import { ActivitySectionList } from './ActivitySectionList'

const daysAgo = (days: number, payload: ActivityRecord): FeedItem<'activity'> => ({
  date: new Date(Date.now() - days * 24 * 3600 * 1000).toISOString(),
  type: 'activity',
  payload: { isValid: true, points: 23, ...payload },
})

const feed = [
  daysAgo(0, { type: 'Running', distance: 10000, duration: 3725 }),
  daysAgo(0, { type: 'Swimming', distance: 50, duration: 59, isValid: false }),
  daysAgo(1, { type: 'Hiking', distance: 101000, duration: 90061 }),
  daysAgo(4, { type: 'Walking', steps: 8432, isDaily: true }),
].reduce<FeedSection<'activity'>[]>(getFeedByDates({ running: ['#e97730', '#e94930'] }), [])

export const sections: GallerySection[] = [
  {
    name: 'Activity lists',
    render: () => (
      <Shelf>
        <Example name="a race" width={342}>
          <ActivitySectionList feed={feed} isRaceChallenge />
        </Example>
        <Example name="a challenge" width={342}>
          <ActivitySectionList feed={feed} onPress={() => {}} />
        </Example>
        <Example name="loading" width={342}>
          <ActivitySectionList feed={[]} isLoading />
        </Example>
      </Shelf>
    ),
  },
]
