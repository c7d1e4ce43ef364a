import type { FeedItem } from '@/engine/utils/records'

import type { Connection, StoredFeedItem } from '../world'
import { idOf, type Sample } from './sample'

/** What Ann's feed shows beside her activities, finished challenges and redeemed rewards. */
export const createFeedItems = (sample: Sample): StoredFeedItem[] => {
  const monthBefore = new Date(sample.startedAt)
  monthBefore.setUTCMonth(monthBefore.getUTCMonth() - 1, 1)
  const items: FeedItem[] = [
    {
      type: 'bonus',
      date: sample.daysAgo(1, 19),
      resourceId: idOf('4', 1),
      payload: { bonusName: 'Seven days in a row', points: 70 },
    },
    {
      type: 'bonus',
      date: sample.daysAgo(1, 18),
      resourceId: idOf('4', 2),
      payload: { bonusName: 'First run of the week', points: 20 },
    },
    {
      type: 'ranking',
      date: sample.daysAgo(sample.startedAt.getUTCDate() - 1, 1),
      resourceId: idOf('4', 3),
      payload: { month: monthBefore.getUTCMonth(), pointsPerMembersCount: { rank: 2 } },
    },
    {
      type: 'userApp',
      date: sample.daysAgo(46, 8),
      resourceId: 'trackertwo',
      payload: { name: 'trackertwo' },
    },
    {
      type: 'group',
      date: sample.daysAgo(45, 9),
      resourceId: idOf('b', 11),
      payload: { name: 'Harbour Runners', isDeleted: false },
    },
  ]
  return items.map(item => ({ ...item, user: idOf('a', 1) }))
}

/** Who is connected to which tracker. */
export const createConnections = (sample: Sample): Connection[] => {
  const connection = (member: number, app: string, days: number, pulledDaysAgo = 0) => ({
    user: idOf('a', member),
    app,
    createdAt: sample.daysAgo(days, 8),
    isValid: true,
    pull: { lastAt: sample.daysAgo(pulledDaysAgo, pulledDaysAgo ? 12 : 4) },
  })
  return [
    connection(1, 'trackerone', 410),
    connection(1, 'trackertwo', 46),
    connection(1, 'vandrel', 400),
    connection(2, 'trackerone', 380),
    connection(2, 'vandrel', 370, 4),
    connection(5, 'trackerone', 300),
    { ...connection(5, 'trackertwo', 120, 20), isValid: false },
    connection(6, 'trackertwo', 290),
    connection(71, 'trackerone', 250),
    connection(7, 'trackerone', 350),
    connection(7, 'apple', 340, 4),
    ...Array.from({ length: 57 }, (_, index) => connection(index + 9, 'trackerone', 200 + index)),
  ]
}
