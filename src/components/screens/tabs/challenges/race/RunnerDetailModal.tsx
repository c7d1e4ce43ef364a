import { useCallback, useState, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { ActivitySectionList } from '@/components/screens/activities'
import { ScreenNames, type ScreenName } from '@/config/routes'
import { VekButton } from '@/design-system/vek-ui'
import { userUtils } from '@/engine/utils'
import type { Challenge, IsoDate } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { AppModal } from '@/shell/kit/AppModal/AppModal'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { useOpenScreen } from '@/shell/navigation'
import { getClientFeatures, getLeaderBoardByUserId } from '@/state'
import { useRead } from '@/utils/hooks'
import { useChallengeActivities } from '../page/activities/useChallengeActivities'
import { getBand, useRaceQuery } from './raceReads'
import { describeRunner } from './raceTexts'
import { RunnerInformation, type Runner } from './RunnerInformation'

interface RunnerDetailModalProps {
  isVisible: boolean
  onClose: () => void
  challengeId: string
  raceEndDate?: IsoDate
  userId?: string
  /** The route that the profile is opened from, which is passed on to it. */
  initialRoute: ScreenName
}

/** Shows a runner's results in the whole race, and the activities that have counted. */
export const RunnerDetailModal = ({
  challengeId,
  initialRoute,
  isVisible,
  onClose,
  raceEndDate,
  userId,
}: RunnerDetailModalProps) => {
  const t = useTranslation()
  const { hasFailed, retry, value: runner } = useRunner(challengeId, raceEndDate, userId)
  return (
    <AppModal
      isVisible={isVisible}
      label={runner ? describeRunner(runner.user, t).name : t('global.loading')}
      onClose={onClose}
    >
      <View style={styles.column}>
        {userId && hasFailed ? <LoadState hasFailed onRetry={retry} /> : null}
        {userId && !hasFailed ? (
          <RunnerActivities
            key={userId}
            challengeId={challengeId}
            footer={
              userUtils.isActiveUser(runner?.user) ? (
                <RunnerProfileButton
                  initialRoute={initialRoute}
                  onPressViewProfile={onClose}
                  userId={userId}
                />
              ) : undefined
            }
            header={runner && <RunnerInformation {...runner} />}
            userId={userId}
          />
        ) : null}
      </View>
    </AppModal>
  )
}

/**
 * Returns the props of `RunnerDetailModal`, and the function with which a row opens it. `userId`
 * stays set while the modal slides out.
 */
export const useRunnerModal = ({ _id, timeframe }: Challenge) => {
  const [chosen, setChosen] = useState<{ isVisible: boolean; userId?: string }>({
    isVisible: false,
  })
  const openRunner = useCallback((userId: string) => {
    if (userId) setChosen({ isVisible: true, userId })
  }, [])
  const onClose = useCallback(() => setChosen(held => ({ ...held, isVisible: false })), [])
  const modal = { ...chosen, challengeId: _id, onClose, raceEndDate: timeframe?.end }
  return { modal, openRunner }
}

const useRunner = (challengeId: string, end: IsoDate | undefined, userId: string | undefined) => {
  const race = useRaceQuery(challengeId)
  const ages = useSelector(getClientFeatures).ageCategories
  return useRead(
    useCallback(async (): Promise<Runner | undefined> => {
      if (!userId) return undefined
      const row = await getLeaderBoardByUserId({ ...race, userId })()
      if (!row?.user) return undefined
      const band = getBand(row, end, ages)
      const categoryParams = band && ages?.categoriesName && { [ages.categoriesName]: band }
      const inBand = categoryParams
        ? await getLeaderBoardByUserId({ ...race, categoryParams, userId })()
        : undefined
      return {
        user: row.user,
        age: userUtils.getAgeFromBirthday(row.user.birthday, end),
        band,
        userStats: {
          rankGeneral: row.duration?.rankDesc,
          rankCategory: inBand?.duration?.rankDesc,
          score: row.duration?.score,
        },
      }
    }, [ages, end, race, userId]),
  )
}

interface RunnerActivitiesProps {
  challengeId: string
  userId: string
  /** `undefined` while the runner is loading. */
  header?: ReactElement
  footer?: ReactElement
}

/**
 * Lists the runner's activities. The modal mounts its content anew for each opening, which loads
 * them again.
 */
const RunnerActivities = ({ challengeId, footer, header, userId }: RunnerActivitiesProps) => {
  const { days, isLoading, load } = useChallengeActivities(challengeId, userId)
  if (!header || isLoading) return <LoadState onRetry={load} />
  return (
    <ActivitySectionList
      containerStyle={styles.list}
      feed={days}
      footer={footer}
      header={header}
      isRaceChallenge
    />
  )
}

interface RunnerProfileButtonProps {
  userId: string
  initialRoute: ScreenName
  onPressViewProfile: () => void
}

const RunnerProfileButton = ({ onPressViewProfile, ...params }: RunnerProfileButtonProps) => {
  const t = useTranslation()
  const openScreen = useOpenScreen()
  return (
    <VekButton
      onPress={() => {
        onPressViewProfile()
        openScreen(ScreenNames.PROFILE, params)
      }}
      title={t('ds-challenges.race.info.see_profile')}
      type="round"
    />
  )
}

const styles = StyleSheet.create({
  column: { flexShrink: 1, paddingVertical: 32 },
  list: { paddingHorizontal: 24, width: '100%' },
})
