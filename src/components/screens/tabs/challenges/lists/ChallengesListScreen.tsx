import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { ScreenNames } from '@/config/routes'
import { challengesActions, challengesSelectors } from '@/engine/store'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import {
  compose,
  createInjector,
  injectUpdateUser,
  injectMember,
  withI18n,
  type InputsOf,
  type RootState,
} from '@/state'
import { useChallengeList } from '@/state/challenge'
import { NoActiveChallenges, RegisteredToAllChallenges } from '../cards/emptyStates'
import { LargeChallengeCardPlaceholder } from '../cards/LargeChallengeCardPlaceholder'
import { ChallengeRows } from './ChallengeRows'
import { ChallengesListHeader } from './ChallengesListHeader'
import { ChallengesListTitleSection } from './ChallengesListTitleSection'
import { FurtherListButton } from './FurtherListButton'

const injectOpenChallenges = createInjector({
  state: (state: RootState) => ({
    challenges: challengesSelectors.activeChallengesDataWithBeginnerSelector(state),
  }),
  actions: { resetAllChallenges: challengesActions.resetAllChallenges },
})

const wrap = compose(injectMember, injectUpdateUser, injectOpenChallenges, withI18n)

const Screen = ({
  challenges,
  metadata,
  resetAllChallenges,
  t,
  updateUserMeta,
  user,
}: InputsOf<typeof wrap>) => {
  const active = useChallengeList('activeChallenges')
  const finished = useChallengeList('finishedChallenges')

  // The beginner challenge is offered for a week from this first visit.
  const isFirstVisit = Boolean(user._id) && !metadata?.onboardedAtChallenge
  useEffect(() => {
    if (isFirstVisit) updateUserMeta({ onboardedAtChallenge: new Date().toISOString() })
  }, [isFirstVisit, updateUserMeta])

  const offersFinished = active.meta && !active.meta.hasNext && finished.data?.length
  return (
    <ScreenContainer>
      <ScreenHeader title={t('ds-challenges.challenges')} withProfile />
      <ChallengeRows
        data={challenges}
        empty={<NoOpenChallenge />}
        list={active}
        ListFooterComponent={offersFinished ? <FurtherListButton list="finished" /> : null}
        ListHeaderComponent={
          <>
            <ChallengesListHeader isFailureSaid={!challenges && active.hasFailed} />
            {Boolean(challenges?.length) && (
              <ChallengesListTitleSection>
                {t('ds-challenges.possible_register')}
              </ChallengesListTitleSection>
            )}
          </>
        }
        onRefresh={resetAllChallenges}
        placeholder={<LargeChallengeCardPlaceholder />}
        refreshButtonPosition={IN_HEADER}
        row="card"
      />
    </ScreenContainer>
  )
}

/** Places the browser's refresh button in the header's left slot, which is empty on this screen. */
const IN_HEADER = { left: 20, top: -46 }

/**
 * Says why the list of open challenges is empty. The reason is known only once the member's own
 * challenges are loaded.
 */
const NoOpenChallenge = () => {
  const hasJoinedAll = useSelector(challengesSelectors.isRegisteredToAllActiveChallengesSelector)
  const isNoneOpen = useSelector(challengesSelectors.noGlobalActiveChallengesSelector)
  const ownError = useSelector(challengesSelectors.registeredCurrentChallengesErrorSelector)
  if (hasJoinedAll) return <RegisteredToAllChallenges />
  if (isNoneOpen) return <NoActiveChallenges />
  return ownError ? null : <LargeChallengeCardPlaceholder />
}

export const ChallengesListScreen = defineScreen(ScreenNames.CHALLENGES_LIST, wrap(Screen))
