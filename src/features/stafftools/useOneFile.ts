import type {LocalAttachment} from '@/components/files/pickAttachments';
import {withSystemDialog} from '@/platform/systemDialogs';
import type {PickedFile} from '@/platform/pickedFile';
import {pickDocuments, pickPhotos, takePhoto} from '@/platform/pickFiles';
import {useAppDispatch} from '@/Store/hooks';
import {homework} from '@/Store/slices/homework';

type Source = 'camera' | 'gallery' | 'documents';
type Names = {[From in Source]?: (file: PickedFile, held: number) => string};

const pickers: Record<Source, () => Promise<PickedFile | undefined>> = {
  camera: () => takePhoto({frame: 'whole'}),
  gallery: async () => (await pickPhotos({several: false, frame: 'whole'}))[0],
  documents: async () => (await pickDocuments())[0],
};

/**
 * The actions of an upload box that holds one file, each new one in place of the last. `names` says
 * what a file is called by its source: phones know no name of many photos.
 */
export const useOneFile = (
  files: readonly LocalAttachment[],
  setFiles: (files: LocalAttachment[]) => void,
  names: Names,
) => {
  const dispatch = useAppDispatch();
  const close = () => dispatch(homework.actions.setUploadModalVisible(false));
  const from = (source: Source) => async () => {
    try {
      const picked = await withSystemDialog(pickers[source]);
      if (picked) {
        const {type, size, uri} = picked;
        const name = names[source]?.(picked, files.length) ?? '';
        setFiles([{id: files.length, name, type, size, uri}]);
      }
      close();
    } catch (error) {
      if (source === 'gallery') {
        close();
      }
      throw error;
    }
  };
  return {
    chooseFromCamera: from('camera'),
    chooseFromGallery: from('gallery'),
    documentPick: from('documents'),
  };
};
