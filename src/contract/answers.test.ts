import {loginReport} from './admin';
import {timetableData} from './attendance';
import {vehiclePositionRecord} from './campus';
import {academicSession} from './common';
import {consentFormRecord} from './consent';
import {assignmentRecord, homeworkRecord} from './coursework';
import {learningResource, learningResources, subjectsReply} from './elearning';
import {birthday, employeeRecord} from './employee';
import {feeInstallment, feeInstallmentwiseReply, installmentListReply} from './fees';
import {applicationArray, dashboardData} from './home';
import type {AnyKind} from './kinds';
import {leaveBalances} from './leave';
import {libraryIssueRecord} from './library';
import {liveClassRecord, staffSessionRecord} from './liveclasses';
import {attendanceSummaryCard, hostelStudentReply, periodRosterReply} from './marking';
import {circularRecord, composeDetails, mailRecord, newsRecord} from './messages';
import {feeInit} from './payments';
import {performanceReply} from './progress';
import {quizAnswer, quizQuestion} from './quiz';
import {requisitionItem} from './requisitions';
import {sendOtpReply, verifiedUser} from './signin';
import {complaintRegister} from './stafftools';
import {adhocTask, salarySlip} from './staffwork';
import {staffSyllabusRecord} from './syllabus';

/** What untidy schools write, and what screens get. `same` stands for an answer that has to stay as it came. */
const same = undefined;

