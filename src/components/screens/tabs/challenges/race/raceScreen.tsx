import type { ComponentType } from 'react'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { readParams } from '@/shell/navigation'
import { useOwnChallenge } from '@/state/challenge'

/**
 * Returns a screen that renders `Body` once the race from its route is loaded. The route contains
 * the race's id or slug.
 */
export const raceScreen = (Body: ComponentType<{ challenge: Challenge }>, titleKey?: string) =>
  function RaceScreen({ route }: { route: { params?: { id?: string } } }) {
    const t = useTranslation()
    const { challenge, hasFailed, retry } = useOwnChallenge(readParams(route, { id: 'text' }).id)
    return challenge ? (
      <Body key={challenge._id} challenge={challenge} />
    ) : (
      <LoadState hasFailed={hasFailed} onRetry={retry} title={titleKey && t(titleKey)} withBack />
    )
  }
