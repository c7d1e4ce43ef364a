import type { ComponentType } from 'react'
import type { Challenge } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { readParams } from '@/shell/navigation'
import { useOwnChallenge } from '@/state/challenge'

/** A screen that draws its body once it holds the race that its route names, by id or by slug. */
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
