/*
 * Runs the tests of a student from the lists through start, saving and submission to the result.
 * testsOf builds the past and the live tests once, and the handlers then change those objects in
 * place, which needs kept to return the same list. A test moves from live to completed as soon as
 * submittedAt is set. Question and option ids are computed from the test's id and positions, so
 * answers, replies and marking must all use the same two functions. changeQuiz alters running
 * tests from outside, and heldQuizzes reports what has been received.
 */
import type {Dayjs} from 'dayjs';

import type {ApiReply, Id, ServerAttachment} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  quizInstructionReply,
  quizListsReply,
  quizResultReply,
  quizSaveReply,
  quizTimeReply,
  quizVerificationReply,
  staffQuizReply,
  groupQuizStartReply,
  QuizAnswer,
  quizQuestion,
  quizRecord,
  QuizStartData,
  quizStartReply,
} from '../../src/contract/quiz';
import {DMY, now} from '../core/dates';
import {
  done,
  filled,
  formFiles,
  required,
  type Endpoints,
  type StudentCall,
} from '../core/endpoints';
import {attachment, keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type Student} from '../core/schools';
import {subjects} from '../data/people';
import {completedTitles, instructions, liveQuizzes, paper, type LiveQuiz} from '../data/quizzes';

/** A test as this school keeps it for one student. */
type Taken = Omit<LiveQuiz, 'sheets'> & {
  /**
   * Live tests count from 501 and past ones from 1001. Whether the id is odd, even or divisible by
   * three also decides which fields go out as numbers or as texts.
   */
  id: number;
  from: Dayjs;
  to: Dayjs;
  /**
   * The key is the question's id as text, whichever form the reply sends.
   */
  answers: Map<string, QuizAnswer>;
  /**
   * The keys are image_1, image_2 and so on.
   */
  sheets: Record<string, ServerAttachment>;
  screenshots: number;
  /**
   * The groups in the order in which they were handed in, as the app named them.
   */
  submittedGroups: string[];
  /** when the time is over; unknown until the first start */
  endsAt?: Dayjs;
  /** seconds that were left when the school gave more time; a new start knows of it */
  extended?: number;
  /**
   * The time of the latest photo; a new one starts the wait again.
   */
  photoAt?: Dayjs;
  /** when a photo is approved by itself; never when the office lets the student wait */
  approvedAfter: number | null;
  /**
   * Its presence alone marks the test as completed. It is set with ??=, so a repeated submission
   * keeps the first time.
   */
  submittedAt?: Dayjs;
  /**
   * Holds back the result even though the test is submitted.
   */
  isUnpublished?: boolean;
};

/**
 * The number of past tests, and so also the index where the live ones begin; heldQuizzes cuts the
 * list there.
 */
const completed = 300;

/**
 * Makes a test that nobody has begun. The map and the lists are new for each call, so no two
 * students share answers. Numbered sheets of the sample become image_1 and so on, and a photo is
 * approved after eight seconds unless changeQuiz says otherwise.
 */
const open = (quiz: LiveQuiz, id: number, from: Dayjs, to: Dayjs): Taken => ({
  ...quiz,
  ...{id, from, to, answers: new Map(), screenshots: 0, submittedGroups: []},
  sheets: Object.fromEntries(
    Object.entries(quiz.sheets ?? {}).map(([number, file]) => [
      `image_${number}`,
      attachment(file),
    ]),
  ),
  approvedAfter: 8,
});

/**
 * The first question of test 501 is 501001, the second 501002. Up to 999 questions fit before the
 * ids run into those of the next test.
 */
const questionId = (quiz: Taken, place: number) => quiz.id * 1000 + place + 1;
/**
 * Adds one digit to the question's id, so the third option of 501001 is 5010012. This leaves room
 * for ten options.
 */
const optionId = (quiz: Taken, place: number, option: number) =>
  questionId(quiz, place) * 10 + option;

