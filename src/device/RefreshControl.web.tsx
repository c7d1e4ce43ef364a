import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import type { RefreshControlProps } from './refreshControlTypes'

/** A small refresh button, since a list has no pull to refresh in a browser. */
export const RefreshControl = ({
  buttonPosition,
  children,
  color = '#808080',
  ground,
  label,
  onRefresh,
  refreshing,
}: RefreshControlProps) => (
  <View style={styles.frame}>
    <Pressable
      aria-busy={refreshing}
      aria-label={label}
      onPress={() => !refreshing && onRefresh()}
      role="button"
      style={[
        styles.button,
        buttonPosition
          ? [styles.placed, buttonPosition, { backgroundColor: ground }]
          : styles.above,
      ]}
    >
      {refreshing ? (
        <ActivityIndicator color={color} size={18} />
      ) : (
        <Svg width={18} height={18} viewBox="0 0 18 18">
          <Path
            d="M15 10.5a6.2 6.2 0 1 1-.7-4.7M15 2v4.2h-4.2"
            fill="none"
            stroke={color}
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeWidth={1.8}
          />
        </Svg>
      )}
    </Pressable>
    {children}
  </View>
)

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  button: {
    alignItems: 'center',
    borderRadius: 16,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  above: { alignSelf: 'flex-end', marginRight: 20 },
  placed: { position: 'absolute', zIndex: 1 },
})
