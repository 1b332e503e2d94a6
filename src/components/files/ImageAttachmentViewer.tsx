import {Image} from 'expo-image';
import {useState} from 'react';
import {ActivityIndicator, Platform, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import closeIcon from '@/Assets/Images/cancel-white.png';
import downloadIcon from '@/Assets/Images/DownloadHeader.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {PopupLayer} from '@/components/popups/PopupLayer';
import type {StoredFile} from '@/lib/readStoredFiles';
import {overHttps} from '@/lib/requestAddress';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {downloadOrOpen} from './downloadOrOpen';
import {ZoomView} from './ZoomView';

type Props = {
  isModalVisible: boolean;
  toggleModal: () => void;
  fileName?: string;
  /** the picture's address, or a packaged picture */
  attachmentDocs?: string | number;
};

const Picture = ({fileName, attachmentDocs = ''}: Props) => {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed' || !attachmentDocs) {
    return (
      <View style={styles.notice}>
        <Text style={styles.text}>The picture could not be loaded.</Text>
        <PrimaryButton buttonTitle="Try again" onPress={() => setState('loading')} />
      </View>
    );
  }
  return (
    <ZoomView>
      <View style={Platform.OS === 'web' ? styles.room : styles.doubled}>
        <Image
          source={overHttps(attachmentDocs)}
          contentFit="contain"
          accessibilityLabel={fileName}
          onLoad={() => setState('shown')}
          onError={() => setState('failed')}
          style={styles.picture}
        />
      </View>
      {state === 'loading' && (
        <View style={[StyleSheet.absoluteFill, styles.notice]}>
          <ActivityIndicator size="large" color={Colors.white} accessibilityLabel="Loading" />
        </View>
      )}
    </ZoomView>
  );
};

/** One picture over the whole screen, to zoom into and to download. */
export const ImageAttachmentViewer = (props: Props) => {
  const {isModalVisible, toggleModal, fileName = '', attachmentDocs = ''} = props;
  const {top, bottom} = useSafeAreaInsets();
  const [isBusy, setIsBusy] = useState(false);
  const address = String(attachmentDocs);
  // A picked picture lies on the phone already.
  const isStored = /^https?:/i.test(address);
  const download = async () => {
    setIsBusy(true);
    await downloadOrOpen(fileName, address);
    setIsBusy(false);
  };
  return (
    <PopupLayer
      visible={isModalVisible}
      label={fileName || 'Picture'}
      backdrop="#0b1726"
      isFullScreen
      onClose={toggleModal}
    >
      <View style={[styles.header, {paddingTop: top + 10}]}>
        <PictureButton name="Close" source={closeIcon} size={20} onPress={toggleModal} />
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {fileName}
        </Text>
        {isBusy ? (
          <ActivityIndicator color={Colors.white} accessibilityLabel="Downloading" />
        ) : (
          isStored && <PictureButton name="Download" source={downloadIcon} onPress={download} />
        )}
      </View>
      <View style={[styles.room, {paddingBottom: bottom}]}>
        <Picture key={attachmentDocs} {...props} />
      </View>
    </PopupLayer>
  );
};

/** The same for a file of `useFileViewer`. */
export const PictureViewer = ({data, ...frame}: Omit<Props, 'fileName'> & {data: StoredFile}) => (
  <ImageAttachmentViewer {...frame} fileName={data.name} attachmentDocs={data.url} />
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    paddingBottom: 10,
    paddingHorizontal: 20,
    minHeight: 60,
    backgroundColor: Colors.darkBlue,
  },
  name: {...texts.heading, flex: 1, color: Colors.white},
  room: {flex: 1},
  // Phones decode a picture for the size of its view: laid out twice as large, it stays sharp when zoomed.
  doubled: {
    position: 'absolute',
    top: '-50%',
    left: '-50%',
    width: '200%',
    height: '200%',
    transform: [{scale: 0.5}],
  },
  picture: {flex: 1},
  notice: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16},
  text: {...texts.body, color: Colors.white},
});