const testsOf = kept((_: Student) => {
  // One moment serves for all tests, so they cannot fall on different sides of an hour or a day.
  const opened = now();
  const live = liveQuizzes.map((quiz, index) => {
    // Window hours count from the start of the present hour and may lie before it. Without a
    // window the test is open from the full hour until minute 59, so it is open at the moment it
    // is made.
    const [from, to] = quiz.window
      ? quiz.window.map(hours => opened.startOf('hour').add(hours, 'hour'))
      : [opened.startOf('hour'), opened.startOf('hour').add(59, 'minute')];
    const taken = open(quiz, 501 + index, from!, to!);
    // These questions are answered beforehand: with the second option where there are options,
    // otherwise with a text and a picture.
    for (const place of quiz.answered ?? []) {
      const {options} = quiz.questions[place]!;
      taken.answers.set(
        String(questionId(taken, place)),
        options
          ? {optionids: optionId(taken, place, 1), option_contents: ''}
          : {
              optionids: '',
              option_contents: 'Begun on the first day.',
              student_attachment_object: {image_1: attachment('science-fair.png')},
            },
      );
    }
    return taken;
  });
  // The oldest comes first: index 0 lies 300 days back and index 299 is yesterday, each at ten
  // o'clock.
  const before = Array.from({length: completed}, (__, index) => {
    const day = opened
      .startOf('day')
      .subtract(completed - index, 'day')
      .hour(10);
    const quiz: LiveQuiz = {
      subject: subjects[index % 4]!,
      title: `${completedTitles[index % completedTitles.length]!} ${index + 1}`,
      kind: 'plain',
      minutes: 30,
      questions: paper(6, index % 12),
    };
    const taken = open(quiz, 1001 + index, day, day.add(1, 'hour'));
    quiz.questions.forEach(({options}, place) => {
      // Every fifth sum of index and place stays unanswered, so results also show gaps. In the
      // first past test that includes the first question.
      if ((index + place) % 5) {
        // Varies the chosen option. With index 3, place 4 and four options it is 7 % 4 = 3, the
        // last one. Without options the divisor is 1 and the value is not used.
        const option = (index + place) % (options?.length ?? 1);
        taken.answers.set(
          String(questionId(taken, place)),
          options
            ? {optionids: String(optionId(taken, place, option)), option_contents: ''}
            : {optionids: '', option_contents: 'Because a<b, and b<c, light comes first.'},
        );
      }
    });
    // Each was handed in 25 minutes after its start. Only the last but one, id 1299, has no
    // published result.
    return Object.assign(taken, {
      submittedAt: day.add(25, 'minute'),
      isUnpublished: index === completed - 2,
    });
  });
  // The order matters: heldQuizzes expects the past tests first, and the staff list takes its
  // newest rows from the end.
  return [...before, ...live];
});

/**
 * Compares as text because ids arrive as numbers in JSON and as texts in forms and queries. A
 * missing id matches nothing and is refused too.
 */
const testOf = (student: Student, id: unknown) =>
  testsOf(student).find(quiz => String(quiz.id) === String(id)) ??
  refuse(404, 'There is no such test');

/** Ids come as numbers in one test and as texts in the next. */
const idOf = (quiz: Taken, id: number): Id => (quiz.id % 2 ? id : String(id));

/**
 * A question without marks of its own counts 1, both in the total and in the result.
 */
const marksOf = ({marks = 1}: {marks?: number}) => marks;
const totalMarks = ({questions}: Taken) =>
  questions.reduce((sum, question) => sum + marksOf(question), 0);

/**
 * The flags come from the text of kind. It may hold several words, so a watched test can be a
 * consolidated one as well, while a group test must match exactly.
 */
const recordOf = (quiz: Taken): Sent<typeof quizRecord> => ({
  quizid: idOf(quiz, quiz.id),
  subject_name: quiz.subject,
  title: quiz.title,
  quiz_start_date_time: quiz.from.format(`${DMY} HH:mm`),
  quiz_end_date_time: quiz.to.format(`${DMY} HH:mm`),
  quiz_start_date_time_obj: quiz.from.format('DD MMM YYYY, hh:mm A'),
  quiz_end_date_time_obj: quiz.to.format('DD MMM YYYY, hh:mm A'),
  duration: quiz.minutes,
  total_question: quiz.questions.length,
  total_marks: totalMarks(quiz),
  is_consolidate_view: /consolidated/i.test(quiz.kind),
  is_group_wise_quiz: quiz.kind === 'group' ? 1 : 0,
  is_live_proctoring: quiz.kind.startsWith('proctored') ? 1 : 0,
});

