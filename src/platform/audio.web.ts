/*
 * Plays a track through useMediaElement and gives its title and artist to the browser's media
 * session.
 */
import {useEffect} from 'react';

import type {Track} from './audio';
import {useMediaElement} from './video.web';

export const useAudio = ({url, title, artist}: Track) => {
  useEffect(() => {
    // Without a media session the sound still plays, just unnamed.
    if (!navigator.mediaSession) {
      return;
    }
    navigator.mediaSession.metadata = new MediaMetadata({title, artist});
    return () => {
      navigator.mediaSession.metadata = null;
    };
  }, [title, artist]);
  return useMediaElement('audio', url, false).playback;
};
