/*
 * Shows the files of an answer as tiles that open in a viewer and can be removed, followed by a
 * box for adding more. The files belong to the caller: `useSlots` hands a filled set to `onFill`,
 * a removal only names its slot to `onRemove`, and the new `slots` come back as props.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {AttachmentTile} from '@/components/files/AttachmentTile';
import {RemoveButton} from '@/components/files/RemoveButton';
import {UploadAttachmentBox} from '@/components/files/UploadAttachmentBox';
import {useFileViewer} from '@/components/files/useFileViewer';
import type {AttachmentSlots} from '@/contract/quiz';

import {isNewFile} from './paperRules';
import {useSlots} from './useSlots';

type Props = {
  slots: AttachmentSlots;
  max: number;
  onFill: (filled: AttachmentSlots) => void;
  /**
   * Gets the slot's name, such as 'image_2', not a position in the grid.
   */
  onRemove: (slot: string) => void;
  takesDocuments?: boolean;
  /** the box goes when no place is left */
  hidesFullBox?: boolean;
  /** what stands under a file */
  noteOf?: (slot: string) => ReactNode;
};

/**
 * Either a file just picked on the phone or one the school already holds; `isNewFile` tells them
 * apart.
 */
type File = AttachmentSlots[string];

/**
 * Brings both kinds into one shape for tile and viewer. A new file is shown from its local uri, a
 * stored one from the first address that is not null or undefined. A stored file without a name is
 * called by its slot.
 */
const shownFile = (slot: string, file: File) =>
  isNewFile(file)
    ? {name: file.name, url: file.uri, type: file.type}
    : {
        name: file.filename ?? slot,
        url: file.cloud_front_serving_url ?? file.servingUrl ?? '',
        type: file.content_type ?? '',
      };

/** The files of an answer, two in a row, and a box that takes more. */
export const SlotFiles = ({
  slots,
  max,
  onFill,
  onRemove,
  takesDocuments,
  hidesFullBox,
  noteOf,
}: Props) => {
  // `viewer` has to be rendered below, or `openFile` would have nowhere to show the file.
  const {openFile, viewer} = useFileViewer();
  const {pickActions, isFull} = useSlots(max, slots, onFill);
  return (
    <View style={styles.grid}>
      {Object.entries(slots).map(([slot, held]) => {
        const file = shownFile(slot, held);
        // Keyed by slot, so removing 'image_2' leaves the tiles of 'image_1' and 'image_3' as they
        // are.
        return (
          <View key={slot} style={styles.cell}>
            <AttachmentTile
              fileName={file.name}
              bannerSource={file.url}
              content_type={file.type}
              onPress={() => void openFile(file)}
            />
            <RemoveButton name={file.name} onPress={() => onRemove(slot)} />
            {noteOf?.(slot)}
          </View>
        );
      })}
      {!(hidesFullBox && isFull) && (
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
