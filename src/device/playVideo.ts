import type { VideoPlayer, VideoView } from 'expo-video'

export const playVideo = (player: VideoPlayer, _view: VideoView | null): void => player.play()
