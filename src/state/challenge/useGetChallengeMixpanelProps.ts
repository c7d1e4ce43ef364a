import { useEffect, useMemo, useState } from 'react'
import { useSelector } from 'react-redux'
import { challengeSelectors } from '@/engine/store'
import { challengeUtils } from '@/engine/utils'
import type { Challenge } from '@/engine/utils/records'
import { getSupportedLanguagesDefault } from '@/i18n'
import { mixpanelParams } from '@/tracking'
import { getStoreClientId } from '../appStore/selectors'
import type { RootState } from '../getQelStore'
import { useLocale } from '../language/useWording'
import { fetchChallenge } from './fetchChallenge'
import { isChallengeOf } from './openChallenge'

export type ChallengeProperties = ReturnType<typeof describeChallenge>

/**
 * Returns the properties of analytics events about a challenge. Fetches the challenge if it is not
 * the one in the store.
 */
export const useGetChallengeMixpanelProps = ({
  challengeId,
}: {
  challengeId: string | undefined
}): ChallengeProperties | undefined => {
  const clientId = useSelector(getStoreClientId)
  const language = useLocale()
  const defaultLanguage = useSelector(getSupportedLanguagesDefault)
  const held = useSelector((state: RootState) => {
    const challenge = challengeSelectors.getChallengeDetailsDataSelector(state)
    return isChallengeOf(challenge, challengeId) ? challenge : null
  })
  const ofHeld = useMemo(
    () => (held && challengeId ? describeChallenge(challengeId, held) : undefined),
    [challengeId, held],
  )
  // Keeps the properties when the store is reset.
  const [known, setKnown] = useState(ofHeld)
  if (ofHeld && ofHeld !== known) setKnown(ofHeld)

  const isHeld = Boolean(held)
  useEffect(() => {
    if (isHeld || !challengeId || !clientId) return
    let isWanted = true
    const fetchProperties = async () => {
      const challenge = await fetchChallenge({ challengeId, clientId, language, defaultLanguage })
      if (isWanted) setKnown(describeChallenge(challengeId, challenge))
    }
    fetchProperties().catch((error: unknown) => {
      console.error('useGetChallengeMixpanelProps // error fetching challenge', error)
    })
    return () => {
      isWanted = false
    }
  }, [challengeId, clientId, defaultLanguage, isHeld, language])

  return ofHeld ?? (known?.challengeId === challengeId ? known : undefined)
}

export const describeChallenge = (challengeId: string, challenge: Challenge) => ({
  challengeId,
  challengeName: challenge.name,
  challengeType: challenge.challengeType,
  pageViewType: mixpanelParams.CHALLENGE,
  // The analytics reports filter by these strings.
  paid: String(challengeUtils.isPaidRegistration(challenge.registration)),
  registered: String(challengeUtils.isCurrentUserRegistered(challenge)),
  challengeStatus: challengeUtils.getChallengeTimeframeStatus(challenge.timeframe),
  objective: challenge.display?.objective,
  segmentIds: challenge.segmentation?.segments,
  segmentIdentifiers: challenge.segmentation?.identifiers,
})
