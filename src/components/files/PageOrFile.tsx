import {useState} from 'react';
import {ActivityIndicator, Image, Platform, StyleSheet, View} from 'react-native';

import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {OpenOutside} from '@/platform/OpenOutside';
import {WebPage, type WebPageProps} from '@/platform/WebPage';
import {Colors} from '@/styling/variables';

import {endingOf, typeOfAddress} from './downloadFiles';
import {placeholderPicture} from './fileTypes';
import {fileNameOfTitle} from './safeFileName';
import {viewFile} from './viewFile';

/** Android's web view shows a document as a white page, and saves a copy each time. */
export const isNoPage = (address: string) =>
  Platform.OS === 'android' && /^application|csv/.test(typeOfAddress(address));

/** A document that another app opens, or the browser where there is none. */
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

/** A `WebPage` whose address may be a document's. */
export const PageOrFile = (props: WebPageProps) =>
  isNoPage(props.address) ? <OpenFile {...props} /> : <WebPage {...props} />;

const styles = StyleSheet.create({
  page: {alignItems: 'center', justifyContent: 'center', gap: 16},
  kind: {width: 120, height: 120},
  action: {minHeight: 44, justifyContent: 'center'},
});
