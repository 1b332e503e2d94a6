import {ShowAlert} from '@/components/popups/ShowAlert';
import {wentWrong} from '@/lib/failureText';
import type {PickedFile} from '@/platform/pickedFile';
import {pickDocuments, takePhoto} from '@/platform/pickFiles';
import {withSystemDialog} from '@/platform/systemDialogs';

import {handOver} from './uploadFiles';

const camera = {frame: {width: 300, height: 400}, quality: 0.5};

const anyFile = async () => (await pickDocuments())[0]!;

/**
 * The three ways to choose the one file of a comment. The sheet closes after a choice; then the preview
 * opens, unless the file could not be handed to it: it would show another one.
 */
export const pickActions = (closeSheet: () => void, openPreview: () => void) => {
  const from = (pick: () => Promise<PickedFile>) => async () => {
    let file: PickedFile;
    try {
      file = await withSystemDialog(pick);
    } catch (failure) {
      ShowAlert((failure as Error).message);
      return;
    }
    closeSheet();
    try {
      await handOver([{...file, id: 0, name: file.name || 'file_1'}]);
    } catch {
      ShowAlert(wentWrong);
      return;
    }
    openPreview();
  };
  return {
    chooseFromCamera: from(() => takePhoto(camera)),
    chooseFromGallery: from(anyFile),
    documentPick: from(anyFile),
  };
};
