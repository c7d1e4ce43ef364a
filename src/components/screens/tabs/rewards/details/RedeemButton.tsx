import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CoinIcon, getStatusValues } from '@/design-system/vek-rewards'
import { VekButton } from '@/design-system/vek-ui'
import type { RatedReward } from '@/engine/utils/records'
import { compose, injectLanguage, withI18n, type InputsOf } from '@/state'
import { readableOn, withTheme } from '@/theme'

const wrap = compose(injectLanguage, withI18n, withTheme)

interface Props extends InputsOf<typeof wrap> {
  reward: RatedReward
  redeemed: boolean
  onPress: () => void
}

const Button = ({ appLanguage, onPress, redeemed, reward, t, theme: { colors } }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const { keyDetail, label } = reward.status
  const [wasRedeemed] = useState(label === 'REDEEMED')
  const isRedeemed = redeemed || wasRedeemed
  // A redeemed reward stays enabled, so that its voucher can be opened when coins or stock have run
  // out.
  const isEnabled = isRedeemed || label === 'AVAILABLE' || label === 'REDEEMED'
  const title = isRedeemed
    ? t('rewards.button.redeemed')
    : t(keyDetail, getStatusValues(reward, appLanguage))
  const coinColor = readableOn(isEnabled ? colors.primary : colors.disabled)
  return (
    <View style={[styles.overlay, { paddingBottom: Math.max(bottom, 20) }]}>
      <LinearGradient
        colors={[`${colors.white}00`, colors.white]}
        locations={[0, 0.5]}
        style={[StyleSheet.absoluteFill, styles.fade]}
      />
      <VekButton
        backgroundColor={colors.primary}
        backgroundColorDisabled={colors.disabled}
        buttonStyle={styles.button}
        disabled={!isEnabled}
        icon={!isRedeemed && <CoinIcon color={coinColor} scale={1.2} style={styles.coin} />}
        iconRight
        onPress={onPress}
        title={title.toUpperCase()}
        type="round"
      />
    </View>
  )
}

/** The button at the bottom of a reward's page, which covers the end of its content. */
export const RedeemButton = wrap(Button)

const styles = StyleSheet.create({
  overlay: {
    bottom: 0,
    left: 0,
    paddingHorizontal: 20,
    paddingTop: 40,
    pointerEvents: 'box-none',
    position: 'absolute',
    right: 0,
  },
  fade: { pointerEvents: 'none' },
  button: { height: 55 },
  coin: { marginLeft: 6 },
})
