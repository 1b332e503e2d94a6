import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AttachmentTile} from './AttachmentTile';
import type {LocalAttachment} from './pickAttachments';
import {RemoveButton} from './RemoveButton';
import {useFileViewer} from './useFileViewer';

type Props = {
  files: LocalAttachment[];
  setFiles: (files: LocalAttachment[]) => void;
  /** what stands after the last file, in the same grid */
  children?: ReactNode;
};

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
});
