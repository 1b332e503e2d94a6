/*
 * Fills TaskList with the tasks given to the employee: each card shows who assigned it, and a tap
 * passes the task and the loaded statuses to MyTaskDetails.
 */
import type {ScreenProps} from '@/navigation/params';

import {TaskList} from './TaskList';
import {MyAdhocTasks} from './taskService';

/** What others want from the signed-in employee. */
export default function MyTaskList({navigation}: ScreenProps<'MyTaskList'>) {
  return (
    <TaskList
      title="My Task"
      request={MyAdhocTasks}
      personOf={task => ({name: task.assignedbyname, photo: task.assignedbyimage})}
      open={(item, statusArray) => navigation.navigate('MyTaskDetails', {item, statusArray})}
    />
  );
}
