import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getBuildValue } from '@/config/build'
import { ScreenNames } from '@/config/routes'
import { openWebsite, RedeemModal, trackWebsite } from '@/design-system/vek-rewards'
import { AnimatedHeader } from '@/design-system/vek-ui'
import { charUtils } from '@/engine/utils'
import { LoadState } from '@/shell/kit/LoadState/LoadState'
import { ScreenHeader } from '@/shell/kit/ScreenHeader/ScreenHeader'
import { defineScreen, readParams, useOpenScreen, type ScreenProps } from '@/shell/navigation'
import { ScreenContainer } from '@/shell/ui'
import { openInAppBrowser } from '@/shell/webPages'
import {
  compose,
  injectClient,
  injectRedeem,
  injectReward,
  injectUserRewards,
  type InputsOf,
} from '@/state'
import { withTheme } from '@/theme'
import { mixpanelEvents, mixpanelParams, MixpanelService } from '@/tracking'
import { getHasAlreadyRedeemed } from '@/utils/redeemedRewards'
import { RedeemButton } from './details/RedeemButton'
import { RewardPresentation } from './details/RewardPresentation'
import { voucherServices } from './voucherServices'

const wrap = compose(injectClient, injectReward, injectUserRewards, injectRedeem, withTheme)

type Props = InputsOf<typeof wrap> & ScreenProps<typeof ScreenNames.REWARD_DETAILS>

/** A link can open another reward in the same screen. The `key` then mounts a new page. */
const Screen = (props: Props) => <Page key={props.rewardId} {...props} />

export const RewardScreen = defineScreen(ScreenNames.REWARD_DETAILS, wrap(Screen))

const Page = ({
  clientId,
  findRedemption,
  hasRewardFailed,
  navigation,
  redeem,
  retryReward,
  reward,
  rewards: userRewards,
  route,
  theme,
  user,
}: Props) => {
  const openScreen = useOpenScreen()
  const [isDialogVisible, setIsDialogVisible] = useState(false)
  const [isRedeemed, setIsRedeemed] = useState(false)
  const { redeemed } = readParams(route, { redeemed: 'flag' })
  if (!isRedeemed && (redeemed || getHasAlreadyRedeemed({ reward, userRewards }))) {
    setIsRedeemed(true)
  }

  // Opens a new list, since the old one still has the rewards' statuses from before a redemption.
  const back = () => navigation.reset({ index: 0, routes: [{ name: ScreenNames.REWARDS_LIST }] })
  if (!reward) {
    return (
      <ScreenContainer>
        <ScreenHeader backAction={back} withBack />
        <LoadState hasFailed={hasRewardFailed} onRetry={retryReward} />
      </ScreenContainer>
    )
  }

  const title = charUtils.stripHTML(reward.title)
  const services = { ...voucherServices, clientId, userId: user._id }
  const visit = (website: string) => {
    trackWebsite(reward, { ...services, mixpanelParam: mixpanelParams.REWARD_PAGE })
    openWebsite(website, theme.colors.primary, openInAppBrowser)
  }
  return (
    <View style={styles.page}>
      <AnimatedHeader
        back={back}
        mixpanelEvents={mixpanelEvents}
        mixpanelService={MixpanelService}
        share={{
          title: charUtils.stripHTML(reward.brand),
          message: title,
          url: `${getBuildValue('WEBVIEW_URL')}/rewards/${encodeURIComponent(reward._id)}`,
          subject: title,
          mixpanelParams: { entityType: 'Reward', entityId: reward._id },
        }}
        title={title}
        withDisc
      >
        <RewardPresentation onWebsitePress={visit} reward={reward} />
      </AnimatedHeader>
      <RedeemButton
        onPress={() => (user._id ? setIsDialogVisible(true) : openScreen(ScreenNames.LOGIN_SIGNUP))}
        redeemed={isRedeemed}
        reward={reward}
      />
      {isDialogVisible && (
        <RedeemModal
          {...services}
          findRedemption={findRedemption}
          isRedeemed={() => setIsRedeemed(true)}
          mixpanelParam={mixpanelParams.CONFIRMATION_MODAL}
          onRequestClose={() => setIsDialogVisible(false)}
          redeem={redeem}
          redeemed={isRedeemed}
          reward={reward}
          userRewards={userRewards}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 } })
