import { StyleSheet, View } from 'react-native'
import { Text, useTheme } from '@/theme'

interface TeamDiscProps {
  emoji?: string
  color?: string
  size: number
  emojiSize?: number
}

/** A team's emoji on its colour. */
export const TeamDisc = ({ color, emoji, size, emojiSize = size / 2 }: TeamDiscProps) => {
  const { black, grey60 } = useTheme().colors
  const disc = {
    backgroundColor: color || grey60,
    borderRadius: size / 2,
    height: size,
    width: size,
  }
  return (
    <View aria-hidden style={[styles.disc, disc]}>
      <Text allowFontScaling={false} style={{ color: black, fontSize: emojiSize }}>
        {emoji}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ disc: { alignItems: 'center', justifyContent: 'center' } })
