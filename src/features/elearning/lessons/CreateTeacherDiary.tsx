import {StyleSheet, View} from 'react-native';

import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {useChoices} from '@/components/forms/useChoices';
import {useForm} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {useToday} from '@/components/text/useToday';
import {serverDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {coverageStatuses, isCompleted, wholePercent} from './coverage';
import {diaryRules, coverageOf, isWritten, valuesOf, type DiaryValues} from './diaryForm';
import {
  getTopics,
  LMSSubTopicDetails,
  LMSTeacherDiaries,
  updateLMSTeacherDiaries,
} from './lessonService';

/** Writes into the diary what was taught, or corrects an entry. */
export default function CreateTeacherDiary({navigation, route}: ScreenProps<'CreateTeacherDiary'>) {
  const {isEdit, item, chapter_array = [], date, ...place} = route.params;
  const {employeeId, currentacademicyearid} = useEmployee();
  const today = serverDay(useToday());
  const isLarge = useLargeLetters();
  const form = useForm<DiaryValues>(diaryRules, {
    alerts: true,
    initial: isEdit ? valuesOf(item ?? {}, date ?? today) : valuesOf({}, today),
  });
  const {values, set} = form;

  // What an entry is about stays as it is, so that there is nothing to choose from.
  const chapterid = isEdit ? undefined : values.chapter?.id;
  const topicid = isEdit ? undefined : values.topic?.id;
  const topics = useChoices(async () => (await getTopics(chapterid!)).topic_array, [chapterid]);
  const subtopics = useChoices(
    async () => (await LMSSubTopicDetails(topicid!)).topic_array,
    [topicid],
  );
  const hasNoTopics = topics.data?.length === 0;
  const hasNoSubtopics = subtopics.data?.length === 0;
  const fixed = (what: string) => (isEdit ? `You can not change ${what} in edit mode` : undefined);

  const {selectedSectionID: sectionid, selectedSubjectID: subjectid} = place;
  const save = (sent: DiaryValues) =>
    updateLMSTeacherDiaries({
      sectionid,
      subjectid,
      employeeid: employeeId || undefined,
      chapterid: sent.chapter!.id,
      topicid: sent.topic!.id,
      subtopicid: sent.subtopic!.id,
      coverage_statusid: sent.status!.id,
      coverage_per: wholePercent(sent.coverage),
      academicyearid: currentacademicyearid || undefined,
      remark: sent.remark,
      date: sent.date,
      id: item?.id ?? '',
    });
  const {date: day} = values;
  const saveOnce = useAddOnce(save, {
    isEdit,
    load: async () =>
      (await LMSTeacherDiaries({sectionid, subjectid, date: day})).teacher_diaries_array,
    deps: [day],
    isIt: isWritten,
  });
  const sending = useSending(saveOnce, {
    onSent: navigation.goBack,
    onRefused: ShowAlert,
  });

  return (
    <FormPage
      heading="Teacher Diary"
      navigation={navigation}
      form={form}
      sending={sending}
      buttonTitle={isEdit ? 'Update' : 'Submit'}
      busyTitle="Loading..."
    >
      <ChoiceField
        isRequired
        label="Chapter"
        placeholder="Select Chapter"
        notYet={fixed('chapter')}
        data={chapter_array.map(({chapterid: id, chaptername: name}) => ({id, name}))}
        {...form.choice('chapter')}
        setSelectedValue={chapter =>
          set('chapter', chapter, {topic: undefined, subtopic: undefined})
        }
      />
      <ChoiceField
        isRequired
        label="Topic"
        placeholder={hasNoTopics ? 'No topics' : 'Select Topic'}
        notYet={
          fixed('topic') ||
          (!values.chapter && 'Please select chapter') ||
          (hasNoTopics && 'There is no topic for this chapter') ||
          undefined
        }
        {...topics}
        {...form.choice('topic')}
        setSelectedValue={topic => set('topic', topic, {subtopic: undefined})}
      />
      <ChoiceField
        isRequired
        label="Sub Topic"
        placeholder={hasNoSubtopics ? 'No topics' : 'Select sub topic'}
        notYet={
          fixed('sub topic') ||
          (!values.topic && 'Please select topic') ||
          (hasNoSubtopics && 'There is no sub topic for this topic') ||
          undefined
        }
        {...subtopics}
        {...form.choice('subtopic')}
      />
      <ChoiceField
        isRequired
        label="Status"
        placeholder="Select status"
        data={coverageStatuses}
        {...form.choice('status')}
        setSelectedValue={status => set('status', status, {coverage: coverageOf(status)})}
      />
      <View style={!isLarge && styles.half}>
        <TextField
          isRequired
          label="Coverage Percentage"
          keyboardType="number-pad"
          readOnly={isCompleted(values.status?.id)}
          {...form.field('coverage')}
        />
      </View>
      <TextAreaField label="Remark" placeholder="Enter Remark Here..." {...form.field('remark')} />
      <DayField isRequired label="Date" {...form.choice('date')} />
    </FormPage>
  );
}

const styles = StyleSheet.create({half: {width: '50%', minWidth: 190}});
