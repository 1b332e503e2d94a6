import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import emptyState from '@/Assets/Images/circularEmptyState.png';
import {CircularCard} from '@/components/circulars/CircularCard';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {SharingModal} from '@/components/files/SharingModal';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {MonthFilterModal} from '@/components/popups/MonthFilterModal';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {useReturn} from '@/components/states/useReturn';
import type {ServerAttachment} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {handlePermissions} from '@/platform/permissions';
import {useAppDispatch, useAppSelector} from '@/Store/hooks';
import {circulars} from '@/Store/slices/circulars';
import {screenHeight} from '@/styling/responsive';
import {Colors} from '@/styling/variables';

import {filterCirculars, type CircularFilter} from './circularFilter';
import {fetchCirculars} from './circularService';

const {setCirculars, setSessions} = circulars.actions;

/** The circulars of the student's school year: to search, to filter by month, to open. */
export default function CircularListing({navigation}: ScreenProps<'CircularListing'>) {
  const dispatch = useAppDispatch();
  const year = useAppSelector(state => state.dashboard.dashboardData?.academicyearid ?? 0);
  const {data, ...load} = useLoad(
    () => fetchCirculars(year),
    [year],
    reply => {
      dispatch(setCirculars(reply?.data?.circular_array ?? []));
      dispatch(setSessions(reply?.data?.academicYearsList ?? []));
    },
  );
  useReturn(() => void load.reload({isQuiet: true}));
  useEffect(() => void handlePermissions(), []);

  const [filter, setFilter] = useState<CircularFilter>({});
  const [choosesMonth, setChoosesMonth] = useState(false);
  const [files, setFiles] = useState<ServerAttachment[]>([]);
  const [showsFiles, setShowsFiles] = useState(false);
  const toggleFiles = () => setShowsFiles(!showsFiles);
  const toggleMonths = () => setChoosesMonth(!choosesMonth);

  return (
    <View style={styles.page}>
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
        {...load}
        rows={filterCirculars(data?.data?.circular_array ?? [], filter)}
        renderRow={circular => (
          <CircularCard
            data={circular}
            navigation={navigation}
            toggleModal={toggleFiles}
            setFiles={setFiles}
          />
        )}
        contentContainerStyle={styles.list}
        empty={{
          imgSource: emptyState,
          heading: 'No Circulars right now!',
          subheading: 'What you’re looking for hasn’t been added yet, so check back soon.',
          searchNotFoundPageStyle: {height: screenHeight - 320},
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

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  list: {paddingBottom: 20},
});
