import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { RegularText } from '@/shell/ui'
import { LeaderboardEmptyDrawing } from '../ranking/LeaderboardEmptyDrawing'

export const EmptyRanking = ({ text }: { text: string }) => {
  // Leaves space for the text on a small phone.
  const side = Math.min(300, useWindowDimensions().height * 0.36)
  return (
    <View style={styles.room}>
      <View style={{ height: side, width: side }}>
        <LeaderboardEmptyDrawing />
      </View>
      <RegularText style={styles.text}>{text}</RegularText>
    </View>
  )
}

const styles = StyleSheet.create({
  room: { alignItems: 'center' },
  text: { paddingHorizontal: 32, textAlign: 'center' },
})
