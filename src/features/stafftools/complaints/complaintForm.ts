import type {LocalAttachment} from '@/components/files/pickAttachments';
import {needed, written, type Schema} from '@/components/forms/useForm';
import type {Choice, Id} from '@/contract/common';
import type {
  BuildingLayout,
  ComplaintForm,
  ComplaintOptions,
  ComplaintRegister,
} from '@/contract/stafftools';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';

export type ComplaintValues = {
  category?: Choice;
  type?: Choice;
  severity?: Choice;
  /** ids, '' until something is chosen: a complaint keeps its place also while the buildings have no names */
  block: Id;
  floor: Id;
  room: Id;
  description: string;
  remark: string;
  files: LocalAttachment[];
};

export const complaintRules: Partial<Schema<ComplaintValues>> = {
  category: [needed('Please select complaint category')],
  type: [needed('Please select complaint type')],
  severity: [needed('Please selct severity')],
  description: [written('Please enter description')],
};

/** A new complaint, or one that exists as its form begins. */
export const valuesOf = (complaint: ComplaintRegister = {}): ComplaintValues => ({
  category: undefined,
  type: undefined,
  severity: undefined,
  block: complaint.school_block_id ?? '',
  floor: complaint.school_floor_id ?? '',
  room: complaint.school_room_id ?? '',
  description: complaint.description ?? '',
  remark: complaint.remarks ?? '',
  files: [],
});

/** What the form begins with in the lists of the school. Only an unknown severity is left to the user. */
export const firstChoices = ({data}: ComplaintOptions, complaint?: ComplaintRegister) => {
  const find = (list: Choice[] | undefined, id?: Id) =>
    list?.find(entry => id !== undefined && sameId(entry.id, id));
  const category = find(data?.complaint_type_array, complaint?.complainttypeid);
  const type = find(data?.complaint_type_category_array, complaint?.complainttypecategoryid);
  return {
    category: category ?? data?.complaint_type_array?.[0],
    type: type ?? data?.complaint_type_category_array?.[0],
    severity: complaint
      ? find(data?.severity_array, complaint.severityid)
      : data?.severity_array?.[0],
  };
};

/** The blocks, the floors of the chosen one, and the rooms of the chosen floor. */
export const placesFor = (
  layout: BuildingLayout | undefined,
  {block, floor}: Pick<ComplaintValues, 'block' | 'floor'>,
) => ({
  blocks: layout?.data?.block_array ?? [],
  floors: (layout?.data?.floor_array ?? []).filter(({blockid}) => sameId(blockid, block)),
  rooms: (layout?.data?.room_array ?? [])
    .filter(({floorid}) => sameId(floorid, floor))
    .map(({id, roomno}): Choice => ({id, name: roomno})),
});

/** A place without what the school has given up since. Where no buildings came, nothing is known of that. */
export const knownPlace = (
  layout: BuildingLayout,
  place: Pick<ComplaintValues, 'block' | 'floor' | 'room'>,
) => {
  const {blocks, floors, rooms} = placesFor(layout, place);
  const isIn = (places: Choice[], wanted: Id) => places.some(({id}) => sameId(id, wanted));
  if (!blocks.length) {
    return {};
  }
  if (!isIn(blocks, place.block)) {
    return {block: '', floor: '', room: ''};
  }
  if (!isIn(floors, place.floor)) {
    return {floor: '', room: ''};
  }
  return isIn(rooms, place.room) ? {} : {room: ''};
};

/** The complaint as it travels. Without an id it is a new one. */
export const sentComplaint = (
  {category, type, severity, block, floor, room, description, remark}: ComplaintValues,
  {employeeId, classsectionid}: {employeeId: Id; classsectionid: Id},
  id: Id = '',
): ComplaintForm => ({
  description,
  complaintgivenbyid: 2,
  studentid: '',
  sectionid: classsectionid,
  classid: '',
  severityid: severity?.id ?? '',
  staffid: employeeId,
  createdby: employeeId,
  complainttypeid: category?.id ?? '',
  complainttypecategoryid: type?.id ?? '',
  amount: '',
  dateofresolution: '',
  resolvedbyid: '',
  school_roomid: room,
  school_blockid: block,
  school_floorid: floor,
  attach_data: '',
  isbyte: '',
  remarks: remark,
  filename: '',
  contenttype: '',
  id,
});

/** Whether the register has what was sent. */
export const isComplaint = (
  {complainttypeid, description, remarks}: ComplaintRegister,
  {category, description: typed, remark}: ComplaintValues,
) =>
  sameId(complainttypeid, category?.id) &&
  isTextOf(description, typed) &&
  isTextOf(remarks, remark);

const letters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

export const getRandomName = () =>
  Array.from({length: 3}, () => letters[Math.floor(Math.random() * letters.length)]).join('');

/** A name for a photo that has none: "img_k3q.jpeg". */
export const photoName = ({type}: {type: string}) =>
  `img_${getRandomName().toLowerCase()}.${type.split('/')[1] ?? 'jpeg'}`;
