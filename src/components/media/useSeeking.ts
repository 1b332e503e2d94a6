import {useRef} from 'react';

import type {Playback} from '@/platform/video';

/** What a `SeekBar` does to a film or a sound: it is silent while the finger moves and then goes on as before. */
export const useSeeking = ({isPlaying, play, pause, seek, currentTime, duration}: Playback) => {
  const wasPlaying = useRef(false);
  return {
    currentTime,
    duration,
    onSlideStart: () => {
      wasPlaying.current = isPlaying;
      pause();
    },
    onSlideCapture: ({seekTime}: {seekTime: number}) => seek(seekTime),
    onSlideComplete: () => {
      if (wasPlaying.current) {
        play();
      }
    },
  };
};
