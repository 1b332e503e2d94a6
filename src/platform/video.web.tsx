import {useEffect, useState, type ReactNode} from 'react';

import type {Playback} from './video';

const still = {isPlaying: false, isWaiting: false, hasFailed: false, currentTime: 0, duration: 0};
const events = 'timeupdate durationchange play pause waiting canplay playing seeked error'.split(
  ' ',
);

const readState = (element: HTMLMediaElement) => ({
  isPlaying: !element.paused,
  isWaiting: !element.paused && element.readyState < 3 && !element.error,
  hasFailed: !!element.error,
  currentTime: element.currentTime,
  duration: Number.isFinite(element.duration) ? element.duration : 0,
});

/** The browser's own player, stopped and emptied when its component goes. */
export const useMediaElement = (kind: 'video' | 'audio', url: string, startsItself: boolean) => {
  const [element] = useState(() => document.createElement(kind));
  const [state, setState] = useState(still);
  // A browser refuses to start sound that nobody asked for; then the play button is there.
  const play = () => void element.play().catch(() => setState(readState(element)));
  const seek = (seconds: number) => {
    element.currentTime = seconds;
  };
  useEffect(() => {
    const follow = () => setState(readState(element));
    const rewind = () => {
      element.currentTime = 0;
    };
    events.forEach(event => element.addEventListener(event, follow));
    element.addEventListener('ended', rewind);
    element.setAttribute('playsinline', '');
    if (url) {
      element.src = url;
    }
    if (url && startsItself) {
      element.play().catch(follow);
    }
    return () => {
      events.forEach(event => element.removeEventListener(event, follow));
      element.removeEventListener('ended', rewind);
      element.pause();
      element.removeAttribute('src');
      element.load();
    };
  }, [element, url, startsItself]);
  return {
    element,
    playback: {...state, play, pause: () => element.pause(), seek} satisfies Playback,
  };
};

export const useVideo = (url: string): Playback & {picture: ReactNode} => {
  const {element, playback} = useMediaElement('video', url, true);
  const attach = (place: HTMLDivElement | null) => {
    element.style.cssText = 'width:100%;height:100%;object-fit:contain';
    place?.append(element);
  };
  return {...playback, picture: <div ref={attach} style={{width: '100%', height: '100%'}} />};
};
