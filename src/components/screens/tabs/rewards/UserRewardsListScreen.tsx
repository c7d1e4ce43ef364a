import { useCallback } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { ScreenNames } from '@/config/routes'
import { MyRewardCard } from '@/design-system/vek-rewards'
import type { UserReward } from '@/engine/utils/records'
import { withAppContext } from '@/shell/contexts'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, useGiveWay, useHasScreen, useOpenScreen } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import {
  compose,
  injectClient,
  injectRedeem,
  injectUserRewards,
  withI18n,
  type InputsOf,
} from '@/state'
import { mixpanelParams } from '@/tracking'
import { truncate } from '@/utils/text'
import { UserRewardsEmpty } from './emptyStates'
import { voucherServices } from './voucherServices'

const wrap = compose(injectUserRewards, injectRedeem, injectClient, withAppContext, withI18n)

const List = ({
  areRewardsAwaited,
  clientId,
  hasRewardsTab,
  haveRewardsFailed,
  redeem,
  retryRewards,
  rewards,
  t,
  user,
  withHeader = true,
}: InputsOf<typeof wrap> & { withHeader?: boolean }) => {
  const openScreen = useOpenScreen()
  const hasDetails = useHasScreen()(ScreenNames.REWARD_DETAILS) && hasRewardsTab !== false
  useGiveWay(withHeader && !user._id, () => openScreen(ScreenNames.LOGIN_SIGNUP))
  const openDetails = useCallback(
    ({ _id }: UserReward) => openScreen(ScreenNames.REWARD_DETAILS, { id: _id, redeemed: true }),
    [openScreen],
  )
  return (
    <ScreenContainer>
      {withHeader && <ScreenHeader title={t('myrewards.title')} withBack />}
      <FlatList
        contentContainerStyle={styles.content}
        data={rewards}
        // The key contains the code: an open voucher must not pass to the row that takes its place.
        keyExtractor={({ redeemedCode }, index) => `${index} ${redeemedCode}`}
        ListEmptyComponent={
          haveRewardsFailed ? (
            <LoadState hasFailed onRetry={retryRewards} />
          ) : (
            <UserRewardsEmpty listLoading={areRewardsAwaited} />
          )
        }
        renderItem={({ item }) => (
          <MyRewardCard
            {...voucherServices}
            clientId={clientId}
            mixpanelParam={mixpanelParams.MY_REDEEMED_REWARDS}
            openDetails={hasDetails ? openDetails : undefined}
            redeem={redeem}
            reward={item}
            truncate={truncate}
            userId={user._id}
          />
        )}
      />
    </ScreenContainer>
  )
}

/** The member's redeemed rewards, on a screen of their own and in the last tab of the catalogue. */
export const UserRewardsList = wrap(List)

export const UserRewardsListScreen = defineScreen(ScreenNames.MORE_USER_REWARDS, () => (
  <UserRewardsList />
))

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 12, padding: 16 } })
