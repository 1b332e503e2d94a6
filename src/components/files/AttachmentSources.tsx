import {useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import cameraPicture from '@/Assets/Images/openCamera.png';
import docsPicture from '@/Assets/Images/openDocs.png';
import galleryPicture from '@/Assets/Images/openGallery.png';
import {showDialog} from '@/platform/alert';
import {debugLog} from '@/platform/debugLog';
import {handlePermissions} from '@/platform/permissions';
import {PickCancelled} from '@/platform/pickedFile';
import {texts} from '@/styling/texts';

import {IconCard} from './IconCard';
import {notOpened} from './pickAttachments';

type Action = () => unknown;

const usual = {heading: 'Choose From:', camera: 'Click a Photo', gallery: 'Open Gallery'};

export type SourceActions = {
  documentPick?: Action;
  chooseFromCamera?: Action;
  chooseFromGallery?: Action;
  /** a screen's own, in place of the usual ones */
  words?: Partial<typeof usual>;
};

/** Asked once, when the screen with the sheet first renders, not each time the sheet opens. */
export const usePickPermissions = () => useEffect(() => void handlePermissions(), []);

/**
 * A camera or gallery that the user closes fails its action; the sheet then simply stays open. One that
 * the phone does not open has to be told.
 */
const started = (action?: Action) => async () => {
  try {
    await action?.();
  } catch (error) {
    debugLog('pick', error);
    if (!(error instanceof PickCancelled)) {
      showDialog({message: notOpened});
    }
  }
};

/** What every "Choose From:" sheet holds. */
export const AttachmentSources = ({
  documentPick,
  chooseFromCamera,
  chooseFromGallery,
  showDocumentAttachment,
  words,
}: SourceActions & {showDocumentAttachment?: boolean}) => {
  const {heading, camera, gallery} = {...usual, ...words};
  return (
    <View style={styles.sources}>
      <Text accessibilityRole="header" style={styles.heading}>
        {heading}
      </Text>
      <View style={styles.row}>
        <IconCard
          iconSource={cameraPicture}
          cardName={camera}
          onPress={started(chooseFromCamera)}
        />
        <IconCard
          iconSource={galleryPicture}
          cardName={gallery}
          onPress={started(chooseFromGallery)}
        />
        {showDocumentAttachment && (
          <IconCard iconSource={docsPicture} cardName="Open Docs" onPress={started(documentPick)} />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  sources: {flexGrow: 1, paddingHorizontal: 20, paddingBottom: 30},
  heading: {...texts.title, marginBottom: 20},
  // centred in a tall sheet; the badges stand level, although some names take two lines
  row: {flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center'},
});
