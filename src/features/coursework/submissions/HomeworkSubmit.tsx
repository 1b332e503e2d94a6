import {Image, StyleSheet, Text, View} from 'react-native';

import background from '@/Assets/Images/Homework/HomeworkBg.png';
import {SlotFiles} from '@/components/files/SlotFiles';
import {StoredFiles} from '@/components/files/StoredFiles';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {StatusChip} from '@/components/lists/StatusChip';
import {NoticeAuthor} from '@/components/notices/NoticeAuthor';
import {NoticeHeading} from '@/components/notices/NoticeHeading';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {BodyState} from '@/components/states/BodyState';
import {useLoad} from '@/components/states/useLoad';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {StudentSubmissionDetail} from '@/contract/coursework';
import {formatDay, formatMoment} from '@/lib/dates';
import {answerSlots, readSlots, slotChanges, withoutSlot} from '@/lib/slots';
import type {AppNavigation, ScreenProps, SubmissionParams} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

import {filesOf} from '../assignments/assignmentFacts';
import {SubjectBar} from '../assignments/SubjectBar';
import {HomeworkStatusRow} from '../homework/HomeworkStatusRow';
import {answerFiles} from './answerFiles';
import {noData} from './SeenList';
import {checkHomework, fetchStudentHomeworkSubmitDetails} from './submissionService';

const checked = 'Successfully Updated.';

const Files = ({heading, files}: {heading: string; files: readonly unknown[]}) => (
  <View>
    <NoticeHeading>{heading}</NoticeHeading>
    {files.length ? (
      <StoredFiles files={files} />
    ) : (
      <Text style={texts.detail}>No Attachments</Text>
    )}
  </View>
);

type Props = {
  detail: StudentSubmissionDetail;
  params: SubmissionParams;
  navigation: AppNavigation;
};

const Answer = ({detail, params, navigation}: Props) => {
  const {AssignmentTypeId = '', StudentId = '', data: homework} = params;
  const form = useForm(
    {},
    {
      initial: {
        remarks: detail.remarks ?? '',
        slots: readSlots(detail.staff_correction_attachment),
        emptied: new Set<string>(),
      },
    },
  );
  const {slots, emptied} = form.values;
  const sending = useSending(
    ({remarks, ...files}: typeof form.values) =>
      checkHomework({
        homeworkid: AssignmentTypeId,
        studentid: StudentId,
        remarks,
        ...slotChanges(files.slots, files.emptied),
      }),
    {
      isSent: reply => reply?.message === checked,
      onSent: () => {
        ShowAlert(checked);
        navigation.goBack();
      },
    },
  );
  return (
    <FormPage
      header={
        <>
          <Image source={background} style={styles.background} />
          <SubjectBar subject={homework?.subjectname || 'N/A'} onBack={navigation.goBack} />
        </>
      }
      form={form}
      sending={sending}
      buttonTitle="Save & Check"
      busyTitle="Saving..."
      notSent="Your check was not saved."
    >
      <View>
        {detail.submit_status && (
          <StatusChip text={detail.submit_status} colours={chipColours.good} />
        )}
        <Text selectable style={[texts.title, {marginVertical: 8}]}>
          {homework?.name || 'N/A'}
        </Text>
        <HomeworkStatusRow
          status="Assigned on:"
          date={formatDay(homework?.date, 'DD MMM, YY', 'N/A')}
        />
        <HomeworkStatusRow
          isSubmitted
          status="Submited on:"
          date={formatDay(detail.submitdatetime, 'DD MMM, YY', 'N/A')}
          time={formatMoment(detail.submitdatetime)}
        />
        <HtmlBody html={homework?.description || 'N/A'} style={{marginTop: 10}} />
        <Files heading="Attachments" files={homework ? filesOf(homework) : []} />
        <NoticeAuthor
          name={homework?.createdbyname || 'N/A'}
          photo={homework?.employeeimage ?? homework?.employeeimagefilepath}
        />
        <NoticeHeading>Answer:</NoticeHeading>
        <HtmlBody html={detail.description} keepsLineBreaks />
        <Files heading="Student Attachments" files={answerFiles(detail)} />
        <NoticeHeading>Upload your file:</NoticeHeading>
        <SlotFiles
          slots={slots}
          max={answerSlots}
          takesDocuments
          staysAfterPhoto
          onFill={filled => form.set('slots', filled)}
          onRemove={slot =>
            form.set('slots', withoutSlot(slots, slot), {emptied: new Set([...emptied, slot])})
          }
        />
      </View>
      <TextAreaField
        label="Remarks"
        placeholder="Write your remarks..."
        {...form.field('remarks')}
      />
    </FormPage>
  );
};

/** One pupil's answer to a homework, which takes the teacher's remarks and corrected files. */
export default function HomeworkSubmit({navigation, route}: ScreenProps<'HomeworkSubmit'>) {
  const {navigateData: params} = route.params;
  const {AssignmentTypeId, StudentId, Academicyearid} = params;
  const {data, ...load} = useLoad(
    async () =>
      StudentId === undefined
        ? undefined
        : fetchStudentHomeworkSubmitDetails(AssignmentTypeId, Academicyearid, StudentId),
    [AssignmentTypeId, StudentId],
  );
  const [detail] = data?.data?.homework_array ?? [];
  return detail ? (
    <Answer detail={detail} params={params} navigation={navigation} />
  ) : (
    <View style={globalStyles.page}>
      <SubjectBar subject={params.data?.subjectname || 'N/A'} onBack={() => navigation.goBack()} />
      <BodyState {...load} inPlace empty={noData} />
    </View>
  );
}

const styles = StyleSheet.create({
  background: {position: 'absolute', width: '100%', height: '100%'},
});
