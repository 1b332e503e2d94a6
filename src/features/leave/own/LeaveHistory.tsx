import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useStore} from 'react-redux';

import filterIcon from '@/Assets/Images/CommonIcon/filter_with_bg.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {roomForButton} from '@/components/forms/FloatingButton';
import {PictureButton} from '@/components/forms/PictureButton';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {ListBody} from '@/components/states/ListBody';
import {LoadingModal} from '@/components/states/LoadingModal';
import type {useStoredList} from '@/components/states/useStoredList';
import type {Id} from '@/contract/common';
import type {StaffLeaveRecord, StaffLeavesReply} from '@/contract/leave';
import {sameId} from '@/lib/sameId';
import {showDialog} from '@/platform/alert';
import {useEmployee} from '@/Store/people';
import type {RootState} from '@/Store/reducer';
import {myleaves} from '@/Store/slices/myleaves';
import {texts} from '@/styling/texts';

import {noRequests} from '../noRequests';
import {filterOwn, leaveWindow, ownFilters, type OwnFilter} from '../staffLeaves';
import {deleteStaffLeave, getStaffLeaves} from '../staffLeaveService';
import {useListFilter} from '../useListFilter';
import {useWithdrawal} from '../useWithdrawal';
import {LeaveCounters} from './LeaveCounters';
import {OwnLeaveCard} from './OwnLeaveCard';

type Props = {
  load: ReturnType<typeof useStoredList<StaffLeaveRecord, StaffLeavesReply>>;
  /** asks the school for the lists again */
  refresh: () => void;
};

/** One's own requests of this school year; a new one can be withdrawn. */
export const LeaveHistory = ({load: {rows, ...load}, refresh}: Props) => {
  const {filter, setFilter, showAll} = useListFilter<OwnFilter>('');
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const [openMenu, setOpenMenu] = useState<Id>();
  const [photo, setPhoto] = useState<unknown>();
  const {dispatch, getState} = useStore<RootState>();
  const employee = useEmployee();
  const {run, busy} = useWithdrawal({
    send: id => deleteStaffLeave(id, ''),
    load: async () => (await getStaffLeaves(leaveWindow(employee))).data?.leave_list,
    drop: gone => {
      const others = getState().myleaves.leaveHistory.filter(leave => !sameId(leave.id, gone));
      dispatch(myleaves.actions.setleaveHistory(others));
      showAll();
    },
    reload: refresh,
    onRefused: message => showDialog({title: 'Your leave was not withdrawn.', message}),
  });
  const withdraw = (id: Id) => {
    setOpenMenu(undefined);
    void run(id);
  };
  const isAnswered = rows.length > 0 || !(load.busy || load.failure);
  return (
    <>
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={filterOwn(rows, filter)}
        head={
          isAnswered ? (
            <View style={styles.head}>
              <Text accessibilityRole="header" style={texts.heading}>
                Leave Status
              </Text>
              <LeaveCounters leaves={rows} />
              <View style={styles.line}>
                <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
                  My Leave Requests
                </Text>
                <PictureButton name="Filter" source={filterIcon} size={40} onPress={toggleFilter} />
              </View>
            </View>
          ) : undefined
        }
        renderRow={leave => (
          <OwnLeaveCard
            leave={leave}
            isMenuOpen={sameId(openMenu, leave.id)}
            toggleMenu={() => setOpenMenu(sameId(openMenu, leave.id) ? undefined : leave.id)}
            onDelete={() => withdraw(leave.id)}
            onPhotoPress={setPhoto}
          />
        )}
        extraData={openMenu}
        sought={filter}
        keyExtractor={leave => String(leave.id)}
        contentContainerStyle={roomForButton}
        empty={noRequests}
      />
      <ChoiceFilterSheet
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        all="All"
        choices={ownFilters.map(value => ({name: value, value}))}
        setFilter={setFilter}
        hasReset={false}
      />
      <AttachmentListModal
        isModalVisible={photo !== undefined}
        toggleModal={() => setPhoto(undefined)}
        data={photo}
      />
      <LoadingModal isModalVisible={busy} title="Loading..." />
    </>
  );
};

const styles = StyleSheet.create({
  head: {gap: 12, paddingTop: 16, paddingHorizontal: 16},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4},
  title: {flex: 1},
});
