/*
 * Layers a film's picture, a press area over the whole of it, a middle part and, while the
 * controls show, `corner` and the seek bar. The state of the film comes from `useVideo`;
 * `useSeeking` turns the same state into what `SeekBar` needs. The only state kept here is whether
 * the controls show: a tap flips it, a timer clears it, and each start or stop of the film sets it
 * again.
 */
import {useEffect, useEffectEvent, useState, type ReactNode} from 'react';
import {ActivityIndicator, Pressable, StyleSheet, Text, View} from 'react-native';

import {useIsInFront} from '@/components/states/useIsInFront';
import {overHttps} from '@/lib/requestAddress';
import {useScreenReader} from '@/platform/announce';
import {OpenOutside} from '@/platform/OpenOutside';
import {useVideo} from '@/platform/video';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {SeekBar} from './SeekBar';
import {useSeeking} from './useSeeking';
import {VideoPlayerControls} from './VideoPlayerControls';

/** The core of both video views: film, controls that a tap shows and hides, and `corner` at their top right. */
export const FilmView = ({url, corner}: {url: string; corner: ReactNode}) => {
  const {picture, ...playback} = useVideo(overHttps(url));
  const {isPlaying, isWaiting, hasFailed, play, pause} = playback;
  const seeking = useSeeking(playback);
  // An empty address counts as a failure, as callers pass '' when they have none; the notice then
  // shows instead of a play button.
  const isLost = hasFailed || !url;
  const isInFront = useIsInFront();
  // An effect event calls the `pause` of the latest render, so the effect below can depend on
  // `isInFront` alone.
  const rest = useEffectEvent(pause);
  // Nothing here starts the film again when the screen comes back to the front; that takes a press
  // on Play.
  useEffect(() => {
    if (!isInFront) {
      rest();
    }
  }, [isInFront]);
  const [showControls, setShowControls] = useState(true);
  const [wasPlaying, setWasPlaying] = useState(isPlaying);
  // Setting state while rendering makes React render again at once, before the old controls reach
  // the screen. The comparison ends the loop: after `setWasPlaying` both values are equal.
  if (wasPlaying !== isPlaying) {
    setWasPlaying(isPlaying);
    setShowControls(true);
  }
  const isRead = useScreenReader();
  // While the film runs the controls hide after a moment, but not from users of a screen reader.
  useEffect(() => {
    // `showControls` is a dependency so that controls brought back by a tap get their own 2000 ms.
    // Moving the slider pauses the film, which clears the timer, so the bar doesn't vanish under
    // the finger.
    const timer = isPlaying && !isRead ? setTimeout(() => setShowControls(false), 2000) : undefined;
    return () => clearTimeout(timer);
  }, [isPlaying, isRead, showControls]);
  // Later siblings lie on top, so the press area must come before the middle, the corner and the
  // seek bar, or it would take their touches. The middle covers everything too, but `box-none`
  // lets touches beside its content through to the press area.
  return (
    <View style={styles.film}>
      {picture}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={showControls ? 'Hide controls' : 'Show controls'}
        onPress={() => setShowControls(!showControls)}
        style={[StyleSheet.absoluteFill, showControls && styles.shade]}
      />
      <View style={[StyleSheet.absoluteFill, styles.middle]}>
        {isLost ? (
          <>
            <Text style={styles.notice}>This video could not be played.</Text>
            <OpenOutside address={url} style={styles.outside} />
          </>
        ) : isWaiting ? (
          <ActivityIndicator size="large" color={Colors.white} accessibilityLabel="Loading" />
        ) : (
          showControls && <VideoPlayerControls playing={isPlaying} onPlay={play} onPause={pause} />
        )}
      </View>
      {showControls && (
        <>
          <View style={styles.corner}>{corner}</View>
          {!isLost && (
            <View style={styles.seek}>
              <SeekBar {...seeking} />
            </View>
          )}
        </>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  film: {width: '100%', height: '100%', backgroundColor: Colors.black},
  shade: {backgroundColor: '#000000c4'},
  middle: {alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none'},
  notice: {...texts.body, color: Colors.white, textAlign: 'center'},
  outside: {marginTop: 12, borderRadius: 6},
  corner: {position: 'absolute', top: 16, right: 16},
  seek: {position: 'absolute', left: 12, right: 12, bottom: 10},
});
