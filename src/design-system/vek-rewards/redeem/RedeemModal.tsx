import { useEffect, useRef, useState, type ReactNode } from 'react'
import { ActivityIndicator, Modal, View } from 'react-native'
import { useIsScreenInFront, useTurn } from '@/device/windows'
import { charUtils } from '@/engine/utils'
import type { RatedReward, RedeemedReward, UserReward } from '@/engine/utils/records'
import { useTranslation } from '@/i18n'
import { makeStyles, useTheme } from '@/theme'
import { getLogo, RewardLogo } from '../RewardLogo'
import { DIALOG_RADIUS } from './dialogParts'
import { RedeemConfirmView } from './RedeemConfirmView'
import { RedeemUnavailableView } from './RedeemUnavailableView'
import { VoucherView, type VoucherViewProps } from './VoucherView'

type Redemption = Promise<RedeemedReward | undefined>

export interface RedeemModalProps extends Omit<VoucherViewProps, 'code' | 'isCodeUnknown'> {
  reward: UserReward & Partial<RatedReward>
  redeem: (rewardId: string) => Redemption
  /** Returns the redemption of this reward if one is already in progress. */
  findRedemption?: (rewardId: string) => Redemption | undefined
  /** With `redeemed` or `showVoucher`, the dialog opens on the voucher. */
  redeemed?: boolean
  showVoucher?: boolean
  /** Called after a success, also when the dialog has been closed meanwhile. */
  isRedeemed?: () => void
}

/**
 * Asks for confirmation, waits, and ends on the voucher or the error. Mount a new one for each
 * opening.
 */
export const RedeemModal = (props: RedeemModalProps) => {
  const { findRedemption, isRedeemed, onRequestClose, redeem, redeemed, reward, showVoucher } =
    props
  const styles = useStyles()
  const { primary } = useTheme().colors
  const t = useTranslation()
  const isInFront = useIsScreenInFront()
  const hasTurn = useTurn(isInFront)
  const [startsOnVoucher] = useState(showVoucher || redeemed)
  const [redemption, setRedemption] = useState(() => findRedemption?.(reward._id))
  const outcome = useOutcome(redemption, isRedeemed)

  const getView = () => {
    if (redemption && !outcome) {
      return (
        <ActivityIndicator
          aria-label={t('global.loading')}
          color={primary}
          style={styles.spinner}
        />
      )
    }
    const answer = outcome?.answer
    if (startsOnVoucher || answer || reward.status?.label === 'REDEEMED') {
      return (
        <VoucherView
          {...props}
          code={answer?.code ?? reward.redeemedCode}
          isCodeUnknown={answer && !answer.code}
        />
      )
    }
    if (outcome) return <RedeemUnavailableView onRequestClose={onRequestClose} />
    return (
      <RedeemConfirmView
        onConfirm={() => setRedemption(redeem(reward._id))}
        onRequestClose={onRequestClose}
        reward={reward}
      />
    )
  }
  return (
    <Modal
      animationType="fade"
      aria-label={charUtils.stripHTML(reward.title)}
      navigationBarTranslucent
      onRequestClose={onRequestClose}
      statusBarTranslucent
      transparent
      visible={isInFront && hasTurn}
    >
      <View style={styles.backdrop}>
        <RedeemBox reward={reward}>{getView()}</RedeemBox>
      </View>
    </Modal>
  )
}

/** The white box of the dialog, with the brand's logo on its upper edge. */
export const RedeemBox = ({ children, reward }: { children: ReactNode; reward: UserReward }) => {
  const styles = useStyles()
  return (
    <View style={[styles.box, Boolean(getLogo(reward)) && styles.underBadge]}>
      <RewardLogo reward={reward} rim={4} size={BADGE} style={styles.badge} />
      {children}
    </View>
  )
}

const useOutcome = (redemption: Redemption | undefined, onSuccess?: () => void) => {
  const [outcome, setOutcome] = useState<{ answer?: RedeemedReward }>()
  const tell = useRef(onSuccess)
  useEffect(() => {
    void redemption
      ?.catch(() => undefined)
      .then(answer => {
        if (answer) tell.current?.()
        setOutcome({ answer })
      })
  }, [redemption])
  return outcome
}

const BADGE = 120

const useStyles = makeStyles(({ colors }) => ({
  backdrop: {
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 20,
    paddingVertical: 44,
  },
  box: {
    backgroundColor: colors.white,
    borderRadius: DIALOG_RADIUS,
    flexShrink: 1,
    paddingTop: 40,
  },
  underBadge: { marginTop: BADGE / 2, paddingTop: BADGE / 2 + 12 },
  badge: { alignSelf: 'center', position: 'absolute', top: -BADGE / 2 },
  spinner: { height: 180 },
}))
