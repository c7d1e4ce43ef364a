import { useCallback, useMemo } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { Podium, type PodiumEntry } from '@/components/screens/leaderboard'
import { ShareRaceButton } from '@/components/screens/share'
import { ScreenNames } from '@/config/routes'
import { challengeConstants, challengeUtils } from '@/engine/utils'
import type { Challenge, RankingRow } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen } from '@/shell/navigation'
import { RegularBoldTitle, ScreenContainer } from '@/shell/ui'
import {
  getClientFeatures,
  getConnectedUser,
  getHasGroupRestriction,
  getLeaderBoard,
  getLeaderBoardByUserId,
  getUserParentGroupId,
  type RootState,
} from '@/state'
import { getThemeToken, readableOn, useTheme } from '@/theme'
import { mixpanelValues } from '@/tracking'
import { useRead } from '@/utils/hooks'
import { RaceRankingsButton } from './raceButtons'
import { RaceFinisherResultText } from './RaceFinisherResultText'
import { RaceRankingRow } from './RaceRankingRow'
import {
  readCategoryStanding,
  toRaceResult,
  useRaceQuery,
  useRaceSwitch,
  type RaceResult,
} from './raceReads'
import { raceScreen } from './raceScreen'
import { describeRunner, formatRaceTime } from './raceTexts'
import { RunnerDetailModal, useRunnerModal } from './RunnerDetailModal'

const TITLE = 'ds-challenges.race.panel_ranking_final'
const SEATS = 3

const Results = ({ challenge }: { challenge: Challenge }) => {
  const t = useTranslation()
  const { hasFailed, hasResultFailed, result, retry, rows } = useResults(challenge)
  const { modal, openRunner } = useRunnerModal(challenge)
  const hasPodium = Boolean(rows && rows.length >= SEATS)
  const listed = useMemo(() => rows?.slice(hasPodium ? SEATS : 0), [hasPodium, rows])

  return (
    <ScreenContainer>
      <ScreenHeader backgroundColor="transparent" title={t(TITLE)} withBack />
      <FlatList
        alwaysBounceVertical
        contentContainerStyle={styles.page}
        data={listed}
        keyExtractor={(_row, index) => String(index)}
        ListFooterComponent={
          rows ? (
            <RaceRankingsButton
              challengeId={challenge._id}
              containerStyle={styles.footer}
              title={t('ds-challenges.race.see_full_ranking')}
            />
          ) : (
            <LoadState hasFailed={hasFailed} onRetry={retry} />
          )
        }
        ListHeaderComponent={
          <>
            {result && <FinisherPanel challengeId={challenge._id} result={result} />}
            {rows && hasResultFailed && <LoadState hasFailed onRetry={retry} />}
            {rows && hasPodium && <RacePodium onPress={openRunner} rows={rows} />}
          </>
        }
        renderItem={({ item }) => (
          <RaceRankingRow isPodiumDisplayed={hasPodium} item={item} onPress={openRunner} />
        )}
      />
      <RunnerDetailModal {...modal} initialRoute={ScreenNames.RACE_RESULTS} />
    </ScreenContainer>
  )
}

/**
 * Loads the rows and the member's own result. The rows may be limited to the member's company,
 * while the result is always that of the whole race.
 */
const useResults = (challenge: Challenge) => {
  const race = useRaceQuery(challenge._id)
  const end = challenge.timeframe?.end
  const ages = useSelector(getClientFeatures).ageCategories
  const company = useSelector((state: RootState) =>
    getHasGroupRestriction(state) ? getUserParentGroupId(state) : undefined,
  )
  const userId = useSelector((state: RootState) => getConnectedUser(state)._id)
  const isFinisher =
    challengeUtils.getChallengeState(challenge) === challengeConstants.State.FINISHED_FINISHER

  const list = useRead(
    useCallback(async () => {
      const page = await getLeaderBoard({ ...race, topParentChallenge: company })()
      return page?.data && page
    }, [company, race]),
  )
  const whole = useRead(
    useCallback(
      async () => (isFinisher && company ? getLeaderBoard(race)() : undefined),
      [company, isFinisher, race],
    ),
  )
  const own = useRead(
    useCallback(async () => {
      if (!isFinisher || !userId) return undefined
      const row = await getLeaderBoardByUserId({ ...race, userId })()
      return row === undefined ? undefined : { row }
    }, [isFinisher, race, userId]),
  )
  const row = own.value?.row ?? undefined
  const category = useRead(
    useCallback(
      async () => row && readCategoryStanding(race, row, end, ages),
      [ages, end, race, row],
    ),
  )

  return {
    rows: list.value?.data,
    result: row && toRaceResult(row, (company ? whole : list).value?.meta?.count, category.value),
    hasFailed: list.hasFailed,
    hasResultFailed: isFinisher && own.hasFailed,
    retry: () => [list, whole, own, category].forEach(read => read.retry()),
  }
}

const FinisherPanel = ({ challengeId, result }: { challengeId: string; result: RaceResult }) => {
  const t = useTranslation()
  const theme = useTheme()
  const buttonColor = getThemeToken(theme, 'buttonColor.color', theme.colors.primary)
  return (
    <View style={styles.panel}>
      <RaceFinisherResultText isRaceResultScreen result={result} />
      <View style={styles.share}>
        <ShareRaceButton
          buttonColor={buttonColor}
          challengeId={challengeId}
          entryPoint={mixpanelValues.CHALLENGE_RANKING}
          textColor={readableOn(buttonColor)}
        />
      </View>
      <RegularBoldTitle role="heading" size={18}>
        {t('ds-challenges.race.general_ranking')}
      </RegularBoldTitle>
    </View>
  )
}

const RacePodium = ({ onPress, rows }: { onPress: (id: string) => void; rows: RankingRow[] }) => {
  const t = useTranslation()
  const withFlags = useRaceSwitch('country')
  const items = rows.slice(0, SEATS).map(({ duration, user }): PodiumEntry => {
    const { initials, picture, shortName } = describeRunner(user, t)
    const country = user?.locations?.country
    return {
      _id: user?._id ?? '',
      country: withFlags && typeof country === 'string' ? country : undefined,
      initials,
      pictureUri: picture,
      subtitle: formatRaceTime(duration?.score),
      title: shortName,
    }
  })
  return <Podium items={items} onPress={onPress} />
}

const styles = StyleSheet.create({
  page: { paddingTop: 40 },
  panel: { alignItems: 'center', marginBottom: 20 },
  share: { marginBottom: 20, marginTop: 8, width: '60%' },
  footer: { marginVertical: 18, paddingHorizontal: 40 },
})

export const RaceResultScreen = defineScreen(ScreenNames.RACE_RESULTS, raceScreen(Results, TITLE))
