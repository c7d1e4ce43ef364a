import { useEffect, useState } from 'react'
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { useTranslation } from '@/i18n'
import { makeStyles, Text, useTheme } from '@/theme'

interface TimeframeProps<Shown> {
  challenge: Shown
  /** Called every second until the challenge has ended. */
  getLiteralTimeframe: (challenge: Shown, t: ReturnType<typeof useTranslation>) => string
  hasTitle?: boolean
  cardStyle: StyleProp<ViewStyle>
  contentStyle: StyleProp<TextStyle>
}

/** The tile that shows when a challenge starts or ends. */
export const Timeframe = <Shown extends { readableTimeframe?: string }>({
  challenge,
  getLiteralTimeframe,
  hasTitle,
  cardStyle,
  contentStyle,
}: TimeframeProps<Shown>) => {
  const styles = useStyles()
  const { colors, fontColor } = useTheme()
  const t = useTranslation()
  const [, setLastTick] = useState(0)
  useEffect(() => {
    const timer = setInterval(() => setLastTick(Date.now()), 1000)
    return () => clearInterval(timer)
  }, [])

  const status = challenge.readableTimeframe
  return (
    <View style={[styles.tile, cardStyle]}>
      {hasTitle && status ? (
        <Text style={[styles.title, { color: fontColor.secondary }]}>
          {t(`ds-challenges.timeframe.title_${status}`).toUpperCase()}
        </Text>
      ) : null}
      <Text style={[styles.content, { color: colors.primaryText }, contentStyle]}>
        {status === 'past' ? t('ds-challenges.timeframe.past') : getLiteralTimeframe(challenge, t)}
      </Text>
    </View>
  )
}

const useStyles = makeStyles(({ font, fontBold, fontTitleChallenge }) => ({
  tile: { paddingHorizontal: 8, paddingVertical: 15, width: '50%' },
  title: { ...font, ...fontTitleChallenge },
  content: { ...fontBold, fontSize: 14, textAlign: 'center' },
}))
