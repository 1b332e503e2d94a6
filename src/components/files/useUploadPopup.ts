import {useId} from 'react';

import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {homework} from '@/Store/slices/homework';

/** One store flag opens the upload pop-up of the whole app; beside it stands which box asked for it. */
export const useUploadPopup = () => {
  const box = useId();
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(
    ({homework: {isUploadModalVisible, uploadBox}}) => isUploadModalVisible && uploadBox === box,
  );
  const toggle = () => {
    dispatch(homework.actions.setUploadBox(box));
    dispatch(homework.actions.setUploadModalVisible(!isOpen));
  };
  return {isOpen, toggle};
};
