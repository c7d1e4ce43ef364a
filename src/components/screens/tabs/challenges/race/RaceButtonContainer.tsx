import { StyleSheet, View, type ViewProps } from 'react-native'

export const RaceButtonContainer = ({ style, ...props }: ViewProps) => (
  <View {...props} style={[styles.holder, style]} />
)

const styles = StyleSheet.create({
  holder: { alignItems: 'center', justifyContent: 'center', marginVertical: 8, width: '100%' },
})