type Question = Sent<typeof quizQuestion>;

/**
 * The type is 2 with options and 1 without, sent as text when the test's id is divisible by three.
 * Test 501 thus has numeric ids but types as text. An option that does not begin with a tag is
 * wrapped in a paragraph. Solutions are added only on request, so the replies to a start do not
 * carry them.
 */
const questionsOf = (quiz: Taken, withSolution = false): Question[] =>
  quiz.questions.map((question, place) => ({
    id: idOf(quiz, questionId(quiz, place)),
    sequnce: (quiz.firstNumber ?? 1) + place,
    questiontypeid: quiz.id % 3 ? (question.options ? 2 : 1) : question.options ? '2' : '1',
    marks: marksOf(question),
    question_content: question.text,
    question_pdf: question.file ? JSON.stringify(attachment(question.file)) : '{}',
    optionlist: question.options?.map((option, at) => ({
      id: quiz.id % 2 ? optionId(quiz, place, at) : String(optionId(quiz, place, at)),
      option_value: /^</.test(option) ? option : `<p>${option}</p>`,
    })),
    studentQuizQuestionAnswer: quiz.answers.get(String(questionId(quiz, place))) ?? null,
    ...(withSolution && {solution_content: question.solution ?? ''}),
  }));

/** What both ways to start have in common. */
const start = ({student, fields}: StudentCall): [Taken, Omit<QuizStartData, 'question_array'>] => {
  const quiz = testOf(student, filled(fields, 'quizid'));
  filled(fields, 'studentid');
  filled(fields, 'studentprofileid');
  // started has already answered for submitted tests, so this is reached only if start is called
  // without that check.
  if (quiz.submittedAt) {
    throw new Error('submitted');
  }
  // Only the first start sets the end. Someone who leaves a test of 30 minutes and returns after
  // ten gets 1200 seconds, not a fresh half hour. The rest can fall below zero once the time is
  // over.
  quiz.endsAt ??= now().add(quiz.minutes, 'minute');
  // The seconds computed below already contain the added time, so the notice for extendQuizTime is
  // used up.
  quiz.extended = undefined;
  return [
    quiz,
    {
      question_type_array: [
        {id: 1, name: 'Subjective'},
        {id: 2, name: 'Objective'},
      ],
      questionpapername: `${quiz.subject} ${quiz.title}`,
      examtime_seconds: quiz.endsAt.diff(now(), 'second'),
      totaltime: quiz.minutes,
      is_hide_marks: quiz.title === 'Two Minutes',
      is_attachment_reqired: true,
      all_type_attachment_in_mobile: quiz.id % 2 === 0,
      student_attachment: JSON.stringify(quiz.sheets),
    },
  ];
};

/**
 * Checks for a submitted test before start runs, and answers with a message in place of an error
 * status. The two kinds of start differ only in the reply function, which receives the test and
 * the shared data.
 */
const started = <Reply>(
  call: StudentCall,
  reply: (...parts: ReturnType<typeof start>) => Reply,
) => {
  if (testOf(call.student, call.fields.quizid).submittedAt) {
    return {message: 'Failed', errors: [{message: 'You have already submitted this test.'}]};
  }
  return reply(...start(call));
};

/**
 * The parsed JSON of the request. Only the named fields have a known type; the others are
 * converted where they are read.
 */
type SaveRequest = Record<string, unknown> & {questionid?: Id; issubmit?: boolean};

/** The files of an answer by slot, after those that came and those that were taken away. */
const filesAfter = (call: StudentCall, before: QuizAnswer | undefined, request: SaveRequest) => {
  const held = before?.student_attachment_object;
  // Works on a copy; the former answer stays as it was until save stores the new one.
  const slots = {...(typeof held === 'object' ? held : {})};
  // The mere presence of this key tells the two request forms apart, even when its value is false.
  const isNumbered = 'attachment_1_changed' in request;
  for (const number of [1, 2, 3, 4, 5]) {
    // Slots marked as changed are emptied first, so a picture taken away without a new one is
    // gone, and a new one finds its place free.
    if (request[`attachment_${number}_changed`]) {
      delete slots[`image_${number}`];
    }
  }
  const order = ['questionSaveRequest', 'files'];
  for (const file of formFiles(call, isNumbered ? order.reverse() : order)) {
    // A watched test names its files as the phone does, and may send one twice.
    const known = Object.keys(slots).find(slot => slots[slot]!.filename === file.filename);
    const slot = known ?? `image_${Object.keys(slots).length + 1}`;
    // In the numbered form the file's own name is the slot, so sending the same file twice leaves
    // one entry.
    slots[isNumbered ? file.filename : slot] = keepUpload(call.school, file);
  }
  return slots;
};

