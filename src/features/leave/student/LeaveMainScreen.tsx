/*
 * Shows the student's leave requests with their counts, and leads to applying, filtering, viewing
 * an attachment and deleting. `useLoad` fetches the reply and writes it to the `leaves` slice, and
 * the screen draws from that slice. The counts, the rows and the request to be deleted thus come
 * from one record. What is open is local state: the filter sheet, the file on view and the id
 * chosen for deletion. A deletion changes the slice at once through `drop`, and a quiet reload
 * then brings the school's own figures.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useStore} from 'react-redux';

import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {Id} from '@/contract/common';
import type {StudentLeaveReply} from '@/contract/leave';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useAppSelector} from '@/Store/hooks';
import type {RootState} from '@/Store/reducer';
import {leaves as slice} from '@/Store/slices/leaves';
import {globalStyles} from '@/styling/shared';
import {Colors} from '@/styling/variables';

import {noRequests} from '../noRequests';
import {DeleteLeaveDialog} from './DeleteLeaveDialog';
import {LeaveCountCard} from './LeaveCountCard';
import {filterLeaves, leaveFilters, type LeaveFilter} from './leaveFacts';
import {LeaveRequestCard} from './LeaveRequestCard';
import {fetchLeaves} from './studentLeaveService';

/**
 * Heading, field of the reply and ring colour of each card, in the order shown. `as const` keeps
 * the field names literal, so that `record[field]` is checked against the reply's type.
 */
const counts = [
  ['Total Leaves', 'total_leaves', Colors.primary],
  ['Pending Leaves', 'total_pending_leaves', Colors.themeWarning],
  ['Approved Leaves', 'total_approved_leaves', Colors.themeSuccess],
  ['Rejected Leaves', 'total_rejected_leaves', Colors.error],
] as const;

/** The school counts them itself; a filter changes nothing here. */
const Counts = ({record}: {record: StudentLeaveReply}) => {
  // The total is what each ring is measured against. With 8 leaves of which 2 are pending, that
  // ring gets 2 / 8 = 0.25 and the first card gets 8 / 8 = 1. A total of 0 gives every ring 0 in
  // place of a division by zero.
  const {total_leaves: total = 0} = record;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.counts}
    >
      {counts.map(([heading, field, colour]) => {
        // A count that the reply leaves out or sends as null reads as 0, so all four cards are
        // drawn.
        const count = record[field] ?? 0;
        return (
          <LeaveCountCard
            key={field}
            heading={heading}
            count={count}
            fill={total ? count / total : 0}
            colour={colour}
          />
        );
      })}
    </ScrollView>
  );
};

/** The student's requests for leave, what became of them, and the way to a new one. */
export default function LeaveMainScreen({navigation}: ScreenProps<'LeaveMainScreen'>) {
  // The store itself is needed besides the selector, because `drop` has to read the state of the
  // moment in which it runs.
  const {dispatch, getState} = useStore<RootState>();
  const stored = useAppSelector(state => state.leaves.leaves);
  // A reply without data stores an empty record, which clears rows and counts alike. `data` is
  // taken out of the rest because `ListBody` gets its rows from the slice; here it only helps to
  // decide whether the counts are shown.
  const {data, ...load} = useLoad(fetchLeaves, [], reply =>
    dispatch(slice.actions.setLeaves(reply.data ?? {})),
  );
  useReloadOnReturn(load);
  // After an application neither the old rows nor the old counts show, unless no newer ones come.
  const record = load.isAnew ? {} : stored;

  // The empty string stands for no filter and lets every row through.
  const [filter, setFilter] = useState<LeaveFilter>('');
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  // Undefined means that the attachment list is closed, so closing it is the same as forgetting
  // the file.
  const [file, setFile] = useState<unknown>();
  // Holds the id and not the record, so that the dialog never works with a row that a reload has
  // since replaced.
  const [chosen, setChosen] = useState<Id>();

  const rows = record.student_leave_array ?? [];
  // Looked up anew in each render. If a reload brings a list without this request, nothing is
  // found and the dialog goes away by itself.
  const toDelete = chosen === undefined ? undefined : rows.find(({id}) => sameId(id, chosen));
  // Closes the dialog and takes the row out of the slice without waiting for the reload. The
  // counts keep their old values until that reload answers, since only the rows are rewritten
  // here.
  const drop = (gone: Id) => {
    setChosen(undefined);
    // Read at the time of the call: the deletion was awaited, and `stored` from the render that
    // started it may be older than what the slice holds now. Writing that back would undo a load
    // that came in between.
    const held = getState().leaves.leaves;
    const others = (held.student_leave_array ?? []).filter(({id}) => !sameId(id, gone));
    dispatch(slice.actions.setLeaves({...held, student_leave_array: others}));
  };

  // `hasRows` looks at the unfiltered rows while `rows` gets the filtered ones, so that the list
  // can tell "nothing matches the filter" from "no requests at all".
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('student_leaves')}
        navigation={navigation}
        onFilterPress={toggleFilter}
      />
      <ListBody
        {...load}
        rows={filterLeaves(rows, filter)}
        hasRows={rows.length > 0}
        sought={filter}
        head={data || rows.length ? <Counts record={record} /> : undefined}
        renderRow={leave => (
          <LeaveRequestCard
            leave={leave}
            onDelete={() => setChosen(leave.id)}
            onFilePress={setFile}
          />
        )}
        keyExtractor={leave => String(leave.id)}
        contentContainerStyle={roomForButton}
        empty={noRequests}
      />
      <FloatingButton
        name="Apply for leave"
        source={plusIcon}
        onPress={() => navigation.navigate('ApplyLeaveScreen')}
      />
      <ChoiceFilterSheet
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        choices={leaveFilters.map(value => ({name: `${value} Leaves`, value}))}
        setFilter={setFilter}
      />
      <AttachmentListModal
        isModalVisible={file !== undefined}
        toggleModal={() => setFile(undefined)}
        data={file}
      />
      {toDelete && (
        <DeleteLeaveDialog
          leave={toDelete}
          onClose={() => setChosen(undefined)}
          drop={drop}
          reload={() => void load.reload({isQuiet: true})}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  counts: {gap: 10, paddingTop: 14, paddingHorizontal: 16},
});
