import {LoadingModal} from '@/components/states/LoadingModal';
import {useAppSelector} from '@/Store/hooks';

/** Covers a screen while `shareAsPdf` makes its file. */
export const SharingModal = () => (
  <LoadingModal isModalVisible={useAppSelector(state => state.circulars.isShareDownloading)} />
);
