/*
 * Plays the server for three parts of staff work: visits to leads, tasks that colleagues give each
 * other, and salary slips. Visits and tasks are built from samples for each school and then
 * changed in place by the forms, whereas slips are computed anew for each request. Task forms
 * share one endpoint, which hands them to saveTask when the giver creates or edits a task and to
 * answerTask when the receiver comments. Ids occur both as numbers and as texts, so they are
 * compared with same.
 */
import type {ApiReply, Id} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  AdhocTask,
  adhocTasksReply,
  leadsReply,
  LeadTravelRecord,
  leadTravelsReply,
  SalarySlip,
  salarySlipsReply,
} from '../../src/contract/staffwork';
import {now, readDay, today} from '../core/dates';
import {done, filled, onlyFields, type Endpoints, type StaffCall} from '../core/endpoints';
import {attachment, HERE, keepUpload} from '../core/files';
import {refuse, type Upload} from '../core/request';
import {kept, type School} from '../core/schools';
import {choices, same} from '../core/text';
import {colleagues} from '../data/roster';
import {endedMeanwhile, leads, tasks as sampleTasks, taskStatuses, visits} from '../data/staffWork';

const serverTime = 'YYYY-MM-DD HH:mm:ss';

/**
 * isEndedSoon marks the visit that UpdateLeadTravel answers with a failure; LeadTravels takes it
 * out of the list.
 */
type Visit = LeadTravelRecord & {isEndedSoon?: boolean};

/**
 * An open visit has the text "null" as its end time, not a null value, and UpdateLeadTravel tests
 * for exactly that text. Ids alternate between numbers and texts, and so does the type, the other
 * way round. An unknown expense leaves its field out altogether.
 */
const visitsOf = kept((_school: School): Visit[] =>
  visits.map((visit, place) => {
    const lead = leads[visit.lead]!;
    const start = now().subtract(visit.ago ?? 120, 'hour');
    return {
      id: place % 2 ? String(501 + place) : 501 + place,
      travel_type_id: place % 2 ? visit.type : String(visit.type),
      leadid: lead.id,
      lead_name: lead.name,
      contact_person_name: visit.person ?? '',
      contact_mobile_no: visit.mobile ?? '',
      purpose: visit.purpose ?? '',
      destination: visit.place ?? '',
      ...(visit.expense !== undefined && {expense_amt: visit.expense}),
      meeting_remarks: visit.remark ?? '',
      starttime: visit.ago === undefined ? 'null' : start.format(serverTime),
      end_time: visit.took ? start.add(visit.took, 'minute').format(serverTime) : 'null',
      isEndedSoon: place === endedMeanwhile,
    };
  }),
);

/** The parts of a form by name, in exactly this order; files count among them. */
const checkParts = ({names}: StaffCall, wanted: string) => {
  // Missing, additional or swapped parts are all refused, since the joined names must equal the
  // wanted text.
  if (names.join(' ') !== wanted) {
    refuse(400, `The parts must be ${wanted}`);
  }
};

/** The phone's own time, and both numbers of a place or none. */
const checkMoment = ({longitude, latitude, datetime}: Record<string, string>) => {
  // The values are texts, so "0" counts as given and a place on the equator passes. Number("")
  // would be 0, which is why emptiness is tested first. Both empty is fine, one alone is not.
  const isPlace = [longitude, latitude].every(each => each && Number.isFinite(Number(each)));
  if (!isPlace && (longitude || latitude)) {
    refuse(400, 'There is no such place');
  }
  // Only the form of the time is checked: "9:07 am" passes, "9:7 am" and "9:07 AM" don't. The
  // stored times come from now() instead.
  if (!/^\d\d-\d\d-\d{4} \d{1,2}:\d\d [ap]m$/.test(datetime!)) {
    refuse(400, 'There is no such time');
  }
};

const priorities = choices('High, Medium, Low');

type Task = AdhocTask & {taskno: string};

/**
 * An empty name stays empty, and a text that begins with a brace is passed on as it is. Any other
 * name becomes the JSON of its attachment.
 */
