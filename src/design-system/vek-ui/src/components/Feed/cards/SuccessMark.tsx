import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Success } from '@/icons'

export const SuccessMark = ({ color, style }: { color: string; style: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <Success backgroundColor="transparent" color={color} scale={3} />
  </View>
)
