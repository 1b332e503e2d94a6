import type {ScreenProps} from '@/navigation/params';

import {TaskList} from './TaskList';
import {AssignedAdhocTasks} from './taskService';

/** What the signed-in employee wants from others. */
export default function AssignTask({navigation}: ScreenProps<'AssignTask'>) {
  return (
    <TaskList
      title="Assign Task"
      request={AssignedAdhocTasks}
      personOf={task => ({name: task.assignedtoname, photo: task.assignedtoimage})}
      open={data => navigation.navigate('CreateAssignTask', {isUpdate: true, data})}
      add={() => navigation.navigate('CreateAssignTask', {isUpdate: false, data: ''})}
    />
  );
}
