import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { Text } from '@/theme'

interface CompletionCounterProps {
  completionCounter: number
  /** Size, position and background of the badge. */
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** How many times a member has completed a challenge, shown on top of its picture. */
export const CompletionCounter = ({
  completionCounter,
  containerStyle,
  textStyle,
}: CompletionCounterProps) => (
  <View style={[styles.completionCounterContainer, containerStyle]}>
    <Text allowFontScaling={false} style={textStyle}>
      {`x${completionCounter}`}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  completionCounterContainer: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
  },
})
