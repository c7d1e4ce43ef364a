import { createSelector } from 'reselect'

import {
  beginnerChallengeDataSelector,
  shouldFetchBeginnerChallengeSelector,
} from '../beginnerChallenge/selectors'
import type { ChallengeListName, ChallengesState } from './reducer'

interface State {
  challenges: ChallengesState
}

const dataOf =
  (list: ChallengeListName) =>
  ({ challenges }: State) =>
    challenges?.[list]?.data
const metaOf =
  (list: ChallengeListName) =>
  ({ challenges }: State) =>
    challenges?.[list]?.meta
const isLoadingOf =
  (list: ChallengeListName) =>
  ({ challenges }: State) =>
    challenges?.[list]?.isLoading
const errorOf =
  (list: ChallengeListName) =>
  ({ challenges }: State) =>
    challenges?.[list]?.error

const activeChallengesDataSelector = dataOf('activeChallenges')
const currentChallengesDataSelector = dataOf('currentChallenges')
const nextChallengesDataSelector = dataOf('nextChallenges')
const registeredCurrentChallengesDataSelector = dataOf('registeredCurrentChallenges')

/** The list with the beginner challenge on top, when the member is offered one. */
const withBeginner = (dataSelector: ReturnType<typeof dataOf>) =>
  createSelector(
    [dataSelector, beginnerChallengeDataSelector, shouldFetchBeginnerChallengeSelector],
    (data, beginner, isOffered) =>
      data && beginner && isOffered
        ? [beginner, ...data.filter(({ _id }) => _id !== beginner._id)]
        : data,
  )

const isEmpty = (list?: unknown[] | null) => list?.length === 0
const isFilled = (list?: unknown[] | null) => Boolean(list?.length)

export const challengesSelectors = {
  activeChallengesDataSelector,
  activeChallengesMetaSelector: metaOf('activeChallenges'),
  activeChallengesIsLoadingSelector: isLoadingOf('activeChallenges'),
  activeChallengesErrorSelector: errorOf('activeChallenges'),
  activeChallengesHighlightSelector: createSelector(
    [activeChallengesDataSelector],
    data => data?.filter(({ display }) => display?.highlight) ?? null,
  ),
  activeChallengesDataWithBeginnerSelector: withBeginner(activeChallengesDataSelector),
  currentChallengesDataSelector,
  currentChallengesMetaSelector: metaOf('currentChallenges'),
  currentChallengesIsLoadingSelector: isLoadingOf('currentChallenges'),
  currentChallengesErrorSelector: errorOf('currentChallenges'),
  currentChallengesDataWithBeginnerSelector: withBeginner(currentChallengesDataSelector),
  nextChallengesDataSelector,
  nextChallengesMetaSelector: metaOf('nextChallenges'),
  nextChallengesIsLoadingSelector: isLoadingOf('nextChallenges'),
  nextChallengesErrorSelector: errorOf('nextChallenges'),
  finishedChallengesDataSelector: dataOf('finishedChallenges'),
  finishedChallengesMetaSelector: metaOf('finishedChallenges'),
  finishedChallengesIsLoadingSelector: isLoadingOf('finishedChallenges'),
  finishedChallengesErrorSelector: errorOf('finishedChallenges'),
  registeredCurrentChallengesDataSelector,
  registeredCurrentChallengesMetaSelector: metaOf('registeredCurrentChallenges'),
  registeredCurrentChallengesIsLoadingSelector: isLoadingOf('registeredCurrentChallenges'),
  registeredCurrentChallengesErrorSelector: errorOf('registeredCurrentChallenges'),
  registeredFinishedChallengesDataSelector: dataOf('registeredFinishedChallenges'),
  registeredFinishedChallengesMetaSelector: metaOf('registeredFinishedChallenges'),
  registeredFinishedChallengesIsLoadingSelector: isLoadingOf('registeredFinishedChallenges'),
  registeredFinishedChallengesErrorSelector: errorOf('registeredFinishedChallenges'),
  promoteChallengesDataSelector: dataOf('promoteChallenges'),
  promoteChallengesMetaSelector: metaOf('promoteChallenges'),
  promoteChallengesIsLoadingSelector: isLoadingOf('promoteChallenges'),
  promoteChallengesErrorSelector: errorOf('promoteChallenges'),
  /** A list that has not been loaded counts as neither empty nor filled. */
  isRegisteredToAllActiveChallengesSelector: (state: State) =>
    isFilled(registeredCurrentChallengesDataSelector(state)) &&
    isEmpty(activeChallengesDataSelector(state)),
  isRegisteredToAllChallengesSelector: (state: State) =>
    isFilled(registeredCurrentChallengesDataSelector(state)) &&
    isEmpty(currentChallengesDataSelector(state)) &&
    isEmpty(nextChallengesDataSelector(state)),
  noGlobalActiveChallengesSelector: (state: State) =>
    isEmpty(registeredCurrentChallengesDataSelector(state)) &&
    isEmpty(activeChallengesDataSelector(state)),
  noGlobalChallengesSelector: (state: State) =>
    isEmpty(registeredCurrentChallengesDataSelector(state)) &&
    isEmpty(currentChallengesDataSelector(state)) &&
    isEmpty(nextChallengesDataSelector(state)),
}