const stored = (name = '') =>
  name && !name.startsWith('{') ? JSON.stringify(attachment(name)) : name;

/** Who gives a task, and who does it. */
const peopleOf = (school: School, by: Id, to: Id) => {
  // An unknown id is refused here, so callers never get a task with half of its people.
  const find = (id: Id) =>
    colleagues(school).find(one => same(one.id, id)) ?? refuse(400, 'There is no such colleague');
  const [from, target] = [find(by), find(to)];
  return {
    ...{assignedby: from.id, assignedbyname: from.name, assignedbyimage: from.photo},
    ...{assignedto: target.id, assignedtoname: target.name, assignedtoimage: target.photo},
  };
};

/**
 * Derives both numbers from a place in the list: place 0 is 901 and T-0101, place 1 is "902" and
 * T-0102. Places must not repeat, or two tasks would share an id.
 */
const numbered = (place: number) => ({
  taskid: place % 2 ? String(901 + place) : 901 + place,
  taskno: `T-${String(101 + place).padStart(4, '0')}`,
});

const tasksOf = kept((school: School): Task[] => {
  const staff = colleagues(school);
  return sampleTasks.map((task, place) => {
    // Where today() is midnight, this is a quarter past ten. Assignment, creation and the due day
    // nine days later all derive from it.
    const given = today().subtract(task.ago, 'day').add(10, 'hour').add(15, 'minute');
    // Tasks with status 5 have no assigndate, and checkUnchanged treats that as an empty text. The
    // due date has two blanks before its time, the same form that saveTask demands of a new one.
    return {
      ...numbered(place),
      taskname: task.name,
      description: task.text ?? '',
      priorityid: task.priority,
      statusid: place % 2 ? String(task.status) : task.status,
      status: taskStatuses[task.status - 1]!.name,
      ...(task.status !== 5 && {assigndate: given.format('DD-MM-YYYY HH:mm:ss')}),
      creationdatetime: given.format('DD-MM-YYYY h:mm:ss'),
      expected_completiondate: given.add(9, 'day').format('DD-MM-YYYY  12:00:00'),
      ...peopleOf(school, staff[task.by]!.id, staff[task.to]!.id),
      attachment: stored(task.file),
      comment_array: (task.comments ?? []).map(({by, ago, text, file}) => ({
        commentedbyname: staff[by]!.name,
        commentdatetime: today().subtract(ago, 'day').add(11, 'hour').format('DD-MM-YYYY HH:mm:ss'),
        comments: text,
        filepath: stored(file),
      })),
    };
  });
});

/** The sample teacher gets, and gives, so many more tasks. */
export const addTasks = (school: School, count = 500) => {
  const all = tasksOf(school);
  // The samples are the first entries only while no new task stands before them, as saveTask puts
  // new ones in front.
  const samples = all.slice(0, sampleTasks.length);
  for (let more = 0; more < count; more++) {
    const place = all.length;
    const sample = samples[more % samples.length]!;
    // The growing place gives each copy its own id, number and name. The copy is shallow and
    // shares its comment_array with the sample, so comments must be added by replacing that array,
    // as answerTask does, not by pushing to it.
    all.push({...sample, ...numbered(place), taskname: `${sample.taskname} (${place})`});
  }
};

const listOf = (
  {school, employee, query}: StaffCall,
  side: 'assignedby' | 'assignedto',
): Sent<typeof adhocTasksReply> => {
  // side picks the tasks that the caller got or gave. An empty statusid keeps every status, and
  // page doesn't cut the list.
  onlyFields(query, 'page', 'statusid');
  return {
    ...done,
    data: {
      task_array: tasksOf(school).filter(
        task =>
          same(task[side], employee.id) && (!query.statusid || same(task.statusid, query.statusid)),
      ),
      task_status_array: taskStatuses,
    },
  };
};

/**
 * The parts that both task forms have in common, in their order. The two forms differ in the name
 * of the file part and in the order of id and oldfilepath at the end.
 */
const common =
  'taskname description priorityid assignedby taskNumber comment statusid old_statusid assigneddate completiondate assignedto';

