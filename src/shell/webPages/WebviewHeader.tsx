import { Linking, Pressable, StyleSheet, View } from 'react-native'
import { CircleButton } from '@/design-system/vek-ui'
import { openShareSheet } from '@/device/shareSheet'
import { useTranslation } from '@/i18n'
import { ThreeDotsOption } from '@/icons'
import { Text, textOn, useTheme } from '@/theme'
import { getToken } from '@/utils/credentials'
import { getSharedAddress, shortenAddress } from './webviewAddress'

interface WebviewHeaderProps {
  address?: string
  withShare: boolean
  withBackButton: boolean
  /** Greys out the back button while no earlier page is known. */
  isBackUnavailable: boolean
  onBack: () => void
  onClose: () => void
}

/** The URL of a web page, with buttons to go back, share it and close it. */
export const WebviewHeader = ({
  address,
  isBackUnavailable,
  onBack,
  onClose,
  withBackButton,
  withShare,
}: WebviewHeaderProps) => {
  const { colors, fontBold } = useTheme()
  const t = useTranslation()
  const close = <CircleButton backgroundColor={colors.primary} onPress={onClose} type="close" />
  return (
    <View style={[styles.row, { borderColor: colors.grey80 }]}>
      {withBackButton ? (
        <CircleButton
          backgroundColor={isBackUnavailable ? colors.grey20 : colors.primary}
          color={isBackUnavailable ? colors.white : undefined}
          onPress={onBack}
          type="back"
        />
      ) : (
        close
      )}
      <View style={[styles.address, { backgroundColor: colors.grey20 }]}>
        <Text
          numberOfLines={1}
          style={[fontBold, styles.text, { color: textOn(colors.grey20, colors.disabled) }]}
        >
          {shortenAddress(address)}
        </Text>
      </View>
      {withShare ? (
        <Pressable
          aria-label={t('global.button.share')}
          hitSlop={12}
          onPress={() => share(address)}
          role="button"
        >
          <ThreeDotsOption color={colors.primary} height={24} width={24} />
        </Pressable>
      ) : withBackButton ? (
        close
      ) : (
        <View style={styles.placeholder} />
      )}
    </View>
  )
}

const share = async (address = '') => {
  try {
    const url = getSharedAddress(address, await getToken())
    if (url && (await Linking.canOpenURL(url))) await openShareSheet({ url })
  } catch (error) {
    console.error('Error sharing the page', error)
  }
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    borderBottomWidth: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    paddingVertical: 18,
    zIndex: 1,
  },
  address: {
    alignItems: 'center',
    borderRadius: 10,
    height: 35,
    justifyContent: 'center',
    paddingHorizontal: 6,
    width: 210,
  },
  text: { fontSize: 18, lineHeight: 21 },
  placeholder: { height: 24, width: 24 },
})