/**
 * Stores one answer, submits the test, or does both in one request. The answer is written first,
 * so the last one counts when it arrives together with the submission.
 */
const save = (call: StudentCall): Sent<typeof quizSaveReply> => {
  const request = JSON.parse(filled(call.fields, 'questionSaveRequest')) as SaveRequest;
  const quiz = testOf(call.student, request.quizid);
  if (String(request.studentid) !== String(call.student.studentid)) {
    refuse(403, 'This is another student');
  }
  // A late answer gets a message, but a request with issubmit passes, so the app can repeat a
  // submission whose reply was lost.
  if (quiz.submittedAt && !request.issubmit) {
    return {message: 'Failed', data: {msg: 'This test has already been submitted.'}};
  }
  if (request.questionid) {
    // Recomputes the id of each question to find its place; an id from another test matches none.
    const place = quiz.questions.findIndex(
      (_, at) => String(questionId(quiz, at)) === String(request.questionid),
    );
    if (place < 0) {
      refuse(400, 'There is no such question');
    }
    const key = String(questionId(quiz, place));
    // Replaces the whole answer, so a field that was not sent becomes blank. Only the files carry
    // over: filesAfter reads the former answer before set overwrites it.
    quiz.answers.set(key, {
      optionids: (request.optioncorrectids ?? '') as Id,
      option_contents: String(request.option_contents ?? ''),
      student_attachment_object: filesAfter(call, quiz.answers.get(key), request),
    });
  }
  if (request.issubmit) {
    quiz.submittedAt ??= now();
  }
  return done;
};

/**
 * Takes the answer sheets of a test in two forms: one sheet at a time while the test runs, or all
 * of them at the end.
 */
const saveSheets = (call: StudentCall): ApiReply => {
  const {fields, files, school, student} = call;
  const quiz = testOf(student, filled(fields, 'quizid'));
  filled(fields, 'studentid');
  // A request without a counter is the final one, and so is any with is_auto_submit, even if it
  // has a counter.
  const isEnd = 'is_auto_submit' in fields || !('counter' in fields);
  if (quiz.submittedAt && !isEnd) {
    refuse(422, 'This test has already been submitted.');
  }
  if (isEnd) {
    // Numbered from 1 in the order of arrival, so the third file replaces image_3. Sheets beyond
    // the files sent stay as they were.
    files.forEach((file, index) => {
      quiz.sheets[`image_${index + 1}`] = keepUpload(school, file);
    });
    quiz.submittedAt ??= now();
  } else {
    const slot = `image_${required(fields, 'counter')}`;
    // Deleting comes first, so a counter without a file removes that sheet: counter 3 alone clears
    // image_3.
    delete quiz.sheets[slot];
    if (files[0]) {
      quiz.sheets[slot] = keepUpload(school, files[0]);
    }
  }
  return done;
};

/**
 * Without a right option the -1 gives an id just below those of this question's options, so none
 * of them matches. A missing answer becomes the text undefined and matches nothing either.
 */
const isRight = (quiz: Taken, question: Question, place: number) =>
  String(question.studentQuizQuestionAnswer?.optionids) ===
  String(optionId(quiz, place, quiz.questions[place]!.right ?? -1));

