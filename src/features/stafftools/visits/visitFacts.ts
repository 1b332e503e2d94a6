/*
 * Translates between a visit as the school keeps it, the values of the form and the two requests
 * that start or end it. `valuesOf` fills the form from a record, and `startOf` and `endOf` go the
 * other way. `hasStarted` and `hasEnded` then recognise the outcome in a freshly loaded list.
 * Whether a visit runs is decided in `isRunning` alone, on which colours and recognition both
 * rest.
 */
import dayjs from 'dayjs';

import meetingIcon from '@/Assets/Images/Myday/myday_meeting_icon.png';
import travelIcon from '@/Assets/Images/Myday/myday_travell_icon.png';
import type {LocalAttachment} from '@/components/files/pickAttachments';
import {needed, type Schema} from '@/components/forms/useForm';
import type {Choice, Id} from '@/contract/common';
import type {LeadTravelRecord} from '@/contract/staffwork';
import {formatMoment} from '@/lib/dates';
import {isTextOf} from '@/lib/html/htmlText';
import {numberOf} from '@/lib/numberOf';
import {sameId} from '@/lib/sameId';
import type {Place} from '@/platform/Map';
import {groundColours} from '@/styling/colours';
import {statusFills} from '@/styling/statusColours';
import {Colors} from '@/styling/variables';

import type {VisitEnd, VisitStart} from './visitService';

/**
 * The order matters: `valuesOf` takes the first entry as the type of a new visit.
 */
export const travelTypes = [
  {id: '1', name: 'Meeting'},
  {id: '2', name: 'Travel'},
];

/**
 * Compared with `sameId` because records carry the type as a number or as a text: 1 and '1' are
 * both a meeting.
 */
export const isMeeting = (typeId?: Id) => sameId(typeId, '1');
export const isTravel = (typeId?: Id) => sameId(typeId, '2');
/**
 * Whatever is not a meeting gets the travel icon, a missing type included.
 */
export const iconOf = (typeId?: Id) => (isMeeting(typeId) ? meetingIcon : travelIcon);

/**
 * A running visit has the four-letter text 'null' as its end. A real null or a missing field does
 * not match and counts as ended.
 */
export const isRunning = ({end_time}: LeadTravelRecord) => end_time === 'null';

/** A band and the strong colour on it: of an ended visit, a running meeting, a running travel. */
export const coloursOf = (visit: LeadTravelRecord) =>
  !isRunning(visit)
    ? {band: groundColours.doneHead, strong: statusFills.good}
    : isMeeting(visit.travel_type_id)
      ? {band: '#FFF9F2', strong: Colors.themeWarning}
      : {band: groundColours.runningHead, strong: statusFills.bad};

/**
 * '2026-10-03 14:07:00' becomes '03 Oct, 2026 | 02:07 PM', with a space before PM that does not
 * break across lines. A missing moment and the text 'null' give 'NA'.
 */
export const momentOf = (written?: string) =>
  formatMoment(written, 'DD MMM, YYYY | hh:mm\u00a0A', 'NA');

/** Whole rupees; a visit without an expense has cost nothing yet. */
export const amountOf = ({expense_amt}: LeadTravelRecord) => Math.trunc(numberOf(expense_amt)) || 0;

export type VisitValues = {
  /**
   * Undefined when a record's type is not among `travelTypes`.
   */
  type?: Choice;
  lead?: {id: Id; name?: string};
  person: string;
  mobile: string;
  purpose: string;
  /**
   * A record has one `destination`, which fills both this and the field below; `startOf` later
   * picks one of the two by type.
   */
  address: string;
  destination: string;
  /**
   * Kept as typed, and sent so; only `amountOf` makes a number of it.
   */
  expense: string;
  remark: string;
  nextAction: string;
  /** DD-MM-YYYY */
  nextDate: string;
  /** HH:mm; nobody is told of it */
  nextTime: string;
  file?: LocalAttachment;
};

/** A new visit is a meeting until somebody says otherwise. */
export const valuesOf = (visit?: LeadTravelRecord): VisitValues => ({
  type: visit ? travelTypes.find(({id}) => sameId(id, visit.travel_type_id)) : travelTypes[0],
  lead: visit && {id: visit.leadid ?? '', name: visit.lead_name},
  person: visit?.contact_person_name ?? '',
  mobile: visit?.contact_mobile_no ?? '',
  purpose: visit?.purpose ?? '',
  address: visit?.destination ?? '',
  destination: visit?.destination ?? '',
  expense: String(visit?.expense_amt ?? ''),
  remark: visit?.meeting_remarks ?? '',
  nextAction: '',
  nextDate: '',
  nextTime: '',
});

/** What an end needs; a visit starts with nothing filled in too. */
export const endRules: Partial<Schema<VisitValues>> = {
  remark: [needed('Please enter remark')],
  expense: [needed('Please enter expense amount')],
  nextAction: [needed('Please enter next action')],
  nextDate: [needed('Please select next date')],
  nextTime: [needed('Please select next time')],
};

/**
 * The time is taken at the moment of this call, so it tells when the request was built, not when
 * the form opened: 14:07 is written '2:07 pm'. Without a place both coordinates are empty texts.
 */
const placeAndTime = (place?: Place) => ({
  longitude: place?.longitude ?? '',
  latitude: place?.latitude ?? '',
  datetime: dayjs().format('DD-MM-YYYY h:mm a'),
});

/** What was typed before another type was chosen goes along. */
export const startOf = (values: VisitValues, place?: Place): VisitStart => ({
  leadid: values.lead?.id ?? '',
  travel_type_id: values.type?.id ?? '',
  contact_mobile_no: values.mobile,
  contact_person_name: values.person,
  purpose: values.purpose,
  destination: isTravel(values.type?.id) ? values.destination : values.address,
  expense_amt: values.expense,
  address: values.address,
  ...placeAndTime(place),
});

/** Whether a visit of the school's list is the one that was started so. */
export const hasStarted = (visit: LeadTravelRecord, values: VisitValues) => {
  // Goes through `startOf` so that the same choice between address and destination is made as for
  // sending: a meeting at 'Mall Road' is sought by that destination.
  const {leadid, purpose, destination} = startOf(values);
  // Ids are compared as texts, so 7 equals '7' and a missing lead equals an empty one. Type,
  // person and mobile number play no part.
  return (
    isRunning(visit) &&
    String(visit.leadid ?? '') === String(leadid) &&
    isTextOf(visit.purpose, String(purpose)) &&
    isTextOf(visit.destination, String(destination))
  );
};
/**
 * Both halves are needed: the same id alone would also match a visit whose end never arrived.
 */
export const hasEnded = (visit: LeadTravelRecord, {id}: LeadTravelRecord) =>
  sameId(visit.id, id) && !isRunning(visit);

/**
 * Id, lead and type are taken from the record and not from the form, so an end cannot land on
 * another visit. The photo is not part of it and is passed on separately.
 */
export const endOf = (
  values: VisitValues,
  {id, leadid = '', travel_type_id = ''}: LeadTravelRecord,
  user_id: Id,
  place?: Place,
): VisitEnd => ({
  meeting_remarks: values.remark,
  next_action: values.nextAction,
  next_action_date: values.nextDate,
  expense_amt: values.expense,
  user_id,
  id,
  lead_id: leadid,
  travel_type_id,
  address: values.address,
  ...placeAndTime(place),
});
