import {useEventListener} from 'expo';
import {setAudioModeAsync, useAudioPlayer, useAudioPlayerStatus} from 'expo-audio';
import {useEffect, useRef, useState} from 'react';

import type {Playback} from './video';

export type Track = {url: string; title: string; artist: string};

/**
 * A sound that is loaded once and stops for good when its component goes. It can also be played and
 * paused from the lock screen and from the notification.
 */
export const useAudio = ({url, title, artist}: Track): Playback => {
  const player = useAudioPlayer(url || null, {updateInterval: 250});
  const status = useAudioPlayerStatus(player);
  const [failed, setFailed] = useState<string>();
  // Android tells a failure once and then sends a status without it.
  useEventListener(player, 'playbackStatusUpdate', ({error}) => {
    if (error) {
      setFailed(url);
    }
  });
  const isOnLockScreen = useRef(false);
  useEffect(() => {
    // Also with the ring switch off; other apps fall silent meanwhile.
    void setAudioModeAsync({
      playsInSilentMode: true,
      shouldPlayInBackground: true,
      interruptionMode: 'doNotMix',
    });
  }, []);
  useEffect(() => {
    if (status.didJustFinish) {
      player.pause();
      void player.seekTo(0);
    }
  }, [player, status.didJustFinish]);
  const play = () => {
    player.play();
    if (!isOnLockScreen.current) {
      isOnLockScreen.current = true;
      player.setActiveForLockScreen(true, {title, artist});
    }
  };
  return {
    isPlaying: status.playing,
    isWaiting: !status.isLoaded || status.isBuffering,
    hasFailed: failed === url,
    currentTime: status.currentTime,
    duration: status.duration || 0,
    play,
    pause: () => player.pause(),
    seek: seconds => void player.seekTo(seconds),
  };
};
