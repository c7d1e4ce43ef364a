import {
  filterSocialMethods,
  formatChrono,
  getChallengeShareUrl,
  getRaceQuery,
  readCategoryStanding,
  toRaceResult,
} from '@/components/screens/tabs/challenges'
import { challengeUtils } from '@/engine/utils'
import { i18n } from '@/i18n'
import {
  getClientFeatures,
  getConnectedUser,
  getLeaderBoard,
  getLeaderBoardByUserId,
  getUserMeasurementSystem,
  type QelStore,
} from '@/state'
import { describeChallenge, fetchChallenge, getAsker, getOwnChallenge } from '@/state/challenge'
import type { ShareCardItem, ShareCarouselParams } from './shareCards'
import { ShareTargets } from './shareTargets'

interface RaceShare {
  challengeId: string
  horizontalLogo?: string
  horizontalWhiteLogo?: string
}

/**
 * Loads the data for the member's three cards. It does not write to the store, whose challenge and
 * rows belong to the screens. Rejects without the challenge, and resolves to `undefined` without
 * the ranking or the member's row.
 */
export const prepareRaceShare = async (
  store: QelStore,
  { challengeId, horizontalLogo, horizontalWhiteLogo }: RaceShare,
): Promise<ShareCarouselParams | undefined> => {
  const state = store.getState()
  const { userId, ...asker } = getAsker(state)
  const race = getRaceQuery(challengeId, asker.clientId)
  const [challenge, ranking, row, shareButtonsConfig] = await Promise.all([
    getOwnChallenge(state, challengeId) ?? fetchChallenge({ challengeId, ...asker }),
    getLeaderBoard(race)(),
    getLeaderBoardByUserId({ ...race, userId })(),
    findTargets(),
  ])
  if (!ranking || !row) return undefined
  const { conditions, display, timeframe } = challenge
  const { ageCategories } = getClientFeatures(state)
  const category = await readCategoryStanding(race, row, timeframe?.end, ageCategories)

  const user = getConnectedUser(state)
  const result = toRaceResult(row, ranking.meta?.count, category)
  const stats = {
    objective: challengeUtils.getLiteralObjective({
      conditions,
      locale: asker.language,
      measurementSystem: getUserMeasurementSystem(state),
      objective: display?.objective,
      t: (key, values) => i18n.t(key, values),
    }),
    userRanking: result.rankDesc,
    totalFinishers: result.count,
    chrono: formatChrono(result.score),
  }
  return {
    screenTitle: 'ds-challenges.race.shareYourRace',
    shareButtonsConfig,
    shareLink: i18n.t('ds-share.social.text', { challengeLink: getChallengeShareUrl(challengeId) }),
    mixpanelProperties: describeChallenge(challengeId, challenge),
    carouselItems: [
      {
        componentName: 'FinisherCrown',
        componentIdentifier: 'finisher crown',
        params: {
          picture: user.picture ?? '',
          completeBackground: require('@/assets/img/laurel.png'),
          firstName: user.first_name,
          lastName: user.last_name,
          avatarSize: 100,
          logo: horizontalLogo,
          result,
        },
      },
      {
        componentName: 'FinisherImage',
        componentIdentifier: 'finisher image with stats',
        params: {
          ...stats,
          backgroundImage: display?.cover,
          logo: horizontalWhiteLogo,
          hasFullBackground: true,
        },
      },
      {
        componentName: 'FinisherImage',
        componentIdentifier: 'finisher image with badge',
        params: {
          ...stats,
          backgroundImage: display?.badge,
          logo: horizontalLogo,
          hasFullBackground: false,
        },
      },
    ] satisfies ShareCardItem[],
  }
}

const findTargets = async () => {
  const all = Object.entries(ShareTargets).map(([key, { packageIdentifiers }]) => ({
    key,
    packageIdentifiers,
  }))
  const offered = await filterSocialMethods(all).catch((error: unknown) => {
    console.error('Error on share filter', error)
    return all
  })
  return offered.map(({ key }) => key)
}
