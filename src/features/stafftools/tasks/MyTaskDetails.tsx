/*
 * Shows one task taken from the route and sends the employee's answer to it. The form starts from
 * the task's own values, and its status, assignee and priority are chosen on separate pages
 * through PagedChoiceField. On submit the values go through useSendOnce to sendTask, while
 * useSending ties that sending to the page and goes back after it succeeds. The earlier comments
 * are listed below the form, and a tap on the file of one opens the attachment window by way of
 * the `files` state.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import headerPicture from '@/Assets/Images/mytask_header_icon.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {PhotoField} from '@/components/files/PhotoField';
import type {LocalAttachment} from '@/components/files/pickAttachments';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useForm, written, type Schema} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {useSendOnce} from '@/components/forms/useSendOnce';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {LabelValue} from '@/components/text/LabelValue';
import type {Choice} from '@/contract/common';
import type {AdhocTaskComment} from '@/contract/staffwork';
import {choiceOf} from '@/lib/choiceOf';
import {formatDay} from '@/lib/dates';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import {toldApart} from '@/lib/toldApart';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {PagedChoiceField} from './PagedChoiceField';
import {TaskComment} from './TaskComment';
import {allStatuses, fileNameOf} from './taskFacts';
import {MyAdhocTasks, sendTask} from './taskService';

/**
 * The choices and the photo may be missing, while the comment is a text from the start, so it can
 * be empty but not undefined.
 */
type Values = {
  status?: Choice;
  assignee?: Choice;
  priority?: Choice;
  comment: string;
  photo?: LocalAttachment;
};

/**
 * The status rule turns down the entry with the id '-1', which means "All" in the list's filter
 * and is no status that a task can be given. Assignee, priority and photo have no rule here.
 */
const rules: Partial<Schema<Values>> = {
  status: [['Please Select Ststus', status => status?.id !== allStatuses.id]],
  comment: [written('Please enter comments')],
};

/** One task that the signed-in employee was given, with what was said about it, and the answer to it. */
export default function MyTaskDetails({navigation, route}: ScreenProps<'MyTaskDetails'>) {
  // TaskList passes the statuses as they were loaded. It adds "All" for its own filter only, so
  // that entry is not offered here.
  const {item, statusArray} = route.params;
  const {name, task_priorities_list, teacherarray} = useEmployee();
  const colleagues = toldApart(teacherarray, 'designation');
  // Undefined means that the attachment window is closed; any other value opens it.
  const [files, setFiles] = useState<AdhocTaskComment['filepath']>();
  // The assignee joins the task's `assignedto` with the signed-in employee's name, which fits
  // because MyTaskList opens this page with tasks given to that employee. The priority is looked
  // up by its id in the store's list, as only the id is read from the task.
  const form = useForm<Values>(rules, {
    alerts: true,
    initial: {
      status: {id: item.statusid ?? '', name: item.status ?? ''},
      assignee: {id: item.assignedto ?? '', name: name ?? ''},
      priority: choiceOf({id: item.priorityid}, task_priorities_list),
      comment: '',
    },
  });
  const {values, field, choice} = form;
  // Without a photo this is "Upload file". The same text is the title of the photo field and the
  // name that is sent, then with no address beside it.
  const fileName = fileNameOf(values.photo);
  const comments = item.comment_array ?? [];
  // Reads the list again with the arguments that TaskList uses and picks this task out of it. The
  // result is undefined if the reply has no data or no longer holds the task.
  const said = async () => {
    const {data} = await MyAdhocTasks(0, '');
    const task = data?.task_array?.find(({taskid}) => sameId(taskid, item.taskid));
    return task?.comment_array;
  };
  // An answer is recognised among the comments by its text, which the rules require to be written.
  // `old_statusid` keeps the status that the task came with, next to the chosen one: a task moved
  // from 2 to 3 sends 2 as the old and 3 as the new. `oldfilepath` is the attachment of the task
  // itself, not the photo of this answer.
  const answer = useSendOnce(
    ({status, assignee, priority, comment, photo}: Values) =>
      sendTask(
        'file1',
        {uri: photo?.uri, name: fileName, type: photo?.type},
        {
          taskname: item.taskname ?? '',
          description: item.description ?? '',
          priorityid: priority?.id ?? '',
          assignedby: item.assignedby ?? '',
          taskNumber: item.taskno ?? '',
          comment,
          statusid: status?.id ?? '',
          old_statusid: item.statusid ?? '',
          assigneddate: item.assigndate ?? '',
          completiondate: item.expected_completiondate ?? '',
          assignedto: assignee?.id ?? '',
          id: item.taskid,
          oldfilepath: item.attachment ?? '',
        },
      ),
    {before: comments, load: said, isIt: (one, {comment}) => isTextOf(one.comments, comment)},
  );
  const sending = useSending(answer, {onSent: navigation.goBack});
  // The first entry is the name of the form's field, and `as const` keeps it a literal that
  // `choice` can take. The fourth is the title by which PagedChoiceField knows its own pick among
  // the route's parameters, so the titles must differ: with two alike, one pick would fill both
  // fields.
  const boxes = [
    ['status', 'Status', 'Select Status', 'Select Status', statusArray],
    ['assignee', 'Assign to:', '', 'Select Assign To', colleagues],
    ['priority', 'Priority:', 'Select priority', 'Select Priority', task_priorities_list],
  ] as const;
  return (
    <FormPage
      header={
        <ScreenHeader source={headerPicture} text3="My Details" onPress={navigation.goBack} />
      }
      form={form}
      sending={sending}
      buttonTitle="Submit"
      onCancel={navigation.goBack}
      busyTitle="Loading..."
      notSent="Your answer was not saved."
    >
      <View style={styles.head}>
        <ProfileImageView image_url={item.assignedbyimage} />
        <View style={styles.facts}>
          <LabelValue label="Assigned By:" value={item.assignedbyname} missing="NA" />
          <LabelValue label="Task No:" value={item.taskno} missing="NA" />
          <LabelValue label="Date:" value={formatDay(item.assigndate)} missing="NA" />
        </View>
      </View>
      {boxes.map(([box, label, placeholder, viewTitle, choices]) => (
        <PagedChoiceField
          key={box}
          {...choice(box)}
          label={label}
          placeholder={placeholder}
          choices={choices}
          viewTitle={viewTitle}
        />
      ))}
      <View style={styles.facts}>
        <LabelValue isStacked label="Task name:" value={item.taskname} missing="NA" />
        <LabelValue isStacked label="Description:" value={item.description} missing="NA" />
      </View>
      <TextAreaField {...field('comment')} label="Comments" placeholder="Enter comment" />
      <PhotoField {...choice('photo')} title={fileName} />
      {comments.length > 0 && (
        <View>
          {comments.map((comment, place) => (
            <TaskComment key={place} comment={comment} onFilePress={setFiles} />
          ))}
        </View>
      )}
      <AttachmentListModal
        isModalVisible={files !== undefined}
        toggleModal={() => setFiles(undefined)}
        data={files}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  head: {flexDirection: 'row', alignItems: 'center', gap: 14},
  facts: {flex: 1, gap: 6},
});
