import { memo, useState } from 'react'
import { Pressable, View } from 'react-native'
import { charUtils } from '@/engine/utils'
import type { UserReward } from '@/engine/utils/records'
import { makeStyles, Text } from '@/theme'
import { CopyCode } from './CopyCode'
import { RedeemModal, type RedeemModalProps } from './redeem/RedeemModal'
import type { VoucherServices } from './redeem/VoucherView'
import { getLogo, RewardLogo } from './RewardLogo'

interface MyRewardCardProps extends VoucherServices, Pick<RedeemModalProps, 'redeem'> {
  reward?: UserReward
  truncate: (text: string, length: number) => string
  /** Without it, the logo cannot be pressed. */
  openDetails?: (reward: UserReward) => void
}

const Card = ({ openDetails, reward, truncate, ...services }: MyRewardCardProps) => {
  const styles = useStyles()
  const [isDialogVisible, setIsDialogVisible] = useState(false)
  if (!reward) return null
  const title = charUtils.stripHTML(reward.title)
  const logo = <RewardLogo reward={reward} size={40} />
  return (
    <View style={styles.card}>
      {openDetails && getLogo(reward) ? (
        <Pressable aria-label={title} hitSlop={8} onPress={() => openDetails(reward)} role="button">
          {logo}
        </Pressable>
      ) : (
        logo
      )}
      <View style={styles.texts}>
        <Text style={styles.title}>{truncate(title, 25)}</Text>
        <CopyCode
          code={reward.redeemedCode}
          downloadPdf={() => services.downloadPdf?.(reward._id, reward.redeemedCode)}
          openModal={() => setIsDialogVisible(true)}
          pdf={reward.pdf}
          truncate={truncate}
          type="list"
        />
      </View>
      {isDialogVisible && (
        <RedeemModal
          {...services}
          onRequestClose={() => setIsDialogVisible(false)}
          reward={reward}
          showVoucher
        />
      )}
    </View>
  )
}

/** One redemption in the list of the member's rewards. */
export const MyRewardCard = memo(Card)

const useStyles = makeStyles(({ colors, fontBold, fontColor }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: colors.white,
    borderColor: colors.grey40,
    borderRadius: 10,
    borderWidth: 1,
    flexDirection: 'row',
    gap: 12,
    minHeight: 110,
    padding: 12,
  },
  texts: { flex: 1, gap: 10 },
  title: { ...fontBold, color: fontColor.primary, fontSize: 15 },
}))
