/*
 * Lists the files of a record in a sheet that slides in from BottomModal. The stored data,
 * whatever its form, is first read into entries with name, address and type; the title counts them
 * and each becomes a row. A tap passes name and address to one of two openers, chosen by where the
 * files come from.
 */
import {Image} from 'expo-image';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import downloadIcon from '@/Assets/Images/DownloadHeader.png';
import {BottomModal, type BottomModalProps} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {downloadWithNotice} from './downloadFile';
import {downloadAndOpen, downloadOrOpen} from './downloadOrOpen';
import {placeholderPicture} from './fileTypes';

/**
 * Visibility stays with the caller: both inherited props go straight on to the BottomModal.
 */
type Props = Pick<BottomModalProps, 'isModalVisible' | 'toggleModal'> & {
  /** a list of stored files, or of meal menus, or its JSON text */
  data: unknown;
  /**
   * Changes only which opener a tap uses; reading and showing the files stay the same.
   */
  isfromMealMenu?: boolean;
};

/** The files of one record: a tap downloads one and opens it. */
export const AttachmentListModal = ({data, isfromMealMenu, ...frame}: Props) => {
  // The second argument names the field `cloud_front_serving_url` for the reader. The count in the
  // title is that of the entries read, so it agrees with the rows.
  const files = readStoredFiles(data, 'cloud_front_serving_url');
  // Both openers are called alike, with downloadWithNotice as the way to download.
  const open = isfromMealMenu ? downloadAndOpen : downloadOrOpen;
  const title = `${files.length} ${files.length === 1 ? 'Attachment' : 'Attachments'}`;
  return (
    <BottomModal {...frame} isCrossButtonActive label={title}>
      <HangingCard>
        <View style={styles.head}>
          <PopupHeading>{title}</PopupHeading>
        </View>
        {files.map(({name, url, type}, at) => (
          <Pressable
            key={at}
            accessibilityRole="button"
            accessibilityLabel={`Download ${name}`}
            onPress={() => void open(name, url, downloadWithNotice)}
            style={({pressed}) => [styles.row, pressed && styles.pressed]}
          >
            <Image source={placeholderPicture(type)} style={styles.kind} />
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
            <Image source={downloadIcon} tintColor={Colors.primary} style={styles.download} />
          </Pressable>
        ))}
        <View style={styles.foot} />
      </HangingCard>
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  head: {paddingTop: 20, paddingHorizontal: 20},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  pressed: {backgroundColor: Colors.tint},
  kind: {width: 30, height: 30},
  name: {...texts.body, flex: 1},
  download: {width: 22, height: 22},
  foot: {height: 12},
});
