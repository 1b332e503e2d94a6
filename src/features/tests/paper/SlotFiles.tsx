import {StyleSheet, View} from 'react-native';

import {AttachmentTile} from '@/components/files/AttachmentTile';
import type {LocalAttachment} from '@/components/files/pickAttachments';
import {RemoveButton} from '@/components/files/RemoveButton';
import {UploadAttachmentBox} from '@/components/files/UploadAttachmentBox';
import {useFileViewer} from '@/components/files/useFileViewer';
import {usePickActions} from '@/components/files/usePickActions';
import type {AttachmentSlots} from '@/contract/quiz';

import {isNewFile} from './paperRules';

type Props = {
  slots: AttachmentSlots;
  onPick: (files: LocalAttachment[]) => void;
  onRemove: (slot: string) => void;
  takesDocuments?: boolean;
  /** no place is left */
  isFull?: boolean;
};

/** The files of an answer, two in a row, and a box that takes more. */
export const SlotFiles = ({slots, onPick, onRemove, takesDocuments, isFull}: Props) => {
  const {openFile, viewer} = useFileViewer();
  const pickActions = usePickActions<LocalAttachment>([], onPick);
  return (
    <View style={styles.grid}>
      {Object.entries(slots).map(([slot, file]) => {
        const shown = isNewFile(file)
          ? {name: file.name, url: file.uri, type: file.type}
          : {
              name: file.filename ?? slot,
              url: file.cloud_front_serving_url ?? file.servingUrl ?? '',
              type: file.content_type ?? '',
            };
        return (
          <View key={slot} style={styles.cell}>
            <AttachmentTile
              fileName={shown.name}
              bannerSource={shown.url}
              content_type={shown.type}
              onPress={() => void openFile(shown)}
            />
            <RemoveButton name={shown.name} onPress={() => onRemove(slot)} />
          </View>
        );
      })}
      {!isFull && (
        <View style={styles.cell}>
          <UploadAttachmentBox
            title="Upload Attachment"
            showDocumentAttachment={takesDocuments}
            {...pickActions}
          />
        </View>
      )}
      {viewer}
    </View>
  );
};

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -6},
  cell: {width: '50%', padding: 6},
});
