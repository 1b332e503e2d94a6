import {View} from 'react-native';

import noInspections from '@/Assets/Images/inspectionEmptyState.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {ListBody} from '@/components/states/ListBody';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {useEmployee} from '@/Store/people';
import {inspection as slice} from '@/Store/slices/inspection';
import {globalStyles} from '@/styling/shared';

import {InspectionCard} from './InspectionCard';
import {fetchTeacherInspection} from './inspectionService';

/** What was observed in the lessons and the work of colleagues. */
export default function TeacherInspection({navigation}: ScreenProps<'TeacherInspection'>) {
  const dispatch = useAppDispatch();
  const {employeeId} = useEmployee();
  const list = useStoredList({
    request: () => fetchTeacherInspection(employeeId),
    rowsOf: reply => reply.data?.observation_data ?? [],
    stored: state => state.inspection.inspectionData,
    store: slice.actions.setInspection,
    onReply: ({data}) =>
      dispatch(slice.actions.setInspectionType(data?.inspection_type_list ?? [])),
  });
  // A new one may stand there although its answer got lost.
  useReturn(wasSent => wasSent && void list.reload());
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Inspection" navigation={navigation} />
      <ListBody
        {...list}
        renderRow={(inspection, place) => <InspectionCard inspection={inspection} place={place} />}
        contentContainerStyle={roomForButton}
        empty={{
          imgSource: noInspections,
          heading: 'No Data Found',
          subheading: 'What you are looking for has not been added yet , so please check back soon',
        }}
      />
      <FloatingButton
        name="Add inspection"
        source={plusIcon}
        onPress={() => navigation.navigate('TeacherCreateInspection')}
      />
    </View>
  );
}
