import { Image, StyleSheet, View } from 'react-native'
import { Text, useTheme } from '@/theme'
import { ActivityPointsAndCoins, type FigureOptions } from '../ActivityPointsAndCoins'
import { ActivityDetailText } from './ActivityDetailText'

interface ActivityDetailRowProps extends FigureOptions {
  title: string
  value?: string
  points?: number
  isFooterDetail?: boolean
  appIconSrc?: string
}

/** A title over a value or over the points. Two of these fit side by side. */
export const ActivityDetailRow = ({
  title,
  value,
  points,
  isFooterDetail,
  appIconSrc,
  ...figures
}: ActivityDetailRowProps) => {
  const { titleColor, titleFontFamily } = useTheme().feed.activityDetails.detail
  return (
    <View style={styles.cell}>
      <Text style={[styles.title, { color: titleColor, fontFamily: titleFontFamily }]}>
        {title}
      </Text>
      <View style={styles.line}>
        {appIconSrc ? <Image source={{ uri: appIconSrc }} style={styles.app} /> : null}
        {typeof points === 'number' ? (
          <ActivityPointsAndCoins {...figures} pointsValue={points} />
        ) : value ? (
          <ActivityDetailText isFooterDetail={isFooterDetail}>{value}</ActivityDetailText>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  cell: { flexBasis: '42%', flexGrow: 1, gap: 6 },
  title: { fontSize: 12, letterSpacing: 1.7, textTransform: 'uppercase' },
  line: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  app: { height: 24, width: 24 },
})
