import {monthNames} from '@/lib/days';
import {isCurrentSession, sessionContext} from '@/services/http/apiClient';
import {fetchImageGalleryy} from '@/services/imageGallery';
import {useAppDispatch} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {gallery} from '@/Store/slices/gallery';

import type {BottomModalProps} from './BottomModal';
import {MonthChoiceModal} from './MonthChoiceModal';
import {ShowAlert} from './ShowAlert';

type MonthFilterModalProps = Pick<BottomModalProps, 'isModalVisible' | 'toggleModal'> & {
  setSelectedMonths: (name: string) => void;
  setSelectedSessions?: (value: string) => void;
  /** Whether the student's albums of the month are fetched into the gallery; a screen that filters its own turns it off. */
  loadsGallery?: boolean;
};

/** Filters by a month's name and loads the image gallery of that month. */
export const MonthFilterModal = ({
  isModalVisible,
  toggleModal,
  setSelectedMonths,
  setSelectedSessions,
  loadsGallery = true,
}: MonthFilterModalProps) => {
  const dispatch = useAppDispatch();
  const {studentprofileid} = useStudent();
  const loadGallery = async (month?: number) => {
    const asked = sessionContext();
    try {
      const reply = await fetchImageGalleryy(studentprofileid, month);
      if (isCurrentSession(asked)) {
        dispatch(gallery.actions.setImageGallery(reply?.data?.gallary_data ?? []));
      }
    } catch {
      dispatch(gallery.actions.setImageGalleryLoading(false));
    }
  };
  const finish = (month?: number) => {
    setSelectedMonths(month ? monthNames[month - 1]! : '');
    setSelectedSessions?.('');
    if (loadsGallery) {
      void loadGallery(month);
    }
    toggleModal();
  };
  return (
    <MonthChoiceModal
      isModalVisible={isModalVisible}
      toggleModal={toggleModal}
      onSelect={month => (month ? finish(month) : ShowAlert('Select you month first'))}
      onReset={() => finish()}
    />
  );
};
