import { createContext } from 'react'
import type { ImageSourcePropType } from 'react-native'

/** What an edition sets for its activity feed. */
export interface FeedSettings {
  noActivities?: { title?: string; subtitle?: string; image?: ImageSourcePropType | string }
}

export const FeedContext = createContext<FeedSettings>({})
