import {StyleSheet, View} from 'react-native';

import {readStoredFiles, type FileAddress} from '@/lib/readStoredFiles';

import {AttachmentTile} from './AttachmentTile';
import {useFileViewer} from './useFileViewer';

/**
 * The files that a record carries, two in a row: a tap opens one. `files` is what the server sent, a
 * list or its JSON text; without files it renders nothing. Of two addresses it takes `address`.
 */
export const StoredFiles = ({files, address}: {files: unknown; address?: FileAddress}) => {
  const {openFile, opening, viewer} = useFileViewer();
  const stored = readStoredFiles(files, address);
  return (
    stored.length > 0 && (
      <View style={styles.grid}>
        {stored.map((file, at) => (
          <View key={at} style={styles.cell}>
            <AttachmentTile
              fileName={file.name}
              bannerSource={file.url}
              content_type={file.type}
              isOpening={opening === file.url}
              onPress={() => void openFile(file)}
            />
          </View>
        ))}
        {viewer}
      </View>
    )
  );
};

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6},
  cell: {width: '50%', padding: 6},
});