const resultOf = (quiz: Taken): Sent<typeof quizResultReply> => {
  const questions = questionsOf(quiz, true);
  // An answer counts if it has an option or some text; files alone do not count. With five of six
  // answered, attempt_percentage is 83.
  const answered = questions.filter(({studentQuizQuestionAnswer: answer}) =>
    Boolean(Number(answer?.optionids) || answer?.option_contents),
  ).length;
  // Any text earns the full marks of its question, as nobody reads it here. An option earns them
  // only if it is the right one.
  const marks = questions.reduce((sum, question, place) => {
    const text = question.studentQuizQuestionAnswer?.option_contents;
    return sum + (text || isRight(quiz, question, place) ? Number(question.marks) : 0);
  }, 0);
  const end = quiz.submittedAt ?? quiz.to;
  return {
    ...done,
    data: {
      quiz_name: quiz.title,
      subjectname: quiz.subject,
      quiz_date_time: end.format(`${DMY} HH:mm`),
      time: `${quiz.minutes} Minutes`,
      attempt_percentage: Math.round((100 * answered) / questions.length),
      total_quiz_marks_obtain: marks,
      total_quiz_marks: totalMarks(quiz),
      total_questions: questions.length,
      total_answered: answered,
      total_not_answered: questions.length - answered,
      chapter_question_array: questions,
    },
  };
};

/**
 * Worked out on each request, with no timer. With the usual eight seconds a photo of 10:00:00 is
 * approved from 10:00:08. A limit of 0 approves at once and null never, which is why null is
 * tested apart from 0.
 */
const isApproved = ({photoAt, approvedAfter}: Taken) =>
  Boolean(photoAt && approvedAfter !== null && now().diff(photoAt, 'second') >= approvedAfter);

export const quiz: Endpoints = {
  student: {
    'GET api/mobile/quizzes': ({student}): Sent<typeof quizListsReply> => {
      const tests = testsOf(student);
      return {
        ...done,
        data: {
          lstLiveQuizes: tests.filter(({submittedAt}) => !submittedAt).map(recordOf),
          lstCompletedQuizes: tests.filter(({submittedAt}) => submittedAt).map(recordOf),
        },
      };
    },
    'GET api/mobile/quizInstruction': ({student, query}): Sent<typeof quizInstructionReply> => {
      const {title, subject} = testOf(student, filled(query, 'quizid'));
      return {...done, data: {instruction: `<h3>${subject}: ${title}</h3>${instructions}`}};
    },
    'POST api/mobile/startQuiz': call =>
      started(call, (test, data): Sent<typeof quizStartReply> => ({
        ...done,
        data: {...data, question_array: questionsOf(test)},
      })),
    'POST api/mobile/startGroupQuiz': call =>
      started(call, (test, data): Sent<typeof groupQuizStartReply> => {
        // All questions are numbered first, then each group cuts its share from the front of the
        // list. With counts 3 and 2 the groups get questions 1 to 3 and 4 to 5, so the groups must
        // stand in the order of the questions.
        const questions = questionsOf(test);
        return {
          ...done,
          data: {
            ...data,
            question_array: test.groups?.map(([group_name, count, most], index) => ({
              group_name,
              question_paper_group_id: test.id * 10 + index,
              max_attempt_question: String(most),
              listAllChapterQuestion: questions.splice(0, count),
            })),
          },
        };
      }),
    'GET api/mobile/extendQuizTime': ({student, query}): Sent<typeof quizTimeReply> => {
      // Tells of added time until the next start clears it. Minutes are rounded up: 90 seconds
      // give 2 minutes. Without an extension both values are 0.
      const {extended} = testOf(student, filled(query, 'quizid'));
      return {
        ...done,
        data: {
          examtime_minute: extended === undefined ? 0 : Math.ceil(extended / 60),
          examtime_seconds: extended ?? 0,
        },
      };
    },
    'POST api/mobile/savequizanswer': save,
    'POST api/mobile/saveconsolidatequizanswer': saveSheets,
    'POST api/mobile/clearQuizQuestion': ({student, fields}): Sent<typeof quizSaveReply> => {
      const test = testOf(student, filled(fields, 'quizid'));
      filled(fields, 'studentid');
      if (test.submittedAt) {
        return {message: 'Failed', errors: {message: 'This test has already been submitted.'}};
      }
      // Removes the text, the option and the files together. An id without an answer changes
      // nothing and still gets the success message.
      test.answers.delete(filled(fields, 'questionid'));
      return {success: true, message: 'Question refresh successfully'};
    },
    'POST api/mobile/submitGroupQuiz': ({student, fields}): Sent<typeof quizSaveReply> => {
      const test = testOf(student, filled(fields, 'quizid'));
      filled(fields, 'studentid');
      // Only noted down; the test itself stays open until savequizanswer or
      // saveconsolidatequizanswer submits it.
      test.submittedGroups.push(filled(fields, 'question_group'));
      return {success: true, message: 'Group Submitted Successfully.'};
    },
    'GET api/mobile/quizresult': ({student, query}): Sent<typeof quizResultReply> => {
      filled(query, 'studentid');
      const test = testOf(student, filled(query, 'quizid'));
      // A test still running and one held back get the same refusal, so the app cannot tell them
      // apart by it.
      if (!test.submittedAt || test.isUnpublished) {
        refuse(422, 'Result is not publish yet. Your teacher will publish it after the review.');
      }
      return resultOf(test);
    },
    'POST api/mobile/SQSUPLOADS3': ({student, fields}): ApiReply => {
      filled(fields, 'attach_data');
      // The picture must be there but is not kept; only the number of pictures is.
      testOf(student, filled(fields, 'quizid')).screenshots++;
      return done;
    },
    'POST api/mobile/saveStudentVarificationImage': ({student, fields, files}): ApiReply => {
      if (!files.length) {
        refuse(400, 'The form holds no photo');
      }
      testOf(student, filled(fields, 'quizid')).photoAt = now();
      return done;
    },
    'GET api/mobile/CheckStudentImageVarifed': ({
      student,
      query,
    }): Sent<typeof quizVerificationReply> => {
      filled(query, 'studentid');
      const test = testOf(student, filled(query, 'quizid'));
      // Approval goes out as the text 2, anything else as the number 1, so the app has to accept
      // both types.
      return {...done, data: {varification_status_id: isApproved(test) ? '2' : 1}};
    },
  },
  staff: {
    'POST api/employee/quizzes': ({school}): Sent<typeof staffQuizReply> => {
      // The staff see the tests of the first student of the first account, so what that student
      // submits moves between the two lists here as well.
      const tests = testsOf(school.accounts[0]!.students[0]!);
      // Takes the last forty of each kind. The past tests run from old to new, so these are the
      // latest ones.
      const rows = (isLive: boolean) =>
        tests
          .filter(({submittedAt}) => !submittedAt === isLive)
          .slice(-40)
          .map(test => ({
            id: test.id,
            name: test.subject,
            title: test.title,
            exam_date: test.from.format('DD MMM YYYY'),
            starttime: test.from.format('hh:mm A'),
            endtime: test.to.format('hh:mm A'),
            exam_time: test.minutes,
            total_question: test.questions.length,
            total_marks: totalMarks(test),
          }));
      return {...done, listAllQuizes: rows(true), listCompletedQuizes: rows(false)};
    },
  },
};

