/*
 * Tells which addresses are documents to be opened outside the page, and offers a button that
 * hands such a file to viewFile under a name made from its title.
 */
import {useState} from 'react';
import {ActivityIndicator, Image, Platform, StyleSheet, View} from 'react-native';

import {endingOf} from '@/components/files/downloadFiles';
import {placeholderPicture, typeOfName} from '@/components/files/fileTypes';
import {fileNameOfTitle} from '@/components/files/safeFileName';
import {viewFile} from '@/components/files/viewFile';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {Colors} from '@/styling/variables';

/**
 * The dot makes the bare ending look like a file name, "pdf" becoming ".pdf". In isNoPage the
 * pattern takes types that begin with application, or that have csv anywhere, such as text/csv.
 */
const typeOf = (address: string) => typeOfName(`.${endingOf(address)}`);

/** Android shows a document as a white page, and saves a copy each time. */
export const isNoPage = (address: string) =>
  Platform.OS === 'android' && /^application|csv/.test(typeOf(address));

/** A resource that another app opens. */
export const ResourceFile = ({title, address}: {title: string; address: string}) => {
  // While this is true the spinner replaces the button, so a second press can't start another
  // viewFile.
  const [isOpening, setIsOpening] = useState(false);
  const open = async () => {
    setIsOpening(true);
    await viewFile(`${fileNameOfTitle(title)}.${endingOf(address)}`, address);
    setIsOpening(false);
  };
  return (
    <View style={styles.page}>
      <Image
        source={placeholderPicture(typeOf(address))}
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
    </View>
  );
};

/**
 * The minimum height keeps the picture from jumping when button and spinner change places.
 */
const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16},
  kind: {width: 120, height: 120},
  action: {minHeight: 44, justifyContent: 'center'},
});
