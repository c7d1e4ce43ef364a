import { useIsFocused } from '@react-navigation/native'
import { useVideoPlayer, VideoView, type VideoSource } from 'expo-video'
import { useEffect } from 'react'
import { View } from 'react-native'
import { onReturnToFront } from '@/device/appState'

/** Loops without sound in a square, while its screen is in sight. */
export const HealthVideo = ({ side, source }: { side: number; source: VideoSource }) => {
  const player = useVideoPlayer(source, created => {
    created.loop = true
    created.muted = true
    // Else it would stop the member's music.
    created.audioMixingMode = 'mixWithOthers'
  })
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return player.pause()
    player.play()
    return onReturnToFront(() => player.play())
  }, [isFocused, player])

  const square = { width: side, height: side }
  return (
    <View aria-hidden style={[square, { borderRadius: 24, overflow: 'hidden' }]}>
      <VideoView
        nativeControls={false}
        player={player}
        playsInline
        style={square}
        // Only this kind follows rounded corners and the transitions of screens on Android.
        surfaceType="textureView"
      />
    </View>
  )
}
