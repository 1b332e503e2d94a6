/*
 * Opens a video address in a full-screen pop-up and picks the player by the address. The address
 * is completed first; if a YouTube id is found in it, a web page shows it, otherwise `VideoPlayer`
 * gets it together with the rest of `data`. The pop-up keeps no state: closing goes through the
 * owner's `toggleModal`.
 */
import {Platform, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CloseButton} from '@/components/popups/CloseButton';
import {PopupLayer} from '@/components/popups/PopupLayer';
import {wholeAddress} from '@/lib/wholeAddress';
import {youTubeId} from '@/lib/youTube';
import {WebPage} from '@/platform/WebPage';
import {veilColours} from '@/styling/colours';
import {hpx, wpx} from '@/styling/responsive';
import {Colors} from '@/styling/variables';

import type {PlayerProps} from './fileRef';
import {VideoPlayer} from './VideoPlayer';

/** YouTube lets its pages be framed only at the address of its player. */
const framedAddress = (url: string, id: string) =>
  Platform.OS === 'web' ? `https://www.youtube.com/embed/${id}?playsinline=1` : url;

/** Plays a video address; a YouTube link opens as the page it is. */
export const MediaPlayerModal = ({isModalVisible, toggleModal, data}: PlayerProps) => {
  const {top, right} = useSafeAreaInsets();
  const url = wholeAddress(data?.url);
  const film = youTubeId(url);
  return (
    <PopupLayer
      visible={isModalVisible}
      label={data?.name || 'Video'}
      backdrop={Colors.black}
      isFullScreen
      onClose={toggleModal}
    >
      <View style={styles.room}>
        {film ? (
          <WebPage
            address={framedAddress(url, film)}
            title={data?.name || 'YouTube'}
            style={styles.page}
          />
        ) : (
          <VideoPlayer data={{...data, url}} toggleModal={toggleModal} />
        )}
      </View>
      <CloseButton
        onPress={toggleModal}
        style={[styles.close, {top: top + 16, right: right + 16}]}
      />
    </PopupLayer>
  );
};

/**
 * In a browser the frame holds just the player, so its height is 0.5625 of its width, which is
 * 16:9; elsewhere the whole page shows and needs more height.
 */
const styles = StyleSheet.create({
  room: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  page: {
    width: wpx(350),
    height: Platform.OS === 'web' ? wpx(350) * 0.5625 : hpx(700),
    borderRadius: 12,
    backgroundColor: Colors.black,
  },
  close: {position: 'absolute', backgroundColor: veilColours.white},
});
