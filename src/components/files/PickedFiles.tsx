import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import type {ServerAttachment} from '@/contract/common';
import {readStoredFiles, type StoredFile} from '@/lib/readStoredFiles';

import {AttachmentTile} from './AttachmentTile';
import type {LocalAttachment} from './pickAttachments';
import {RemoveButton} from './RemoveButton';
import {useFileViewer} from './useFileViewer';

type Props<File> = {
  files: readonly File[];
  setFiles: (files: File[]) => void;
  /** which files have a cross; without it all */
  mayRemove?: (file: File) => boolean;
  /** what stands under a file */
  noteOf?: (file: File) => ReactNode;
  /** what stands after the last file, in the same grid */
  children?: ReactNode;
};

type AnyFile = Omit<LocalAttachment, 'id'> | ServerAttachment;

const shown = (file: AnyFile): StoredFile | undefined =>
  'uri' in file ? {name: file.name, url: file.uri, type: file.type} : readStoredFiles(file)[0];

/** The files of a form, picked or stored, two in a row: a tap opens one, the cross takes it out. */
export const PickedFiles = <File extends AnyFile>({
  files,
  setFiles,
  mayRemove = () => true,
  noteOf,
  children,
}: Props<File>) => {
  const {openFile, viewer} = useFileViewer();
  return (
    <View style={styles.grid}>
      {files.map((file, at) => {
        const {name, url, type} = shown(file) ?? {name: '', url: '', type: ''};
        return (
          <View key={url || at} style={styles.cell}>
            <AttachmentTile
              fileName={name}
              bannerSource={{uri: url}}
              content_type={type}
              onPress={() => void openFile({name, url, type})}
            />
            {mayRemove(file) && (
              <RemoveButton
                name={name}
                onPress={() => setFiles(files.filter(each => each !== file))}
              />
            )}
            {noteOf?.(file)}
          </View>
        );
      })}
      {children && <View style={styles.cell}>{children}</View>}
      {viewer}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6},
  cell: {width: '50%', padding: 6},
});
