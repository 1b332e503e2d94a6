import {useState} from 'react';
import {View} from 'react-native';

import noComplaints from '@/Assets/Images/complaintNoDataFound.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {TabRow} from '@/components/lists/TabRow';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {ListBody} from '@/components/states/ListBody';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import type {Id} from '@/contract/common';
import type {ComplaintRegister} from '@/contract/stafftools';
import {wentWrong} from '@/lib/failureText';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {teacherComplaints} from '@/Store/recorded';
import {complaintData} from '@/Store/slices/complaintData';
import {globalStyles} from '@/styling/shared';

import {ComplaintCard} from './ComplaintCard';
import {complaintsIn, complaintTabs} from './complaintFacts';
import {ComplaintMonthModal} from './ComplaintMonthModal';
import {complaintList} from './complaintService';
import {useComplaintDeletion, whenOnline} from './useComplaintDeletion';

/** The register of what is broken or missing in the school's buildings. */
export default function TeacherComplaint({navigation}: ScreenProps<'TeacherComplaint'>) {
  const list = useStoredList({
    request: complaintList,
    rowsOf: reply => reply.data?.complaint_register_array,
    stored: teacherComplaints,
    store: complaintData.actions.setTeacherComplaint,
  });
  // New ones come with it, also one whose answer got lost, and what a colleague has resolved meanwhile.
  useReturn(wasSent => void list.reload({isQuiet: !wasSent}));
  const [tab, setTab] = useState(0);
  const [month, setMonth] = useState('');
  const [isChoosingMonth, setIsChoosingMonth] = useState(false);
  const {search, line} = useSearchLine();
  const [menuOf, setMenuOf] = useState<Id>();
  const [file, setFile] = useState<ComplaintRegister['filepath']>();
  const deletion = useComplaintDeletion(() => void list.reload({isQuiet: true}));

  /** A row of an older list would bring its old texts back: what the school has now is edited. */
  const [isOpening, setIsOpening] = useState(false);
  const edit = async (id: Id) => {
    setIsOpening(true);
    const reply = await list.reload({isQuiet: true});
    setIsOpening(false);
    const itemData = reply?.data?.complaint_register_array?.find(one => sameId(one.id, id));
    if (!navigation.isFocused()) {
      return;
    }
    if (itemData) {
      navigation.navigate('TeacherCreateComplaint', {itemData});
    } else {
      ShowAlert(reply ? 'This complaint is no longer in the register.' : wentWrong);
    }
  };
  const openFile = (stored: ComplaintRegister['filepath']) =>
    readStoredFiles(stored).length ? setFile(stored) : ShowAlert('This file cannot be opened.');
  /** What the menu of a card offers closes it, and needs the school. */
  const choose = (step: () => void) => () => {
    setMenuOf(undefined);
    void whenOnline(step);
  };

  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Open Complaint" navigation={navigation} />
      <TabRow tabs={complaintTabs} selected={tab} onSelect={setTab} />
      <SearchLine {...line} placeholder="Search here" autoFocus>
        <FilterButtonView
          filterText={month ? `Filter: ${month}` : undefined}
          onPress={setIsChoosingMonth}
        />
      </SearchLine>
      <ListBody
        {...list}
        rows={complaintsIn(list.rows, {tab, month, search})}
        sought={`${tab} ${month} ${search}`}
        extraData={menuOf}
        renderRow={complaint => {
          const {id = '', filepath} = complaint;
          const isMenuOpen = menuOf !== undefined && sameId(menuOf, id);
          return (
            <ComplaintCard
              complaint={complaint}
              isMenuOpen={isMenuOpen}
              onMenu={() => setMenuOf(isMenuOpen ? undefined : id)}
              onEdit={choose(() => void edit(id))}
              onDelete={choose(() => deletion.ask(id))}
              onFilePress={() => openFile(filepath)}
            />
          );
        }}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={roomForButton}
        empty={{
          imgSource: noComplaints,
          heading: 'Complaints Not Found!',
          subheading: 'What you are looking for has not been added yet , so please check back soon',
        }}
      />
      {tab === 0 && (
        <FloatingButton
          name="Add complaint"
          source={plusIcon}
          onPress={() => navigation.navigate('TeacherCreateComplaint')}
        />
      )}
      <ComplaintMonthModal
        isModalVisible={isChoosingMonth}
        toggleModal={() => setIsChoosingMonth(false)}
        setSelectedMonths={setMonth}
      />
      <AttachmentListModal
        isModalVisible={file !== undefined}
        toggleModal={() => setFile(undefined)}
        data={file}
      />
      <LoadingModal
        isModalVisible={isOpening || deletion.busy}
        title={deletion.busy ? 'Deleting...' : undefined}
      />
    </View>
  );
}
