import { env, getEnvironment } from '@/config/build'
import { openOutside } from '@/device/openOutside'
import { openInAppBrowser } from '@/shell/webPages'
import { mixpanelEvents, MixpanelService } from '@/tracking'
import { getUserRewardRedeemCode } from '@/utils/redeemedRewards'

const downloadPdf = (rewardId: string, code?: string) => {
  if (!code) return
  const path = `rewards/${encodeURIComponent(rewardId)}/pdf/${encodeURIComponent(code)}.pdf`
  openOutside(env.API_PATH[getEnvironment()] + path)
}

/** The functions of the application that vouchers need, on every screen that shows them. */
export const voucherServices = {
  downloadPdf,
  getUserRewardRedeemCode,
  mixpanelEvent: mixpanelEvents.REWARD_CLIENT_PAGE_CLICKER,
  mixpanelService: MixpanelService,
  openInAppBrowser,
}
