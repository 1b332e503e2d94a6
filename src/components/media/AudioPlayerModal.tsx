/*
 * Shows a popup that plays one audio address, with a play button, a seek bar and the name. The
 * popup decides by the address whether there is a player or a notice, and the player decides by
 * its playback whether to show controls or an error. Button and bar share one `playback`, so both
 * follow the same sound.
 */
import {StyleSheet, Text, View} from 'react-native';

import {CloseButton} from '@/components/popups/CloseButton';
import {PopupLayer} from '@/components/popups/PopupLayer';
import {overHttps} from '@/lib/requestAddress';
import {useAudio} from '@/platform/audio';
import {OpenOutside} from '@/platform/OpenOutside';
import type {Playback} from '@/platform/video';
import {veilColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import type {PlayerProps} from './fileRef';
import {SeekBar} from './SeekBar';
import {useSeeking} from './useSeeking';
import {VideoPlayerControls} from './VideoPlayerControls';

/** Where the sound is, on a white card. */
const AudioSeekSlider = ({playback}: {playback: Playback}) => (
  <SeekBar {...useSeeking(playback)} color="#7b8ba0" />
);

/**
 * Being a component of its own, it calls `useAudio` only when there is an address; a hook can't
 * stand under a condition inside `AudioPlayerModal`.
 */
const Player = ({url, name}: {url: string; name: string}) => {
  // The sound is fetched from the address as `overHttps` returns it, while `OpenOutside` gets the
  // address as it came.
  const playback = useAudio({url: overHttps(url), title: name, artist: 'Tavlora'});
  if (playback.hasFailed) {
    return (
      <>
        <Text style={styles.text}>This audio could not be played.</Text>
        <OpenOutside address={url} />
      </>
    );
  }
  // `useSeeking` runs inside `AudioSeekSlider`, which is mounted only in this branch. Called here,
  // after the early return, it would change the order of hooks as soon as playback fails.
  return (
    <>
      <View style={styles.disc}>
        <VideoPlayerControls
          playing={playback.isPlaying}
          onPlay={playback.play}
          onPause={playback.pause}
          size={28}
        />
      </View>
      <AudioSeekSlider playback={playback} />
      <Text numberOfLines={2} style={styles.text}>
        {name}
      </Text>
    </>
  );
};

/** Plays an audio address. It falls silent when it closes or when its screen goes. */
export const AudioPlayerModal = ({isModalVisible, toggleModal, data}: PlayerProps) => (
  <PopupLayer visible={isModalVisible} label={data?.name || 'Audio'} onClose={toggleModal}>
    <CloseButton onPress={toggleModal} style={styles.close} />
    <View style={styles.card}>
      {data?.url ? (
        <Player url={data.url} name={data.name ?? ''} />
      ) : (
        <Text style={styles.text}>No Audio Available</Text>
      )}
    </View>
  </PopupLayer>
);

/**
 * The disc is a circle because its radius of 32 is half its side of 64; whoever changes one must
 * change the other.
 */
const styles = StyleSheet.create({
  close: {
    alignSelf: 'flex-end',
    marginRight: 20,
    marginBottom: 10,
    backgroundColor: veilColours.white,
  },
  card: {
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    padding: 24,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  disc: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 32,
    backgroundColor: Colors.primary,
  },
  text: {...texts.body, textAlign: 'center'},
});
