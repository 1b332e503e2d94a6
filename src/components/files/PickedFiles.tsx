import type {ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {Colors} from '@/styling/variables';

import {AttachmentTile} from './AttachmentTile';
import type {LocalAttachment} from './pickAttachments';
import {useFileViewer} from './useFileViewer';

type Props = {
  files: LocalAttachment[];
  setFiles: (files: LocalAttachment[]) => void;
  /** what stands after the last file, in the same grid */
  children?: ReactNode;
};

const RemoveButton = ({name, onPress}: {name: string; onPress: () => void}) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={`Remove ${name}`}
    hitSlop={10}
    onPress={onPress}
    style={({pressed}) => [styles.remove, pressed && styles.pressed]}
  >
    <View style={[styles.bar, {transform: [{rotate: '45deg'}]}]} />
    <View style={[styles.bar, {transform: [{rotate: '-45deg'}]}]} />
  </Pressable>
);

/** The files a user has picked, two in a row: a tap opens one from the phone, the cross takes it out. */
export const PickedFiles = ({files, setFiles, children}: Props) => {
  const {openFile, viewer} = useFileViewer();
  return (
    <View style={styles.grid}>
      {files.map(file => (
        <View key={file.id} style={styles.cell}>
          <AttachmentTile
            fileName={file.name}
            bannerSource={{uri: file.uri}}
            content_type={file.type}
            onPress={() => void openFile({name: file.name, url: file.uri, type: file.type})}
          />
          <RemoveButton
            name={file.name}
            onPress={() => setFiles(files.filter(({id}) => id !== file.id))}
          />
        </View>
      ))}
      {children && <View style={styles.cell}>{children}</View>}
      {viewer}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6},
  cell: {width: '50%', padding: 6},
  remove: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: Colors.white,
    backgroundColor: Colors.error,
  },
  pressed: {backgroundColor: '#B91414'},
  bar: {position: 'absolute', width: 10, height: 2, borderRadius: 1, backgroundColor: Colors.white},
});
