import {useEvent, useEventListener} from 'expo';
import {useVideoPlayer, VideoView} from 'expo-video';
import type {ReactNode} from 'react';

/** What a film or a sound does and can be told. Times are seconds; the duration is 0 until it is known. */
export type Playback = {
  isPlaying: boolean;
  /** wants to play but has nothing to play yet */
  isWaiting: boolean;
  hasFailed: boolean;
  currentTime: number;
  duration: number;
  play: () => void;
  pause: () => void;
  seek: (seconds: number) => void;
};

/** A film that starts by itself and goes back to its beginning at its end. */
export const useVideo = (url: string): Playback & {picture: ReactNode} => {
  const player = useVideoPlayer(url || null, made => {
    made.timeUpdateEventInterval = 0.25;
    made.play();
  });
  const {isPlaying} = useEvent(player, 'playingChange', {isPlaying: player.playing});
  const {status} = useEvent(player, 'statusChange', {status: player.status});
  const {currentTime} = useEvent(player, 'timeUpdate', {
    currentTime: player.currentTime,
    currentLiveTimestamp: null,
    currentOffsetFromLive: null,
    bufferedPosition: 0,
  });
  const seek = (seconds: number) => {
    player.currentTime = seconds;
  };
  useEventListener(player, 'playToEnd', () => {
    player.pause();
    seek(0);
  });
  return {
    isPlaying,
    isWaiting: status === 'loading',
    hasFailed: status === 'error',
    currentTime,
    duration: player.duration || 0,
    play: () => player.play(),
    pause: () => player.pause(),
    seek,
    picture: (
      <VideoView
        player={player}
        nativeControls={false}
        contentFit="contain"
        style={{width: '100%', height: '100%'}}
      />
    ),
  };
};
