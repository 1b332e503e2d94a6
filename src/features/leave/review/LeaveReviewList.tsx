import {useState, type ReactElement} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useStore} from 'react-redux';

import filterIcon from '@/Assets/Images/CommonIcon/filter_with_bg.png';
import noLeaves from '@/Assets/Images/leaveNoDataFound.png';
import headerPicture from '@/Assets/Images/CommonIcon/team_leave_header_icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {ListBody} from '@/components/states/ListBody';
import {useReturn} from '@/components/states/useReturn';
import {useStoredList} from '@/components/states/useStoredList';
import type {Choice} from '@/contract/common';
import type {AppNavigation} from '@/navigation/params';
import type {RootState} from '@/Store/reducer';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {useListFilter} from '../useListFilter';
import type {DecidedLeave, LeaveList} from './leaveLists';

type Props<Leave, Reply> = {
  navigation: AppNavigation;
  title?: string;
  /** above the list */
  heading?: string;
  list: LeaveList<Leave, Reply>;
  statuses: readonly Choice[];
  hasStatus: (leave: Leave, status: Choice) => boolean;
  /** what a list without requests says */
  none: string;
  renderRow: (leave: Leave) => ReactElement;
};

const all: Choice = {id: '-1', name: 'All'};

/** Requests for leave that wait for a decision, or had one; a filter shows those of one status. */
export const LeaveReviewList = <Leave extends DecidedLeave, Reply>({
  navigation,
  title,
  heading,
  list,
  statuses,
  hasStatus,
  none,
  renderRow,
}: Props<Leave, Reply>) => {
  const {getState} = useStore<RootState>();
  const {rows, ...load} = useStoredList({
    ...list,
    // A list that was asked for before a decision would take that back, so it is left out.
    request: async () => {
      const before = list.stored(getState());
      const reply = await list.request();
      return {reply, isLate: list.stored(getState()) !== before};
    },
    rowsOf: ({reply, isLate}) => (isLate ? undefined : list.rowsOf(reply)),
    onReply: ({reply}) => list.onReply?.(reply),
  });
  useReturn(() => void load.reload({isQuiet: true}));

  const {marked, filter, setFilter} = useListFilter(all);
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);

  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3={title} source={headerPicture} onPress={() => navigation.goBack()} />
      <View style={styles.top}>
        <Text accessibilityRole="header" style={[texts.heading, styles.heading]}>
          {heading}
        </Text>
        <PictureButton name="Filter" source={filterIcon} size={40} onPress={toggleFilter} />
      </View>
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={filter === all ? rows : rows.filter(leave => hasStatus(leave, filter))}
        renderRow={renderRow}
        keyExtractor={leave => String(leave.id)}
        sought={String(filter.id)}
        empty={{message: none, icon: noLeaves}}
      />
      <SingleChoicePopup
        visible={isFiltering}
        flatListData={[all, ...statuses]}
        selectedItem={marked.id}
        onPressFlatlist={chosen => {
          setFilter(chosen);
          toggleFilter();
        }}
        onCancelButton={toggleFilter}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 14,
    paddingBottom: 4,
    paddingHorizontal: 16,
  },
  heading: {flex: 1},
});
