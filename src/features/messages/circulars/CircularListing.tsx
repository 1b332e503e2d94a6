import {useDeferredValue, useEffect, useState} from 'react';
import {View} from 'react-native';

import emptyState from '@/Assets/Images/circularEmptyState.png';
import {CircularCard} from '@/components/circulars/CircularCard';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {SharingModal} from '@/components/files/SharingModal';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {MonthFilterModal} from '@/components/popups/MonthFilterModal';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import type {ServerAttachment} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {handlePermissions} from '@/platform/permissions';
import {useAppDispatch} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {circulars} from '@/Store/slices/circulars';
import {screenHeight} from '@/styling/responsive';
import {globalStyles} from '@/styling/shared';

import {filterCirculars, type CircularFilter} from './circularFilter';
import {fetchCirculars} from './circularService';

const {setCirculars, setSessions} = circulars.actions;

/** The circulars of the student's school year: to search, to filter by month, to open. */
export default function CircularListing({navigation}: ScreenProps<'CircularListing'>) {
  const dispatch = useAppDispatch();
  const year = useStudent().academicyearid || 0;
  const {rows, ...list} = useStoredList({
    request: () => fetchCirculars(year),
    deps: [year],
    rowsOf: reply => reply?.data?.circular_array ?? [],
    stored: state => state.circulars.circulars,
    store: setCirculars,
    onReply: reply => dispatch(setSessions(reply?.data?.academicYearsList ?? [])),
  });
  useReturn(() => void list.reload({isQuiet: true}));
  useEffect(() => void handlePermissions(), []);

  const [filter, setFilter] = useState<CircularFilter>({});
  // Typing comes first; the rows follow when there is time.
  const sought = useDeferredValue(filter);
  const [choosesMonth, setChoosesMonth] = useState(false);
  const [files, setFiles] = useState<ServerAttachment[]>([]);
  const [showsFiles, setShowsFiles] = useState(false);
  const toggleFiles = () => setShowsFiles(!showsFiles);
  const toggleMonths = () => setChoosesMonth(!choosesMonth);

  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('circulars')}
        navigation={navigation}
        onSearch
        value={filter.text ?? ''}
        onChangeText={text => setFilter({text})}
        closeSearch={() => setFilter({})}
        onFilterPress={toggleMonths}
      />
      <ListBody
        {...list}
        rows={filterCirculars(rows, sought)}
        sought={JSON.stringify(sought)}
        keyExtractor={({id}) => String(id)}
        renderRow={circular => (
          <CircularCard
            data={circular}
            navigation={navigation}
            toggleModal={toggleFiles}
            setFiles={setFiles}
          />
        )}
        empty={{
          imgSource: emptyState,
          heading: 'No Circulars right now!',
          subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
          searchNotFoundPageStyle: {minHeight: screenHeight - 320},
        }}
      />
      <MonthFilterModal
        isModalVisible={choosesMonth}
        toggleModal={toggleMonths}
        setSelectedMonths={month => setFilter({month})}
        loadsGallery={false}
      />
      <AttachmentListModal isModalVisible={showsFiles} toggleModal={toggleFiles} data={files} />
      <SharingModal />
    </View>
  );
}
