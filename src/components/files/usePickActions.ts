import type {Id, ServerAttachment} from '@/contract/common';
import type {GalleryOptions} from '@/platform/pickedFile';
import {useAppDispatch} from '@/Store/hooks';
import {homework} from '@/Store/slices/homework';

import {
  pickFromCamera,
  pickFromDocument,
  pickFromGallery,
  type LocalAttachment,
} from './pickAttachments';

/**
 * The three actions of an upload box that fills a list. Its pop-up closes after a pick;
 * a closed camera or gallery leaves it open, unless `closesAnyway`. `several: false` picks one photo
 * at a time, `frame` says how it is cut; a form that keeps one only takes the last of the list.
 */
export const usePickActions = <T extends {id?: Id} | ServerAttachment>(
  files: T[],
  setFiles: (files: (T | LocalAttachment)[]) => void,
  {closesAnyway = false, ...photos}: GalleryOptions & {closesAnyway?: boolean} = {},
) => {
  const dispatch = useAppDispatch();
  const run = async (
    pick: (list: T[], setList: typeof setFiles, photos: GalleryOptions) => Promise<unknown>,
  ) => {
    const close = () => dispatch(homework.actions.setUploadModalVisible(false));
    try {
      await pick(files, setFiles, photos);
      close();
    } catch (error) {
      if (closesAnyway) {
        close();
      }
      throw error;
    }
  };
  return {
    documentPick: () => run(pickFromDocument),
    chooseFromCamera: () => run(pickFromCamera),
    chooseFromGallery: () => run(pickFromGallery),
  };
};
