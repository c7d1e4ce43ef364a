import { useVideoPlayer, VideoView } from 'expo-video'
import { useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { playVideo } from '@/device/playVideo'
import { useThemeContext } from '@/theme'

/** Covers its parent with the video. Where the video cannot play, the parent's background shows. */
export const IntroVideo = () => {
  const source = useThemeContext().isDark ? require('./iw-dark.mp4') : require('./iw-light.mp4')
  const player = useVideoPlayer(source, created => {
    created.muted = true
    // By default the video would stop the member's music.
    created.audioMixingMode = 'mixWithOthers'
  })
  const view = useRef<VideoView>(null)
  useEffect(() => {
    playVideo(player, view.current)
  }, [player])
  return (
    <View aria-hidden style={styles.cover}>
      <VideoView
        contentFit="cover"
        nativeControls={false}
        player={player}
        playsInline
        ref={view}
        style={styles.cover}
        // On Android, only a texture view moves along with the transitions between screens.
        surfaceType="textureView"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  cover: { height: '100%', pointerEvents: 'none', width: '100%' },
})
