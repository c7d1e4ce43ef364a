import { createElement } from 'react'
import { useSelector } from 'react-redux'
import type { MoreFeature, User } from '@/engine/utils/records'
import { getHasLiteFeatures } from '@/state'
import { isLiteFeatureHidden } from '@/utils/liteFeatures'
import { MoreEntryRegistry } from './MoreEntryRegistry'

interface MoreSectionEntriesProps {
  features?: MoreFeature[]
  user: Partial<User>
}

/** The configured entries that this member may see. Each receives its `params` as props. */
export const MoreSectionEntries = ({ features, user }: MoreSectionEntriesProps) => {
  const isLite = useSelector(getHasLiteFeatures)
  return features?.map(({ isAvailableSignedOut, params, type }, place) => {
    const Entry = MoreEntryRegistry.get(type)
    const isHidden = isLite && isLiteFeatureHidden(params?.title || type)
    if (!Entry || isHidden || !(user._id || isAvailableSignedOut)) return null
    return createElement(Entry, { ...params, key: `${place} ${type}` })
  })
}
