import { View } from 'react-native'
import { useTranslation } from '@/i18n'
import { Gift } from '@/icons'
import { makeStyles, Text, useTheme } from '@/theme'

/** How many prizes of a draw are still to be won. */
export const ChallengeInstantWinPrizes = ({
  prizes,
}: {
  prizes?: { total?: number; won?: number } | null
}) => {
  const styles = useStyles()
  const { colors } = useTheme()
  const t = useTranslation()
  const { total = 0, won = 0 } = prizes ?? {}
  return (
    <View style={styles.pill}>
      <Gift color={colors.constWhite} />
      <Text style={styles.text}>
        {t('instantWin.remainingPrizes', { remainingPrizes: total - won, total })}
      </Text>
    </View>
  )
}

const useStyles = makeStyles(({ colors, fontBody3, fontBold }) => ({
  pill: {
    alignItems: 'center',
    alignSelf: 'center',
    backgroundColor: colors.yellow,
    borderRadius: 8,
    flexDirection: 'row',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  text: { ...fontBody3, ...fontBold, color: colors.constWhite, flexShrink: 1, paddingTop: 3 },
}))
