import { useIsFocused } from '@react-navigation/native'
import { useVideoPlayer, VideoView, type VideoSource } from 'expo-video'
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { onReturnToFront } from '@/device/appState'
import { playVideo } from '@/device/playVideo'

/** A square video, which loops without sound while its screen is focused. */
export const HealthVideo = ({ side, source }: { side: number; source: VideoSource }) => {
  const player = useVideoPlayer(source, created => {
    created.loop = true
    created.muted = true
    // By default the video would stop the member's music.
    created.audioMixingMode = 'mixWithOthers'
  })
  const view = useRef<VideoView>(null)
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return player.pause()
    const play = () => playVideo(player, view.current)
    play()
    return onReturnToFront(play)
  }, [isFocused, player])

  const square = { width: side, height: side }
  return (
    <View aria-hidden style={[square, { borderRadius: 24, overflow: 'hidden' }]}>
      <VideoView
        nativeControls={false}
        player={player}
        playsInline
        ref={view}
        style={square}
        // On Android, only a texture view follows rounded corners and the transitions between
        // screens.
        surfaceType="textureView"
      />
    </View>
  )
}
