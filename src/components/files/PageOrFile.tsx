import {useState} from 'react';
import {ActivityIndicator, Image, Platform, StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {fileNameOfTitle} from '@/lib/safeFileName';
import {OpenOutside} from '@/platform/OpenOutside';
import {WebPage, type WebPageProps} from '@/platform/WebPage';
import {Colors} from '@/styling/variables';

import {endingOf, typeOfAddress} from './downloadFiles';
import {placeholderPicture} from './fileTypes';
import {viewFile} from './viewFile';

/**
 * Android's web view shows a document as a white page, and saves a copy each time. An iPhone's never tells
 * that it has loaded an archive, a film or a sound.
 */
const files: Partial<Record<typeof Platform.OS, RegExp>> = {
  android: /^application|csv/,
  ios: /zip|^(video|audio)/,
};

export const isNoPage = (address: string) =>
  files[Platform.OS]?.test(typeOfAddress(address)) ?? false;

/** A file that another app opens, or the browser where there is none. */
const OpenFile = ({address, title, style}: WebPageProps) => {
  const [isOpening, setIsOpening] = useState(false);
  const open = async () => {
    setIsOpening(true);
    await viewFile(`${fileNameOfTitle(title)}.${endingOf(address)}`, address);
    setIsOpening(false);
  };
  return (
    <View style={[style, styles.page]}>
      <Image
        source={placeholderPicture(typeOfAddress(address))}
        resizeMode="contain"
        style={styles.kind}
      />
      <View style={styles.action}>
        {isOpening ? (
          <ActivityIndicator size="large" color={Colors.primary} accessibilityLabel="Opening" />
        ) : (
          <PrimaryButton buttonTitle="Open File" onPress={() => void open()} />
        )}
      </View>
      <OpenOutside address={address} />
    </View>
  );
};

/** A `WebPage` whose address may be a file's. */
export const PageOrFile = (props: WebPageProps) =>
  isNoPage(props.address) ? <OpenFile {...props} /> : <WebPage {...props} />;

const styles = StyleSheet.create({
  page: {alignItems: 'center', justifyContent: 'center', gap: 16},
  kind: {width: 120, height: 120},
  action: {minHeight: 44, justifyContent: 'center'},
});
