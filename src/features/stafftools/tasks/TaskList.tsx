/*
 * Loads the tasks through the caller's `request` and shows them as cards that can be searched by
 * name and filtered by status. Both narrowings are done by tasksIn on the rows already loaded. The
 * caller also decides whose name stands on a card, where a tap leads and whether tasks can be
 * added. The status popup and the attachment window are each opened by a piece of state held here.
 */
import {useState} from 'react';
import {View} from 'react-native';

import noTasks from '@/Assets/Images/CommonIcon/no_task_found.png';
import headerPicture from '@/Assets/Images/mytask_header_icon.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {Choice, Id} from '@/contract/common';
import type {AdhocTask, AdhocTasksReply} from '@/contract/staffwork';
import {returnTo} from '@/navigation/container';
import {globalStyles} from '@/styling/shared';

import {TaskCard} from './TaskCard';
import {allStatuses, tasksIn} from './taskFacts';

type Props = {
  title: string;
  request: (page: number, statusid: Id) => Promise<AdhocTasksReply>;
  /** who stands on the card */
  personOf: (task: AdhocTask) => {name?: string; photo?: string};
  /**
   * The statuses are those of the reply, without the "All" entry of the filter.
   */
  open: (task: AdhocTask, statuses: Choice[]) => void;
  /** with it, new tasks can be added */
  add?: () => void;
};

/** The tasks that an employee was given, or gave to others. */
export const TaskList = ({title, request, personOf, open, add}: Props) => {
  // The arguments are fixed and do not depend on the filter, because tasksIn does the choosing
  // afterwards.
  const {data, ...load} = useLoad(() => request(0, ''));
  // Must hold the `allStatuses` object itself: the filter button and tasksIn compare by reference.
  // A copy with the id '-1' would be matched against each task's status id instead of letting all
  // tasks through.
  const [status, setStatus] = useState(allStatuses);
  const {search, line} = useSearchLine();
  const [isFiltering, setIsFiltering] = useState(false);
  const [files, setFiles] = useState<string>();
  // The unfiltered tasks also feed `hasRows`, so ListBody can tell an empty list from a search
  // that matches nothing.
  const tasks = data?.data?.task_array ?? [];
  const statuses = data?.data?.task_status_array ?? [];
  // A sent answer can move a task to another status. With the filter still on 2, a task that went
  // to 3 would drop out of sight, so the filter returns to "All".
  useReloadOnReturn(load, {
    onSent: () => {
      setStatus(allStatuses);
      line.setIsOpen(false);
    },
  });
  return (
    <View style={globalStyles.page}>
      <ScreenHeader source={headerPicture} text3={title} onPress={() => returnTo('Dashboard')} />
      <SearchLine
        {...line}
        placeholder="Search here"
        autoFocus
        button={
          <FilterButtonView
            filterText={status === allStatuses ? undefined : `Filter: ${status.name}`}
            onPress={setIsFiltering}
          />
        }
      />
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={tasksIn(tasks, {status, search})}
        hasRows={tasks.length > 0}
        sought={`${status.id} ${search}`}
        renderRow={task => (
          <TaskCard
            task={task}
            person={personOf(task)}
            onPress={() => open(task, statuses)}
            onFilePress={setFiles}
          />
        )}
        keyExtractor={({taskid}) => String(taskid)}
        contentContainerStyle={add && roomForButton}
        empty={{icon: noTasks, message: 'No Task Found !'}}
      />
      {add && <FloatingButton name="Add task" source={plusIcon} onPress={add} />}
      <SingleChoicePopup
        visible={isFiltering}
        flatListData={[allStatuses, ...statuses]}
        onPressFlatlist={chosen => {
          setIsFiltering(false);
          setStatus(chosen);
          // Empties the search, so that an old text does not hide tasks of the status just chosen.
          line.onChangeText('');
        }}
        onCancelButton={() => setIsFiltering(false)}
      />
      <AttachmentListModal
        isModalVisible={files !== undefined}
        toggleModal={() => setFiles(undefined)}
        data={files}
      />
    </View>
  );
};
