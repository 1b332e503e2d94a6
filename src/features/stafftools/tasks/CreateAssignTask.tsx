import {useState} from 'react';
import {View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import headerPicture from '@/Assets/Images/mytask_header_icon.png';
import {PhotoField} from '@/components/files/PhotoField';
import type {LocalAttachment} from '@/components/files/pickAttachments';
import {FormPage} from '@/components/forms/FormPage';
import {PickField} from '@/components/forms/PickField';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {needed, useForm, type Schema} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {DatePopup} from '@/components/popups/DatePopup';
import {ShowAlert} from '@/components/popups/ShowAlert';
import type {Choice} from '@/contract/common';
import type {AdhocTask} from '@/contract/staffwork';
import {choiceOf} from '@/lib/choiceOf';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import {toldApart} from '@/lib/toldApart';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {PagedChoiceField} from './PagedChoiceField';
import {estimateOf, fileNameOf, isPossible, openedAt, shownEstimate} from './taskFacts';
import {AssignedAdhocTasks, sendTask} from './taskService';

type Values = {
  name: string;
  priority?: Choice;
  assignee?: Choice;
  estimate: string;
  description: string;
  photo?: LocalAttachment;
};

const rules: Partial<Schema<Values>> = {
  name: [needed('Please enter task name')],
  priority: [needed('Please Select priority ')],
  assignee: [needed('Please select assign to')],
  estimate: [needed('Please select estimated date')],
};

/** Whether the list of given tasks has what was sent. */
const isTask = ({taskname, assignedto}: AdhocTask, {name, assignee}: Values) =>
  isTextOf(taskname, name) && sameId(assignedto, assignee?.id);

/** Gives a colleague something to do, or corrects what was given. */
export default function CreateAssignTask({navigation, route}: ScreenProps<'CreateAssignTask'>) {
  const {data} = route.params ?? {};
  const task = data || undefined;
  const {employeeId, task_priorities_list, teacherarray} = useEmployee();
  const colleagues = toldApart(teacherarray, 'designation');
  const [created] = useState(() => (task ? (task.creationdatetime ?? '') : openedAt()));
  const [isChoosingDay, setIsChoosingDay] = useState(false);
  const form = useForm<Values>(rules, {
    alerts: true,
    initial: {
      name: task?.taskname ?? '',
      priority: choiceOf({id: task?.priorityid}, task_priorities_list),
      assignee: choiceOf({id: task?.assignedto, name: task?.assignedtoname}, colleagues),
      estimate: task?.expected_completiondate ?? '',
      description: task?.description ?? '',
    },
  });
  const {values, set, field, choice} = form;
  const fileName = fileNameOf(values.photo, task?.attachment);
  const save = useAddOnce(
    ({name, priority, assignee, estimate, description, photo}: Values) =>
      sendTask(
        'file',
        {uri: photo?.uri, name: fileName, type: photo?.type},
        {
          taskname: name,
          description,
          priorityid: priority?.id ?? '',
          assignedby: employeeId,
          taskNumber: task?.taskno ?? '',
          comment: '',
          statusid: '',
          old_statusid: '',
          assigneddate: created,
          completiondate: estimate,
          assignedto: assignee?.id ?? '',
          oldfilepath: task?.attachment ?? '',
          id: task?.taskid ?? '',
        },
      ),
    {
      isEdit: Boolean(task),
      load: async () => (await AssignedAdhocTasks(0, '')).data?.task_array,
      isIt: isTask,
    },
  );
  const sending = useSending(save, {onSent: navigation.goBack});
  const takeDay = (day: Date) => {
    if (isPossible(day, created)) {
      set('estimate', estimateOf(day));
      setIsChoosingDay(false);
    } else {
      ShowAlert('Estimation date should be greater than Creation date');
    }
  };
  return (
    <FormPage
      header={
        <ScreenHeader source={headerPicture} text3="Create Task" onPress={navigation.goBack} />
      }
      form={form}
      sending={sending}
      buttonTitle={task ? 'Update' : 'Create'}
      busyTitle="Searching..."
      notSent="The task was not saved."
    >
      <TextField {...field('name')} label="Task Name" placeholder="Enter Task Name" isRequired />
      <PagedChoiceField
        {...choice('priority')}
        label="Priority"
        placeholder="Select priority"
        isRequired
        choices={task_priorities_list}
        viewTitle="Select Priority"
        hide="none"
      />
      <PagedChoiceField
        {...choice('assignee')}
        label="Assign To"
        placeholder="Select assign to"
        isRequired
        choices={colleagues}
        viewTitle="Select Assign To"
      />
      <PickField label="Creation Date" isRequired value={created} />
      <View>
        <PickField
          label="Estimated date"
          placeholder="Select Estimated date"
          isRequired
          icon={calendarIcon}
          value={shownEstimate(values.estimate)}
          onPress={() => setIsChoosingDay(true)}
        />
        <DatePopup
          visible={isChoosingDay}
          date={values.estimate}
          onDay={takeDay}
          onClose={() => setIsChoosingDay(false)}
        />
      </View>
      <TextAreaField
        {...field('description')}
        label="Description"
        placeholder="Enter Description..."
      />
      <PhotoField {...choice('photo')} title={fileName} />
    </FormPage>
  );
}
