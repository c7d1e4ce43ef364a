import { useEffect, useRef } from 'react'
import { beginnerChallengeActions, beginnerChallengeSelectors } from '@/engine/store'
import {
  createInjector,
  type injectClient,
  type injectLanguage,
  type injectStore,
  type injectMember,
  type injectUserApps,
  type InputsOf,
  type RootState,
} from '@/state'

const { checkBeginnerChallenge, loadBeginnerChallenge } = beginnerChallengeActions

export const injectBeginnerChallenge = createInjector({
  state: (state: RootState) => ({
    shouldDisplayBeginnerTooltip:
      beginnerChallengeSelectors.shouldDisplayBeginnerTooltipSelector(state),
    shouldFetchBeginnerChallenge:
      beginnerChallengeSelectors.shouldFetchBeginnerChallengeSelector(state),
  }),
  actions: { checkBeginnerChallenge, loadBeginnerChallenge },
})

export type BeginnerChallengeInputs = Omit<
  InputsOf<typeof injectBeginnerChallenge>,
  'shouldDisplayBeginnerTooltip'
> &
  Pick<InputsOf<typeof injectStore>, 'clientIdStore'> &
  Pick<InputsOf<typeof injectMember>, 'user'> &
  Pick<InputsOf<typeof injectUserApps>, 'userApps'> &
  Pick<InputsOf<typeof injectClient>, 'clientFeatures'> &
  Pick<InputsOf<typeof injectLanguage>, 'appLanguage' | 'supportedLanguagesDefault'>

/** Checks once whether the member is a beginner, and loads the beginner challenge in that case. */
export const useBeginnerChallenge = ({
  appLanguage,
  checkBeginnerChallenge: check,
  clientFeatures,
  clientIdStore,
  loadBeginnerChallenge: load,
  shouldFetchBeginnerChallenge,
  supportedLanguagesDefault,
  user,
  userApps,
}: BeginnerChallengeInputs) => {
  const isChecked = useRef(false)
  const userId = user._id
  useEffect(() => {
    if (isChecked.current || !userApps.length || !userId || !clientIdStore) return
    isChecked.current = true
    check({
      client: { _id: clientIdStore, features: clientFeatures },
      user: { ...user, _id: userId },
      userApps,
    })
  }, [check, clientFeatures, clientIdStore, user, userApps, userId])

  const challengeId = clientFeatures.beginnerChallenge?.challengeId
  useEffect(() => {
    if (!shouldFetchBeginnerChallenge || !challengeId || !clientIdStore) return
    load({
      challengeId,
      clientId: clientIdStore,
      language: appLanguage ?? undefined,
      defaultLanguage: supportedLanguagesDefault,
    })
  }, [
    appLanguage,
    challengeId,
    clientIdStore,
    load,
    shouldFetchBeginnerChallenge,
    supportedLanguagesDefault,
  ])
}