/** `seconds` and `minutes` from now end the test; `approve` answers a photo at once, or never. */
export type QuizChange = {quizid?: Id; minutes?: number; seconds?: number; approve?: boolean};

export const changeQuiz = (student: Student, {quizid, minutes, seconds, approve}: QuizChange) => {
  // Submitted tests are left alone. Without a quizid the change applies to each test still open.
  const tests = testsOf(student).filter(
    ({id, submittedAt}) => !submittedAt && (quizid === undefined || String(id) === String(quizid)),
  );
  for (const test of tests) {
    if (minutes !== undefined || seconds !== undefined) {
      // Minutes and seconds add up: 2 and 30 give 150. The end is set anew from this moment and
      // not added to the time that was left, so it can also shorten a test.
      test.extended = (minutes ?? 0) * 60 + (seconds ?? 0);
      test.endsAt = now().add(test.extended, 'second');
    }
    if (approve !== undefined) {
      // Takes effect for a photo already sent too, since isApproved reads the limit on each
      // request.
      test.approvedAfter = approve ? 0 : null;
    }
  }
};

/** What the school holds of the tests that the student has taken part in. */
export const heldQuizzes = (student: Student) =>
  testsOf(student)
    .slice(completed)
    .map(({id, subject, title, answers, sheets, screenshots, submittedGroups, submittedAt}) => ({
      ...{id, name: `${subject} ${title}`, sheets, screenshots, submittedGroups},
      isSubmitted: Boolean(submittedAt),
      answers: Object.fromEntries(answers),
    }));
