import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { afterWindow } from '@/device/afterWindow'
import { charUtils } from '@/engine/utils'
import type { UserReward } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { Close } from '@/icons'
import { useTheme } from '@/theme'
import { CopyCode } from '../CopyCode'
import { openWebsite, trackWebsite, type OpenInAppBrowser, type WebsiteTracking } from '../website'
import { DialogView, Paragraph } from './dialogParts'

/** Passed in by the screens, since the design system imports neither the store nor the shell. */
export interface VoucherServices extends WebsiteTracking {
  getUserRewardRedeemCode: (input: {
    reward: UserReward
    userRewards?: UserReward[]
  }) => string | undefined
  downloadPdf?: (rewardId: string, code?: string) => void
  openInAppBrowser: OpenInAppBrowser
}

export interface VoucherViewProps extends VoucherServices {
  reward: UserReward
  code?: string
  /** The reward was redeemed just before, without its code. An earlier code would be a used one. */
  isCodeUnknown?: boolean
  userRewards?: UserReward[]
  onRequestClose: () => void
}

export const VoucherView = (props: VoucherViewProps) => {
  const { downloadPdf, isCodeUnknown, onRequestClose, openInAppBrowser, reward, userRewards } =
    props
  const { colors } = useTheme()
  const t = useTranslation()
  // Keeps the first known code. The member's rewards may load after the voucher has opened.
  const [code, setCode] = useState<string>()
  const found = code || props.code || props.getUserRewardRedeemCode({ reward, userRewards })
  if (found && !code && !isCodeUnknown) setCode(found)

  const { pdf, website } = reward
  // Without the code there is no PDF to download.
  const canLeave = !(pdf && isCodeUnknown)
  const leave = () => {
    onRequestClose()
    if (pdf) downloadPdf?.(reward._id, code)
    else if (website) {
      trackWebsite(reward, props)
      afterWindow(() => openWebsite(website, colors.primary, openInAppBrowser))
    }
  }
  return (
    <>
      <DialogView
        buttons={
          canLeave
            ? [{ title: t(pdf ? 'myrewards.download.pdf' : 'global.toWebsite'), onPress: leave }]
            : []
        }
        title={t('global.congrats')}
      >
        <Paragraph>{charUtils.stripHTML(reward.customRedeem)}</Paragraph>
        {!isCodeUnknown && (
          <Paragraph isSmall>{t('rewards.redeem.copycode').toUpperCase()}</Paragraph>
        )}
        {code ? <CopyCode code={code} /> : null}
      </DialogView>
      <Pressable
        aria-label={t('global.button.close')}
        onPress={() => onRequestClose()}
        role="button"
        style={styles.close}
      >
        <Close color={colors.grey80} scale={1.5} />
      </Pressable>
    </>
  )
}

const styles = StyleSheet.create({ close: { padding: 15, position: 'absolute', right: 0, top: 0 } })
