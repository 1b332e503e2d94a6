import type {Id, ServerAttachment} from '@/contract/common';
import {useAppDispatch} from '@/Store/hooks';
import {homework} from '@/Store/slices/homework';

import {
  pickFromCamera,
  pickFromDocument,
  pickFromGallery,
  type LocalAttachment,
  type PhotoOptions,
} from './pickAttachments';

export type PickOptions = PhotoOptions & {staysAfterPhoto?: boolean};

/**
 * The three actions of an upload box that fills a list. Its pop-up closes after a pick;
 * a closed camera or gallery leaves it open, and so does a photo of the camera with `staysAfterPhoto`:
 * the next one can follow. `several: false` picks one photo at a time, `frame` says how it is cut; a form
 * that keeps one only takes the last of the list.
 */
export const usePickActions = <T extends {id?: Id} | ServerAttachment>(
  files: T[],
  setFiles: (files: (T | LocalAttachment)[]) => void,
  {staysAfterPhoto = false, ...photos}: PickOptions = {},
) => {
  const dispatch = useAppDispatch();
  const run = async (
    pick: (list: T[], setList: typeof setFiles, photos: PhotoOptions) => Promise<unknown>,
  ) => {
    await pick(files, setFiles, photos);
    if (!(staysAfterPhoto && pick === pickFromCamera)) {
      dispatch(homework.actions.setUploadModalVisible(false));
    }
  };
  return {
    documentPick: () => run(pickFromDocument),
    chooseFromCamera: () => run(pickFromCamera),
    chooseFromGallery: () => run(pickFromGallery),
  };
};