/** A part with a name and no content says that there is no new file. */
const newFile = (school: School, file?: Upload) =>
  file?.bytes.length ? JSON.stringify(keepUpload(school, file)) : undefined;

/** A task's file comes back with the address under which it was sent out. */
const asStored = (file = '') => file.replace(/https?:\/\/[^/"]+/g, HERE);

type Fields = Record<string, string>;

/** What nobody may change by saving: the number, the file and the dates of the task. */
const checkUnchanged = (task: Task, fields: Fields, created?: string) => {
  // created is the creation time when a task is saved and the assignment time when it is answered;
  // the form sends either one as assigneddate. Absent values equal empty texts.
  const isSame =
    task.taskno === fields.taskNumber &&
    (task.attachment ?? '') === asStored(fields.oldfilepath) &&
    (created ?? '') === fields.assigneddate;
  if (!isSame) {
    refuse(400, 'The task is another one by now');
  }
};

const saveTask = (call: StaffCall, fields: Fields, task?: Task): ApiReply => {
  const {school, employee, files} = call;
  const all = tasksOf(school);
  const name = filled(fields, 'taskname');
  // An untouched due date is accepted in whatever form it was stored. A new task has none to
  // compare with, so its date has to pass the pattern below.
  const isAsBefore = fields.completiondate === task?.expected_completiondate;
  // Both the form and the stored task must name the caller as the giver.
  if (!same(fields.assignedby, employee.id) || (task && !same(task.assignedby, employee.id))) {
    refuse(403, 'This is the task of somebody else');
  }
  if (fields.comment || fields.statusid || fields.old_statusid) {
    refuse(400, 'A task is given without a comment or status');
  }
  if (!isAsBefore && !/^\d\d-\d\d-\d{4} {2}12:00:00$/.test(fields.completiondate!)) {
    refuse(400, 'There is no such day');
  }
  // The task itself is left out of the comparison, or saving it under its own name would be
  // refused.
  if (
    all.some(
      one => one !== task && one.taskname === name && same(one.assignedto, fields.assignedto),
    )
  ) {
    refuse(409, 'This colleague has a task of that name already');
  }
  // A priority outside the choices passes if the task already has it, so that such a task can
  // still be edited.
  if (
    !priorities.some(({id}) => same(id, fields.priorityid)) &&
    task?.priorityid !== Number(fields.priorityid)
  ) {
    refuse(400, 'There is no such priority');
  }
  const changes = {
    taskname: name,
    description: fields.description,
    priorityid: fields.priorityid,
    expected_completiondate: fields.completiondate,
    ...peopleOf(school, employee.id, fields.assignedto!),
    attachment: newFile(school, files[0]) ?? asStored(fields.oldfilepath),
  };
  if (task) {
    // This must come before the assignment, which would overwrite the attachment that is compared
    // here.
    checkUnchanged(task, fields, task.creationdatetime);
    Object.assign(task, changes);
    return done;
  }
  // The result isn't used: the call serves to check the first ten characters as a day.
  readDay(fields.assigneddate!.slice(0, 10));
  // The number continues from the length of the list, which works because tasks are added here but
  // not removed: after 20 tasks comes 921 with T-0121. statusid 2 and taskStatuses[1] name the
  // same status. The creation time is taken from the form, and later edits must send it back
  // unchanged.
  all.unshift({
    ...numbered(all.length),
    statusid: 2,
    status: taskStatuses[1]!.name,
    assigndate: now().format('DD-MM-YYYY HH:mm:ss'),
    creationdatetime: fields.assigneddate,
    comment_array: [],
    ...changes,
  });
  return done;
};

const answerTask = (call: StaffCall, fields: Fields, task: Task): ApiReply => {
  const {school, employee, files} = call;
  const status = taskStatuses.find(({id}) => same(id, fields.statusid));
  checkUnchanged(task, fields, task.assigndate);
  // Here the caller must be the receiver, and the form must name the real giver.
  if (!same(task.assignedto, employee.id) || !same(task.assignedby, fields.assignedby)) {
    refuse(403, 'This is the task of somebody else');
  }
  // The old status must still be the stored one, so an answer based on an outdated list is
  // refused. Returning the refusal tells the compiler that status is defined from here on.
  if (!same(task.statusid, fields.old_statusid) || !status || !fields.comment!.trim()) {
    return refuse(400, 'Please check status and comment');
  }
  // Status 1 is the end: the task stays as it is and the caller gets an ordinary reply with a
  // failure.
  if (same(task.statusid, 1)) {
    return {success: false, message: 'A completed task takes no more comments'};
  }
  // The receiver may be changed along with the status, which passes the task on. The new values
  // are all worked out before the task is touched, so an unknown colleague leaves it unaltered.
  // The comments get a new array because copies from addTasks may share the old one.
  Object.assign(task, {
    priorityid: fields.priorityid,
    statusid: status.id,
    status: status.name,
    ...peopleOf(school, task.assignedby!, fields.assignedto!),
    comment_array: [
      ...task.comment_array!,
      {
        commentedbyname: employee.name,
        commentdatetime: now().format('DD-MM-YYYY HH:mm:ss'),
        comments: fields.comment,
        filepath: newFile(school, files[0]) ?? '{}',
      },
    ],
  });
  return done;
};

/**
 * A normal month earns 63000 and loses 5240, which leaves 57760. With Exam Duty it is 64500, and
 * 59260 remain.
 */
const earnings = {'Basic Pay': 42000, 'House Rent Allowance': 12600, 'Dearness Allowance': 8400};
const deductions = {'Provident Fund': 5040, 'Professional Tax': 200};
const sum = (heads: Record<string, number>) =>
  Object.values(heads).reduce((total, each) => total + each, 0);

/** Every month that has ended in this year and the last; in the first month of the last nobody worked. */
const slipsOf = (yearid: string): SalarySlip[] => {
  const back = today().year() - Number(yearid);
  // month() counts from 0, so it equals the number of months that have ended: 2 in March, and 0 in
  // January, which gives no slips. Other years, or a text that is no number, give none either.
  const last = back === 0 ? today().month() : back === 1 ? 12 : 0;
  return Array.from({length: last}, (_, place): SalarySlip => {
    // Counts down, so the latest month comes first.
    const month = last - place;
    const isUnpaid = back === 1 && month === 1;
    // Exam Duty is paid in months 4, 8 and 12.
    const earned = isUnpaid ? {} : {...earnings, ...(month % 4 === 0 && {'Exam Duty': 1500})};
    const [basic, ...others] = Object.entries(earned);
    const total = sum(earned);
    const less = isUnpaid ? 0 : sum(deductions);
    // The shape varies with the month. Odd months have a text as monthid and, if paid, their
    // earnings in two objects, the basic pay and the rest; even months have a single object. The
    // unpaid month has empty lists and zero sums.
    return {
      monthid: month % 2 ? String(month) : month,
      yearid,
      totalpaidsalary: total - less,
      totalpaidmonthlysalary: total,
      totalearningsalarymonthly: total,
      totaldeductiblemonthly: less,
      earning_details:
        month % 2 && basic
          ? [Object.fromEntries([basic]), Object.fromEntries(others)]
          : isUnpaid
            ? []
            : [earned],
      deduction_details: isUnpaid ? [] : [deductions],
      // the older ones begin without a slash
      salaryslipdownload: `${back ? '' : '/'}files/payslip-${yearid}-${String(month).padStart(2, '0')}.pdf`,
    };
  });
};

export const staffWork: Endpoints = {
  staff: {
    'POST api/employee/LeadTravels': ({school, names}): Sent<typeof leadTravelsReply> => {
      if (names.length) {
        refuse(400, 'This request has no body');
      }
      const lead_travels = visitsOf(school).map(({isEndedSoon: _soon, ...visit}) => visit);
      return {...done, data: {lead_travels}};
    },
    'POST api/employee/LeadSearch': ({fields}): Sent<typeof leadsReply> => {
      onlyFields(fields, 'fts');
      // An empty search finds all leads, since every name includes the empty text.
      const wanted = String(fields.fts).trim().toLowerCase();
      return {
        ...done,
        data: {leads: leads.filter(({name}) => name.toLowerCase().includes(wanted))},
      };
    },
    'POST api/employee/AddLeadTravel': (call): ApiReply => {
      checkParts(
        call,
        'leadid travel_type_id contact_mobile_no contact_person_name purpose destination expense_amt longitude latitude address datetime',
      );
      const all = visitsOf(call.school);
      const fields = call.fields as Fields;
      checkMoment(fields);
      const {leadid, travel_type_id} = fields;
      const lead = leads.find(({id}) => same(id, leadid));
      // A visit may do without a lead, but a leadid that is sent must exist.
      if ((leadid && !lead) || !/^[12]$/.test(travel_type_id!)) {
        refuse(400, 'There is no such lead');
      }
      // The id follows from the length, which is enough because visits are added but not removed:
      // with 8 visits the next is 509. It starts open, with "null" as its end.
      all.unshift({
        id: 501 + all.length,
        travel_type_id,
        leadid,
        lead_name: lead?.name ?? '',
        contact_person_name: fields.contact_person_name,
        contact_mobile_no: fields.contact_mobile_no,
        purpose: fields.purpose,
        destination: fields.destination,
        expense_amt: fields.expense_amt,
        meeting_remarks: '',
        starttime: now().format(serverTime),
        end_time: 'null',
      });
      return done;
    },
    'POST api/employee/UpdateLeadTravel': (call): ApiReply => {
      checkParts(
        call,
        'meeting_remarks next_action next_action_date datetime expense_amt user_id id lead_id travel_type_id longitude latitude address file',
      );
      const fields = call.fields as Fields;
      checkMoment(fields);
      readDay(fields.next_action_date!);
      const visit = visitsOf(call.school).find(({id}) => same(id, fields.id));
      // The lead, the type and the employee must all fit the visit, not just its id.
      const isKnown =
        visit &&
        same(visit.leadid, fields.lead_id) &&
        same(visit.travel_type_id, fields.travel_type_id) &&
        same(call.employee.id, fields.user_id);
      const [photo] = call.files;
      // The photo may be missing, but it must not be an empty file or a text in the file's place.
      // A visit that has ended can't be ended again.
      if (!isKnown || visit.end_time !== 'null' || fields.file || photo?.bytes.length === 0) {
        return refuse(400, 'Please check the visit');
      }
      // Set before the mark is looked at, so the visit that the office ended also shows as ended
      // in the next list, though its remarks and expense are not taken.
      visit.end_time = now().format(serverTime);
      if (visit.isEndedSoon) {
        return {success: false, message: 'The office has ended this visit meanwhile'};
      }
      Object.assign(visit, {
        meeting_remarks: filled(fields, 'meeting_remarks'),
        expense_amt: filled(fields, 'expense_amt'),
      });
      return done;
    },
    'POST api/employee/MyAdhocTasks': call => listOf(call, 'assignedto'),
    'POST api/employee/AssignedAdhocTasks': call => listOf(call, 'assignedby'),
    'POST api/employee/UpdateMyAdhocTask': (call): ApiReply => {
      const fields = call.fields as Fields;
      // The name of the first part tells the two forms apart: "file1" is an answer, and anything
      // else is checked as a form for saving.
      const isAnswer = call.names[0] === 'file1';
      checkParts(
        call,
        isAnswer ? `file1 ${common} id oldfilepath` : `file ${common} oldfilepath id`,
      );
      if (call.files.length !== 1) {
        refuse(400, 'The first part must be a file');
      }
      const task = tasksOf(call.school).find(({taskid}) => same(taskid, fields.id));
      // An empty id is allowed just for saving, where it means a new task. An answer needs an
      // existing one, which is why task! holds below.
      if (!task && (fields.id || isAnswer)) {
        refuse(404, 'There is no such task');
      }
      return isAnswer ? answerTask(call, fields, task!) : saveTask(call, fields, task);
    },
    'POST api/employee/SalarySlips': ({query}): Sent<typeof salarySlipsReply> => {
      onlyFields(query, 'year');
      return {...done, data: {salary_slip_data: slipsOf(filled(query, 'year'))}};
    },
  },
};
