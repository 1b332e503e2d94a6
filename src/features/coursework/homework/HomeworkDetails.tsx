import dayjs from 'dayjs';
import {useState} from 'react';
import {Text, View} from 'react-native';

import {shareAsPdf} from '@/components/files/shareAsPdf';
import {SharingModal} from '@/components/files/SharingModal';
import {StoredFiles} from '@/components/files/StoredFiles';
import {FormPage} from '@/components/forms/FormPage';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {Separator} from '@/components/headers/Separator';
import {NoticeAuthor} from '@/components/notices/NoticeAuthor';
import {NoticeHeading} from '@/components/notices/NoticeHeading';
import {FailureLine} from '@/components/states/BodyState';
import {useLoad} from '@/components/states/useLoad';
import {usePolling} from '@/components/states/usePolling';
import {HtmlBody} from '@/components/text/HtmlBody';
import type {HomeworkRecord} from '@/contract/coursework';
import {formatDay, formatMoment} from '@/lib/dates';
import {authorBlock, noticePdf} from '@/lib/html/noticePdf';
import {sameId} from '@/lib/sameId';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {debugLog} from '@/platform/debugLog';
import {useAppDispatch} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {homework as slice} from '@/Store/slices/homework';
import {texts} from '@/styling/texts';

import {AnswerFields, HandedIn} from './AnswerSection';
import {filesOf, isOver, isSubmitted} from './homeworkFacts';
import {fetchHomework, fetchHomeworkSeen, fetchSubmittedHomework} from './homeworkService';
import {HomeworkStatusChip} from './HomeworkStatusChip';
import {HomeworkStatusRow} from './HomeworkStatusRow';
import {useHomeworkAnswer} from './useHomeworkAnswer';

const share = ({assignmentname = '', ...homework}: HomeworkRecord) => {
  const {date = '', deadlinedate = '', deadlinetime = '', description} = homework;
  const facts = [`Assigned on: ${date}`, `Deadline : ${deadlinedate} ${deadlinetime}`];
  const author = authorBlock(homework.createdbyname ?? '', homework.createdbyimage);
  const page = noticePdf({title: assignmentname, facts, body: description}, author);
  return shareAsPdf(page, assignmentname, 'Shared HomeWork');
};

const Times = ({homework}: {homework: HomeworkRecord}) => {
  const {deadlinedate, deadlinetime, submission_date_time: submitted} = homework;
  return (
    <View>
      <HomeworkStatusRow
        status="Assigned on:"
        date={formatDay(homework.date, 'DD MMM, YY', 'NA')}
      />
      {homework.submission_required && (
        <HomeworkStatusRow
          isDue
          status="Due on:"
          date={formatDay(deadlinedate, 'DD MMM, YY', 'NA')}
          time={
            deadlinetime ? formatMoment(`${deadlinedate} ${deadlinetime}`, undefined, 'NA') : 'NA'
          }
        />
      )}
      {isSubmitted(homework) && (
        <HomeworkStatusRow
          isSubmitted
          status="Submitted on:"
          date={formatDay(submitted, 'DD MMM, YY', '-')}
          time={formatMoment(submitted, undefined, '-')}
        />
      )}
    </View>
  );
};

/** One homework on a page of its own, which takes an answer until the deadline. Nothing opens it: `HomeworkCard` does this. */
export default function HomeworkDetails({navigation, route}: ScreenProps<'HomeworkDetails'>) {
  const {data: given} = route.params;
  const {id} = given;
  const dispatch = useAppDispatch();
  const {studentid, studentprofileid} = useStudent();
  const list = useLoad(
    () => fetchHomework(),
    [],
    reply => dispatch(slice.actions.setHomework(reply.data?.homework_array ?? [])),
  );
  const own = useLoad(() => fetchSubmittedHomework(id), [id]);
  const fresh = list.data?.data?.homework_array?.find(one => sameId(one.id, id)) ?? given;
  const homework: HomeworkRecord = {
    ...fresh,
    student_submit_homework_data:
      own.data?.data?.student_submit_homework_data ?? fresh.student_submit_homework_data,
  };

  const [now, setNow] = useState(dayjs);
  usePolling(() => setNow(dayjs()), 60_000);
  const isDone = isSubmitted(homework);
  const takesAnswer = Boolean(homework.submission_required) && !isDone && !isOver(homework, now);

  const {answerTo, sending} = useHomeworkAnswer(`HomeworkDetails ${id}`, {
    onAnswered: homeworkid => {
      fetchHomeworkSeen({studentid, studentprofileid, homeworkid}).catch(failure =>
        debugLog('fetchHomeworkSeen', failure),
      );
    },
    onFailed: () => {
      void list.reload({isQuiet: true});
      void own.reload({isQuiet: true});
    },
    onSent: () => returnTo('HomeworkMainScreen'),
  });
  const answer = answerTo(homework);
  const files = filesOf(homework);

  return (
    <FormPage
      header={
        <>
          <ActionHeader
            heading="Homework Details"
            navigation={navigation}
            onSharePress={() => void share(homework)}
          />
          <FailureLine failure={list.failure} />
        </>
      }
      form={{
        values: answer.value,
        attempts: answer.attempts,
        isBroken: answer.error !== undefined,
        submit: () => answer.submit,
      }}
      sending={{...sending, run: answer.submit}}
      buttonTitle={takesAnswer ? 'Submit' : undefined}
      busyTitle="Sending..."
      doneTitle="Homework Sent Successfully"
      notSent="Your answer was not sent."
    >
      <View>
        {homework.submission_required && (
          <View style={{marginBottom: 8}}>
            <HomeworkStatusChip homework={homework} />
          </View>
        )}
        <Times homework={homework} />
        <Separator />
        <NoticeHeading>Subject:</NoticeHeading>
        <Text selectable style={texts.title}>
          {homework.assignmentname}
        </Text>
        <NoticeHeading>Description:</NoticeHeading>
        <HtmlBody html={homework.description} />
        {files.length > 0 && <NoticeHeading>Attachments</NoticeHeading>}
        <StoredFiles files={files} />
        <Separator />
        <NoticeAuthor name={homework.createdbyname || 'NA'} photo={homework.createdbyimage} />
        {homework.submission_required && (isDone || takesAnswer) && <Separator />}
        {isDone && homework.submission_required && (
          <HandedIn submission={homework.student_submit_homework_data} />
        )}
        {takesAnswer && <AnswerFields answer={answer} />}
        <SharingModal />
      </View>
    </FormPage>
  );
}
