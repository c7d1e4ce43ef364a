import type { ReactNode } from 'react'
import { ActivityIndicator, Pressable, View, type TextStyle } from 'react-native'
import { useTranslation } from '@/i18n'
import { getStyles } from '@/platforms/shared/dashboardStatsStyles'
import { getThemeToken, makeStyles, Text, useTheme } from '@/theme'

interface Children {
  children?: ReactNode
}

interface StatsContainerProps extends Children {
  onPress?: () => void
  /** Shows a spinner in place of the content, and disables `onPress`. */
  isLoading?: boolean
  withSeparator?: boolean
}

/** One column of the card with the figures. */
export const StatsContainer = ({
  children,
  isLoading,
  onPress,
  withSeparator = true,
}: StatsContainerProps) => {
  const styles = useStatsStyles()
  const { primary } = useTheme().colors
  const t = useTranslation()
  const style = withSeparator ? styles.statsCredits : styles.statsPoints
  if (onPress && !isLoading) {
    return (
      <Pressable onPress={onPress} role="button" style={style}>
        {children}
      </Pressable>
    )
  }
  return (
    <View style={style}>
      {isLoading ? (
        <ActivityIndicator aria-label={t('global.loading')} color={primary} />
      ) : (
        children
      )}
    </View>
  )
}

/** Lays out a figure and its icon in a row. */
export const StatsItemContainer = ({ children }: Children) => (
  <View style={useStatsStyles().statsItem}>{children}</View>
)

export const StatsText = ({ children }: Children) => (
  <Text style={useStatsStyles().statsTitle}>{children}</Text>
)

export const StatsContent = ({ children }: Children) => (
  <Text style={useStatsStyles().statsContent}>{children}</Text>
)

export const useStatsStyles = makeStyles(theme => {
  const sheet = getStyles(theme)
  const own = (name: string) => getThemeToken<TextStyle>(theme, `dashboardStats.${name}`, {})
  return {
    ...sheet,
    card: { ...sheet.card, flexDirection: 'row', minHeight: 62 },
    statsItem: { ...sheet.statsItem, gap: 4 },
    statsTitle: { ...sheet.statsTitle, ...own('statsTitle') },
    statsContent: { ...sheet.statsContent, textAlign: 'center', ...own('statsContent') },
  }
})