test.each<[string, AnyKind, object, object | undefined]>([
  [
    'features without a section, with a sentence for one and with a row lost',
    applicationArray,
    {
      Academics: {},
      Communication: '0 records found',
      other: {'1': {app_id: 'fee', application_name: 5, hidden: '0'}},
    },
    {
      Academics: [],
      Communication: [],
      other: [{app_id: 'fee', application_name: '5', hidden: false}],
    },
  ],
  [
    'a student: numbers for names, and the number that gates and gateways get as it came',
    dashboardData,
    {studentid: '7', house: 5, enrollmentno: 123, family_array: '', hide_class_teacher_name: '0'},
    {studentid: '7', house: '5', enrollmentno: 123, hide_class_teacher_name: false},
  ],
  [
    'a pupil without an advance owes the rest; an unknown wallet is none',
    feeInstallmentwiseReply,
    {data: {total_advance_amt: null, pending_imprest_amt: null, finearray: {}}},
    {data: {total_advance_amt: 0, finearray: []}},
  ],
  [
    'the older list of instalments as JSON text',
    installmentListReply,
    {data: {feeinstallmentarray: '{"0":{"id":1},"2":{"id":2}}', finearray: '0 records found'}},
    {data: {feeinstallmentarray: [{id: 1}, {id: 2}], finearray: []}},
  ],
  ['a mail that takes answers', mailRecord, {no_reply: '0'}, {no_reply: false}],
  ['a mail that takes none', mailRecord, {no_reply: 1, subject: 7}, {no_reply: true, subject: '7'}],
  [
    'a kind of recipients with a telling name',
    composeDetails,
    {confiurationtomap: {Attendance: 'Attendance', List: ''}},
    same,
  ],
  [
    'homework',
    homeworkRecord,
    {id: '7', assignmentname: 1857, submission_required: 1, attachment_array: {image_array: 'No'}},
    {
      id: '7',
      assignmentname: '1857',
      submission_required: true,
      attachment_array: {image_array: []},
    },
  ],
  ['the running year', academicSession, {id: 1, active: 1}, {id: 1, active: true}],
  ['the same told by a flag', academicSession, {id: 1, active: true}, same],
  ['no notice', feeInstallmentwiseReply, {data: {error_msg: 0}}, {data: {}}],
  ['no notice of a payment', feeInit, {msg: 0, error_msg: 0}, {error_msg: 0}],
  ['no notice as PHP writes it', feeInit, {error_msg: []}, {}],
  ['no notice in a list', feeInit, {error_msg: ['']}, {}],
  [
    'ids as lists',
    feeInstallment,
    {referenceIds: [4, '5'], componentperiodids: {'0': 1, '2': 3}},
    {referenceIds: '4,5', componentperiodids: '1,3'},
  ],
  [
    'whom a session is for, as a list and as a text',
    staffSessionRecord,
    {id: 1, sectionids: [4, 5], employeeids: '7, 8'},
    {id: 1, sectionids: '4,5', employeeids: '7, 8'},
  ],
  ['a choice in a list', quizAnswer, {optionids: [7]}, {optionids: '7'}],
  ['a book that is still out', libraryIssueRecord, {returndate: 0}, {}],
  ['a birthday of somebody without a number', birthday, {adm: 0}, {}],
  [
    'one file without its list',
    homeworkRecord,
    {id: 1, attachment_array: {image_array: {filename: 5}}},
    {id: 1, attachment_array: {image_array: [{filename: '5'}]}},
  ],
  [
    'files as JSON texts, one of them damaged',
    circularRecord,
    {id: 1, attachment: {image_array: ['{"filename":"C:\\Users\\a.pdf"}', '{"filename":']}},
    {id: 1, attachment: {image_array: [{filename: 'C:\\Users\\a.pdf'}]}},
  ],
  [
    'a list of files as JSON text, which an edit sends back',
    assignmentRecord,
    {id: 1, attachment_array: '[{"filename":5,"size":12}]'},
    {id: 1, attachment_array: [{filename: 5, size: 12}]},
  ],
  [
    'a file whose text an edit sends back',
    staffSyllabusRecord,
    {id: 1, attachment: {filename: 'a.pdf'}},
    {id: 1, attachment: '{"filename":"a.pdf"}'},
  ],
  [
    'the same of a resource',
    learningResource,
    {document_path: {filename: 'a.pdf'}, audio_file_path: null},
    {document_path: '{"filename":"a.pdf"}'},
  ],
  [
    'stored files that an edit sends back',
    assignmentRecord,
    {id: 7, attachment_array: [{filename: 5, servingUrl: null, size: 12}]},
    same,
  ],
  [
    'switches and places of a resource that go back',
    learningResource,
    {id: '7', comment_required: '0', schedule_type: '3', document_path: '{}', topic_id: ''},
    same,
  ],
  [
    'counts as texts',
    learningResources,
    {documentcount: '2', videocount: '', videolist: 'No videos'},
    {documentcount: 2, videolist: []},
  ],
  [
    'an empty list and an empty map, the wrong way round',
    subjectsReply,
    {data: {subjectlist: {}, chaptercount: []}},
    {data: {subjectlist: [], chaptercount: {}}},
  ],
  [
    'a declaration that an answer sends back',
    consentFormRecord,
    {id: '7', declaration_detail_wh: 5, remarks: null},
    same,
  ],
  [
    'heads of pay with telling names',
    salarySlip,
    {earning_details: [{Leaves: '', Attendance: 0, Basic: '1,500.00'}]},
    same,
  ],
  ['a file in place of its JSON text', newsRecord, {filepath: {id: 7}}, {filepath: '{"id":7}'}],
  [
    'the same where the text goes back with an answer',
    adhocTask,
    {taskid: 1, attachment: {id: 7}},
    {taskid: 1, attachment: '{"id":7}'},
  ],
  ['whose password was forgotten', verifiedUser, {user_number: 7, user_type: 1, userid: '7'}, same],
  ['the number of a sent code', sendOtpReply, {data: {transactionno: 7}}, same],
  ['a complaint', complaintRegister, {isresolved: '0'}, {isresolved: false}],
  [
    'quantities that go back',
    requisitionItem,
    {requisitionitemid: 1, quantity: '48', initiatepo: '0'},
    same,
  ],
  [
    'series that pair with their names by place',
    loginReport,
    {categoryArray: ['a', null, 3], seriesArray: {'1': {name: 5, data: [1, null, '2,000']}}},
    {categoryArray: ['a', null, '3'], seriesArray: [{name: '5', data: [1, null, '2,000']}]},
  ],
  [
    'a day without lessons',
    timetableData,
    {period_array: {'0': {id: 1, name: 5}, '2': {id: '2'}}, dayperiodmap: {'1_1': 'No class'}},
    {period_array: [{id: 1, name: '5'}, {id: '2'}], dayperiodmap: {'1_1': []}},
  ],
  [
    'the marks of a day that somebody has marked',
    attendanceSummaryCard,
    {createdby: false, createdbyname: null},
    {createdby: null, createdbyname: null},
  ],
  [
    'a class without pupils',
    periodRosterReply,
    {data: {student_array: '0 records found'}},
    {data: {student_array: []}},
  ],
  [
    'a class that the school knows nothing of',
    periodRosterReply,
    {data: {student_array: ''}},
    {data: {}},
  ],
  [
    'rows of a hostel that go back whole',
    hostelStudentReply,
    {data: [{student_array: [{name: 5, roomno: null, statusid: '1', bedno: null}]}]},
    same,
  ],
  [
    'a bus that is nowhere',
    vehiclePositionRecord,
    {current_latitude: null, is_tacking_url: null},
    same,
  ],
  [
    'a bus that the app shows',
    vehiclePositionRecord,
    {is_tacking_url: '0'},
    {is_tacking_url: false},
  ],
  [
    'what the meeting SDK takes as text',
    liveClassRecord,
    {zoom_meeting_passcode: 1234},
    {zoom_meeting_passcode: '1234'},
  ],
  [
    'a question, whose ids and marks go back',
    quizQuestion,
    {id: '7', marks: '2.50', question_content: 5, optionlist: {'0': {id: '7'}, '2': {id: 8}}},
    {id: '7', marks: '2.50', question_content: '5', optionlist: [{id: '7'}, {id: 8}]},
  ],
  [
    'marks that pair with their subjects by place',
    performanceReply,
    {data: {analysis_performence_data: [null, {grade: null, marksgrade: [null, {data: 1}]}]}},
    {data: {analysis_performence_data: [null, {marksgrade: [null, {data: 1}]}]}},
  ],
  [
    'days of leave by their type',
    leaveBalances,
    {leaveTypeArray: '[{"id":1,"name":"CL"}]', employee_closing_balance_Obj: []},
    {leaveTypeArray: [{id: 1, name: 'CL'}], employee_closing_balance_Obj: {}},
  ],
  [
    'an employee without classes',
    employeeRecord,
    {classarray: {}, teacherarray: '0 records', home_address: 7},
    {classarray: [], teacherarray: [], home_address: '7'},
  ],
])('%s', (_, kind, sent, read = structuredClone(sent)) => {
  expect(kind(sent)).toStrictEqual(read);
});
