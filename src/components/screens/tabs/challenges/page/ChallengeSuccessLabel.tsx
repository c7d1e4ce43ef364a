import { StyleSheet, View } from 'react-native'
import { GiftIcon } from '@/design-system/vek-icons'
import { useTranslation } from '@/i18n'
import { Text, useTheme } from '@/theme'

interface ChallengeSuccessLabelProps {
  isInstantWin?: boolean
  completionCounter?: number
  isSucceeded?: boolean
  isPastAndNotSucceeded?: boolean
  hasWonInstantWin?: boolean | null
  /** Shown until the member has completed the challenge. */
  progression?: number | string
}

export const ChallengeSuccessLabel = ({
  isInstantWin,
  completionCounter,
  isSucceeded,
  isPastAndNotSucceeded,
  hasWonInstantWin,
  progression = '',
}: ChallengeSuccessLabelProps) => {
  const { colors, fontBold } = useTheme()
  const t = useTranslation()
  const font = { fontFamily: fontBold.fontFamily, fontWeight: fontBold.fontWeight }

  if (hasWonInstantWin) {
    return (
      <View style={styles.won}>
        <GiftIcon color={colors.primary} />
        <Text style={[font, { color: colors.primaryText }]}>
          {t('ds-challenges.instant-win.won')}
        </Text>
      </View>
    )
  }

  const getText = () => {
    if (isInstantWin && completionCounter) {
      return `${t('ds-challenges.success')} x${completionCounter}`
    }
    return isSucceeded ? t('ds-challenges.success') : String(progression)
  }
  const isMissed = isPastAndNotSucceeded && completionCounter === 0
  return (
    <Text style={[font, { color: isMissed ? colors.grey80 : colors.primaryText }]}>
      {getText()}
    </Text>
  )
}

const styles = StyleSheet.create({ won: { alignItems: 'center', flexDirection: 'row', gap: 3 } })
