import {useState} from 'react';
import {View} from 'react-native';

import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {RequisitionListRow} from '@/components/lists/RequisitionListRow';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {ListBody} from '@/components/states/ListBody';
import {useReloadOnReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import {matchesText} from '@/lib/matchesText';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {requisition as slice} from '@/Store/slices/requisition';
import {globalStyles} from '@/styling/shared';

import {fetchRequisitionListData} from './requisitionService';

const priorities = ['Low', 'Medium', 'High'].map(value => ({name: value, value}));

/** The requisitions on which the signed-in employee decides. */
export default function TeacherRequisitionList({
  navigation,
}: ScreenProps<'TeacherRequisitionList'>) {
  const dispatch = useAppDispatch();
  const {store_array, status_array} = useAppSelector(state => state.requisition);
  const list = useStoredList({
    request: fetchRequisitionListData,
    rowsOf: reply => reply.data?.inventory_approval_requisitions ?? [],
    stored: state => state.requisition.requisitionArray,
    store: slice.actions.setRequisitionArray,
    onReply: ({data}) => {
      dispatch(slice.actions.setStore_array(data?.store_array ?? []));
      dispatch(slice.actions.setStatus_array(data?.status_array ?? []));
    },
  });
  useReloadOnReturn(list);

  const [priority, setPriority] = useState('');
  const [isFiltering, setIsFiltering] = useState(false);
  const {search, line} = useSearchLine();

  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Alerts & Approvals" navigation={navigation} />
      <SearchLine
        {...line}
        placeholder="Search here"
        autoFocus
        button={
          <FilterButtonView
            filterText={priority ? `Filter: ${priority}` : undefined}
            onPress={setIsFiltering}
          />
        }
      />
      <ListBody
        {...list}
        busyTitle="Loading..."
        rows={list.rows.filter(
          row =>
            (!priority || row.priorityname === priority) &&
            matchesText(row, ['requistionno'], search),
        )}
        sought={`${priority} ${search}`}
        renderRow={itemData => (
          <RequisitionListRow
            item={itemData}
            onRowPress={() =>
              navigation.navigate('TeacherRequisitionDetails', {
                itemData,
                store_array,
                status_array,
                requisitiontype: itemData.requistiontype,
              })
            }
          />
        )}
        keyExtractor={({id}) => String(id)}
        empty={{message: 'No Data Found'}}
      />
      <ChoiceFilterSheet
        isModalVisible={isFiltering}
        toggleModal={() => setIsFiltering(!isFiltering)}
        choices={priorities}
        all="All"
        hasReset={false}
        setFilter={chosen => {
          setPriority(chosen);
          line.onChangeText('');
        }}
      />
    </View>
  );
}
