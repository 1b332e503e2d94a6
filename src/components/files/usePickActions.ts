import type {Id} from '@/contract/common';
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
 * a closed camera or gallery leaves it open, unless `closesAnyway`.
 */
export const usePickActions = <T extends {id?: Id}>(
  files: T[],
  setFiles: (files: (T | LocalAttachment)[]) => void,
  closesAnyway = false,
) => {
  const dispatch = useAppDispatch();
  const run = async (pick: (list: T[], setList: typeof setFiles) => Promise<unknown>) => {
    const close = () => dispatch(homework.actions.setUploadModalVisible(false));
    try {
      await pick(files, setFiles);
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
