import type { VideoPlayer, VideoView } from 'expo-video'

/**
 * A browser rejects the start when the video is paused or removed before its first frame, or may
 * not play by itself. The library's own `play` leaves that rejection unhandled.
 */
export const playVideo = (_player: VideoPlayer, view: VideoView | null): void => {
  const video: HTMLVideoElement | null | undefined = view?.nativeRef.current
  video?.play().catch(() => {})
}
