import { memo } from 'react'
import { View } from 'react-native'
import { AnimatedGradient } from '@/design-system/vek-ui'
import { useTranslation } from '@/i18n'
import { makeStyles } from '@/theme'

/** Shown in place of the figures while they load. */
export const ProfilePlaceholder = memo(() => {
  const styles = useStyles()
  const t = useTranslation()
  return (
    <View accessible aria-label={t('global.loading')} role="progressbar" style={styles.bars}>
      {[1, 2, 3, 4].map(place => (
        <View key={place} style={[styles.bar, { opacity: 1 / place }]}>
          <AnimatedGradient />
        </View>
      ))}
    </View>
  )
})
ProfilePlaceholder.displayName = 'ProfilePlaceholder'

const useStyles = makeStyles(({ colors }) => ({
  bars: { gap: 8, paddingHorizontal: 20 },
  bar: { backgroundColor: colors.grey40, borderRadius: 28, height: 56, overflow: 'hidden' },
}))
