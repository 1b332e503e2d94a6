import type {
  meetingSavedReply,
  visitorMeetingsReply,
  visitorsReply,
} from '../../src/contract/admin';
import type {Sent} from '../../src/contract/kinds';
import {done, filled, onlyFields, required, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import type {School} from '../core/schools';
import {
  closedMeeting,
  meetingsOf,
  meetingStatuses,
  visitorsOf,
  withdrawnMeeting,
} from '../data/visitors';

const meetingIn = (school: School, fields: Record<string, unknown>) => {
  const id = filled(fields, 'id');
  return (
    meetingsOf(school).find(each => String(each.id) === id && each.type === fields.type) ??
    refuse(400, 'There is no such request')
  );
};

const saved: Sent<typeof meetingSavedReply> = {...done, code: 200};

export const visitors: Endpoints = {
  staff: {
    'POST api/admin/visitorsInfo': ({school, fields}): Sent<typeof visitorsReply> => {
      onlyFields(fields, 'fromdate', 'todate', 'fts', 'user_type', 'studentprofileid');
      return {...done, data: [visitorsOf(school)]};
    },
    'POST api/employee/VisitorMeetingRemarks': ({
      school,
      employee,
      fields,
    }): Sent<typeof visitorMeetingsReply> => {
      onlyFields(fields, 'employeeid');
      const isOwn = filled(fields, 'employeeid') === String(employee.id);
      return {...done, data: {visitor_array: isOwn ? meetingsOf(school) : []}};
    },
    'POST api/employee/UpdateVisitorMeetingStatus': ({
      school,
      fields,
    }): Sent<typeof meetingSavedReply> => {
      onlyFields(fields, 'id', 'employeeid', 'statusid', 'type');
      const meeting = meetingIn(school, fields);
      const statusid = Number(fields.statusid);
      if (statusid !== 2 && statusid !== 3) {
        refuse(400, 'A request is approved or rejected');
      }
      if (String(meeting.statusid) !== '1') {
        refuse(400, 'This request is decided already');
      }
      if (meeting.id === withdrawnMeeting) {
        return {code: 409, message: 'The visitor has withdrawn this request.'};
      }
      Object.assign(meeting, {statusid, status_name: meetingStatuses[statusid as 2 | 3]});
      return saved;
    },
    'POST api/employee/UpdateVisitorMeetingRemarks': ({
      school,
      fields,
    }): Sent<typeof meetingSavedReply> => {
      onlyFields(fields, 'id', 'employeeid', 'remarks', 'type');
      const meeting = meetingIn(school, fields);
      if (meeting.id === closedMeeting) {
        return {success: false, code: 423, message: 'This visit is closed.'};
      }
      meeting.purpose = required(fields, 'remarks');
      return saved;
    },
  },
};
