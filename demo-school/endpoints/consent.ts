import type {ApiReply} from '../../src/contract/common';
import type {
  consentCodeReply,
  ConsentFormRecord,
  consentFormsReply,
} from '../../src/contract/consent';
import type {Sent} from '../../src/contract/kinds';
import {daysAgo, DMY} from '../core/dates';
import {done, filled, type Endpoints, type StudentCall} from '../core/endpoints';
import {keepUpload} from '../core/files';
import {inkOf} from '../core/png';
import {refuse} from '../core/request';
import {kept, type Student} from '../core/schools';
import {choices} from '../core/text';
import {consents, withdrawn} from '../data/consents';

const statuses = choices('Pending, Accept, Reject');

type Kept = ConsentFormRecord & {signature?: string};
/** `code` is the next one. */
type Desk = {forms: Kept[]; code: number};

const deskOf = kept((student: Student): Desk => ({
  code: 1234,
  forms: consents.map(([days, status_name, subject, text, remarks], place) => {
    const id = student.studentprofileid * 100 + place;
    const statusid = statuses.findIndex(({name}) => name === status_name) + 1;
    return {
      // ids and statuses come as numbers or as texts
      ...(place % 2 ? {id, statusid} : {id: String(id), statusid: String(statusid)}),
      declaration_subject: subject,
      declaration_detail_wh: text,
      creationdate: daysAgo(days).format(DMY),
      status_name,
      remarks: remarks ?? null,
    };
  }),
}));

/** The signatures that the school holds of a student, each with the address of its picture. */
export const signaturesOf = (student: Student) =>
  deskOf(student).forms.flatMap(({declaration_subject, signature}) =>
    signature ? [{declaration_subject, signature}] : [],
  );

const names = ['statusid', 'updated_declaration_detail', 'remarks', 'id'];

/** An acceptance has a picture before its fields, and these are JSON; those of a rejection are plain. */
const readAnswer = ({names: given, fields, files, student}: StudentCall) => {
  const [file] = files;
  if (given.join() !== [...(file ? ['file'] : []), ...names].join()) {
    refuse(400, `The parts of the form must be ${names.join(', ')}, after a file if there is one`);
  }
  const [statusid, detail, remarks, id] = names.map(name => {
    const text = filled(fields, name);
    return file ? (JSON.parse(text) as unknown) : text;
  });
  const {forms} = deskOf(student);
  const form = forms.find(one => String(one.id) === String(id)) ?? refuse(404, 'No such form');
  const expected = file
    ? [2, form.declaration_detail_wh, form.remarks, form.id]
    : ['3', 'Details', String(form.remarks), String(form.id)];
  if (JSON.stringify([statusid, detail, remarks, id]) !== JSON.stringify(expected)) {
    refuse(400, 'The fields are not those of this form');
  }
  return {form, file};
};

export const consent: Endpoints = {
  student: {
    'GET api/mobile/pendingConsentForm': ({query, student}): Sent<typeof consentFormsReply> => {
      filled(query, 'studentprofileid');
      if (query.isalldata !== 'true') {
        refuse(400, 'isalldata must be true');
      }
      const forms = deskOf(student).forms.map(({signature: _, ...form}) => form);
      return {...done, data: {consent_array: forms, status_array: statuses}};
    },
    'GET api/mobile/consentFormOtp': ({query, student}): Sent<typeof consentCodeReply> => {
      if (
        query.declaration_subject !== 'Subject' ||
        query.studentId !== String(student.studentid)
      ) {
        refuse(400, 'The code is for another student or subject');
      }
      if (!student.mobileno) {
        return {success: false, message: 'The school has no mobile number of this student'};
      }
      const desk = deskOf(student);
      const otp = desk.code++;
      return {...done, data: {otp: otp % 2 ? String(otp) : otp}};
    },
    'POST api/mobile/updateConsentForm': (call): ApiReply => {
      const {form, file} = readAnswer(call);
      if (form.declaration_subject === withdrawn) {
        const {forms} = deskOf(call.student);
        forms.splice(forms.indexOf(form), 1);
        return {success: false, message: 'The school has withdrawn this form'};
      }
      if (String(form.statusid) !== '1') {
        return {success: false, message: 'This form has been answered already'};
      }
      if (file) {
        const isPicture = file.filename === 'signature.png' && file.type === 'image/png';
        if (!isPicture || !inkOf(file.bytes)) {
          refuse(400, 'The file is no signature');
        }
        form.signature = keepUpload(call.school, file).servingUrl;
      }
      const status = statuses[file ? 1 : 2]!;
      Object.assign(form, {statusid: status.id, status_name: status.name});
      return {...done, message: `Consent form ${file ? 'accepted' : 'rejected'} successfully`};
    },
  },
};
