import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { MISSING, RankIcon } from '@/components/screens/tabs/challenges'
import { disc, drawing } from '@/design-system/vek-icons/drawing'
import type { Picture } from '@/shell/contexts'
import { getThemeToken, Text, useTheme } from '@/theme'
import { CardContainer, CardPicture, LogoContainer } from './cardParts'

export interface FinisherImageProps {
  backgroundImage?: Picture
  logo?: Picture
  objective?: string
  chrono?: string
  userRanking?: number
  totalFinishers?: number
  /**
   * Covers the card with the picture, below white figures. Without this, the picture is in the
   * middle.
   */
  hasFullBackground?: boolean
}

/** The race's photo or badge, with the objective, the time and the rank. */
export const FinisherImage = ({
  backgroundImage,
  chrono,
  hasFullBackground = false,
  logo,
  objective,
  totalFinishers,
  userRanking,
}: FinisherImageProps) => {
  const theme = useTheme()
  const fontFamily = getThemeToken(
    theme,
    'shareItems.finisherImage.stats.text.fontFamily',
    'System',
  )
  const color = hasFullBackground ? '#ffffff' : '#000000'
  const place = `${userRanking || MISSING}/${totalFinishers || MISSING}`
  const columns = [
    { Icon: ObjectiveIcon, text: objective, style: styles.objective },
    { Icon: TimeIcon, text: chrono, style: styles.time },
    { Icon: RankIcon, text: place, style: styles.place },
  ]
  return (
    <CardContainer>
      <View style={hasFullBackground ? styles.cover : styles.badge}>
        <CardPicture
          // White figures and a white logo need a dark background.
          fallback={hasFullBackground && <View style={[styles.picture, styles.dark]} />}
          picture={backgroundImage}
          resizeMode={hasFullBackground ? 'cover' : 'contain'}
          style={styles.picture}
        />
      </View>
      {hasFullBackground && (
        <>
          <LinearGradient colors={['#000000', 'transparent']} style={[styles.shade, { top: 0 }]} />
          <LinearGradient
            colors={['transparent', '#000000']}
            style={[styles.shade, { bottom: 0 }]}
          />
        </>
      )}
      <LogoContainer logo={logo} />
      <View style={styles.stats}>
        <View style={styles.row}>
          {columns.map(({ Icon, style, text }, index) => (
            <View key={index} style={style}>
              <Icon color={color} height={20} width={20} />
              <Text allowFontScaling={false} style={[styles.text, { color, fontFamily }]}>
                {text}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </CardContainer>
  )
}

/** A target. */
const ObjectiveIcon = drawing(
  'ObjectiveIcon',
  [11, 9, 6.5, 4.5, 2].map(r => disc(12, 12, r)).join(''),
)

/** A stopwatch. */
const TimeIcon = drawing(
  'TimeIcon',
  `M9 1h6v2H9z${disc(12, 13.5, 9.5)}${disc(12, 13.5, 7.5)}M11 8h2v7h-2z`,
)

const styles = StyleSheet.create({
  cover: { bottom: 0, left: 0, position: 'absolute', right: 0, top: 0 },
  badge: { bottom: '30%', left: '20%', position: 'absolute', right: '20%', top: '30%' },
  picture: { height: '100%', width: '100%' },
  dark: { backgroundColor: '#404754' },
  shade: { height: '15%', position: 'absolute', width: '100%' },
  stats: {
    alignItems: 'center',
    flex: 3,
    justifyContent: 'flex-end',
    marginBottom: '5%',
    width: '100%',
  },
  row: { flexDirection: 'row', gap: 8, justifyContent: 'space-between', width: '90%' },
  objective: { alignItems: 'flex-start', flexShrink: 1 },
  time: { alignItems: 'center' },
  place: { alignItems: 'flex-end' },
  text: { fontSize: 16, fontWeight: 'bold', marginTop: 8 },
})
