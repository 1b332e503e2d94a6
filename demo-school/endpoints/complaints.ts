/*
 * Keeps the register of complaints for each school, filled at first with samples, and lets staff
 * list, add, change and delete entries. The school's buildings are laid out once on loading, and
 * their ids serve the samples, the form's choices and the check of a chosen place. An upload is
 * checked step by step, from the names of its fields to the sender and the place, before anything
 * in the register changes. The handlers change the kept array in place, as the next request reads
 * that same array.
 */
import type {ApiReply} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {
  buildingLayout,
  ComplaintForm,
  complaintOptions,
  ComplaintRegister,
  complaintsReply,
} from '../../src/contract/stafftools';
import {daysAgo, today, YMD} from '../core/dates';
import {done, filled, formFiles, onlyFields, type Endpoints} from '../core/endpoints';
import {attachment, keepUpload} from '../core/files';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {same} from '../core/text';
import {
  blocks,
  complaintCategories,
  complaints as samples,
  complaintTypes,
  resolvedMeanwhile,
  severities,
} from '../data/complaints';
import {colleagues, ownSectionId} from '../data/roster';

/** Ids tell the place: block 2, its floor 21, that one's room 211. */
const layout = {
  block_array: blocks.map(([name], block) => ({id: block + 1, name})),
  floor_array: blocks.flatMap(([, floors], block) =>
    floors.map(([name], floor) => ({id: (block + 1) * 10 + floor, name, blockid: block + 1})),
  ),
  room_array: blocks.flatMap(([, floors], block) =>
    floors.flatMap(([, rooms], floor) => {
      // The ids stay distinct only with at most ten floors to a block and ten rooms to a floor. An
      // eleventh room on floor 21 would get 210 + 10 = 220, which is the first room of floor 22.
      const floorid = (block + 1) * 10 + floor;
      return rooms.map((roomno, room) => ({id: floorid * 10 + room, roomno, floorid}));
    }),
  ),
};

/**
 * Finds the ids for a sample's block name and room number. The same number may occur in several
 * blocks, so only rooms on this block's floors are considered. A sample that names an unknown
 * place fails here with an error.
 */
const placeOf = ([blockName, roomno]: [string, string]) => {
  const block = layout.block_array.find(({name}) => name === blockName)!;
  const floors = layout.floor_array.filter(({blockid}) => blockid === block.id);
  const room = layout.room_array.find(
    one => one.roomno === roomno && floors.some(({id}) => id === one.floorid),
  )!;
  return {school_block_id: block.id, school_floor_id: room.floorid, school_room_id: room.id};
};

const noPlace = {school_block_id: '', school_floor_id: '', school_room_id: ''};

/**
 * What is kept for a complaint: the register's entry plus a mark that must not leave this module.
 */
type Kept = Omit<ComplaintRegister, 'univeral_file_path'> & {
  id: number;
  univeral_file_path: string;
  isResolvedSoon?: boolean;
};

const complaintsOf = kept((school: School): Kept[] =>
  samples.map((sample, place) => {
    // The author is given by place among the colleagues, and place 0 is valid, so the test is for
    // undefined. Without an author, number, name and picture are all ''.
    const author = sample.by === undefined ? undefined : colleagues(school)[sample.by]!;
    const file = sample.file && JSON.stringify(attachment(sample.file));
    const category = complaintCategories[sample.category]!;
    // Ids go up while the printed numbers go down: the first sample has id 41 and CMP-0241, the
    // second 42 and CMP-0240. A sample marked as broken passes on only the first 30 characters of
    // its file's JSON.
    return {
      id: 41 + place,
      complaintno: author ? `CMP-${String(241 - place).padStart(4, '0')}` : '',
      complainttype: category.name,
      complainttypeid: category.id,
      ...(sample.type !== undefined && {
        complainttypecategoryid: complaintTypes[sample.type]!.id,
      }),
      severityid: severities[sample.severity]!.id,
      complaintdate: daysAgo(sample.ago).format(YMD),
      description: sample.text,
      remarks: sample.comment ?? '',
      complaintby: author?.name ?? '',
      complaintby_image: author?.photo ?? '',
      univeral_file_path: sample.file ?? '',
      filepath: file && sample.isBroken ? file.slice(0, 30) : (file ?? ''),
      isresolved: sample.isResolved ?? false,
      ...(sample.place ? placeOf(sample.place) : noPlace),
      isResolvedSoon: place === resolvedMeanwhile,
    };
  }),
);

/**
 * The exact members of the form, in order. JSON.parse keeps the order of such names, so joining
 * the keys is enough to compare.
 */
const members =
  'description complaintgivenbyid studentid sectionid classid severityid staffid createdby complainttypeid complainttypecategoryid amount dateofresolution resolvedbyid school_roomid school_blockid school_floorid attach_data isbyte remarks filename contenttype id';

/** A floor belongs to its block and a room to its floor; nothing chosen is ''. */
const checkPlace = ({school_blockid, school_floorid, school_roomid}: ComplaintForm) => {
  // Ids are compared through `same`, as the form may hold them in another type than the layout.
  const floor = layout.floor_array.find(({id}) => same(id, school_floorid));
  const room = layout.room_array.find(({id}) => same(id, school_roomid));
  // Each level is checked against the one above it: room 211 passes only with floor 21, and that
  // only with block 2. A room chosen without its floor is refused.
  const isKnown =
    (school_blockid === '' || layout.block_array.some(({id}) => same(id, school_blockid))) &&
    (school_floorid === '' || same(floor?.blockid, school_blockid)) &&
    (school_roomid === '' || same(room?.floorid, school_floorid));
  if (!isKnown) {
    refuse(400, 'There is no such place');
  }
};

export const complaints: Endpoints = {
  staff: {
    'GET api/employee/complaintRegister': ({school, query}): Sent<typeof complaintsReply> => {
      onlyFields(query);
      return {
        ...done,
        data: {
          complaint_register_array: complaintsOf(school).map(
            ({isResolvedSoon: _soon, ...one}) => one,
          ),
        },
      };
    },
    'GET api/employee/complaintmasterdata': (): Sent<typeof complaintOptions> => ({
      ...done,
      data: {
        complaint_type_array: complaintCategories,
        complaint_type_category_array: complaintTypes,
        severity_array: severities,
      },
    }),
    'GET api/employee/BuildingInformation': (): Sent<typeof buildingLayout> => ({
      ...done,
      data: layout,
    }),
    'POST api/employee/UpdateComplaintRegister': (call): ApiReply => {
      const {school, employee, query} = call;
      const files = formFiles(call, ['file']);
      const [file] = files;
      // The address names the file only if one is attached; otherwise complaint_register stands
      // alone.
      onlyFields(query, ...(file ? ['file'] : []), 'complaint_register');
      const told = file && (JSON.parse(query.file!) as {name: string});
      // Without a file both names are undefined and count as equal.
      if (files.length > 1 || told?.name !== file?.filename) {
        refuse(400, 'The address tells of another file');
      }
      const form = JSON.parse(query.complaint_register!) as ComplaintForm;
      // The comparison with 2 is strict, so the text "2" is refused.
      if (Object.keys(form).join(' ') !== members || form.complaintgivenbyid !== 2) {
        refuse(400, 'The members of complaint_register are others, or in another order');
      }
      // Staff id, creator and section must all be those of the signed-in employee, so nobody can
      // file a complaint in another's name.
      if (
        !same(form.staffid, employee.id) ||
        !same(form.createdby, employee.id) ||
        !same(form.sectionid, ownSectionId(school))
      ) {
        refuse(403, 'This is another employee');
      }
      checkPlace(form);
      const category = complaintCategories.find(({id}) => same(id, form.complainttypeid));
      const type = complaintTypes.find(({id}) => same(id, form.complainttypecategoryid));
      const severity = severities.find(({id}) => same(id, form.severityid));
      if (!category || !type || !severity || !form.description.trim()) {
        return refuse(400, 'Please check category, type, severity and description');
      }
      const all = complaintsOf(school);
      // Shared by changing and adding. The two file fields are there only with an upload, so a
      // change without one keeps the earlier file.
      const changes = {
        complainttype: category.name,
        complainttypeid: category.id,
        complainttypecategoryid: type.id,
        severityid: severity.id,
        description: form.description,
        remarks: form.remarks,
        school_block_id: form.school_blockid,
        school_floor_id: form.school_floorid,
        school_room_id: form.school_roomid,
        ...(file && {
          univeral_file_path: file.filename,
          filepath: JSON.stringify(keepUpload(school, file)),
        }),
      };
      // An empty id means a new complaint. Otherwise the entry is updated in place and keeps its
      // number, date and author.
      if (form.id !== '') {
        const one = all.find(({id}) => same(id, form.id));
        Object.assign(one ?? refuse(404, 'There is no such complaint'), changes);
        return done;
      }
      // One more than the highest id; the 0 makes it 1 for an empty register, where Math.max alone
      // would give -Infinity.
      const id = Math.max(0, ...all.map(one => one.id)) + 1;
      // New entries go to the top of the list. The changes are spread last so that an uploaded
      // file replaces the two empty file fields; id 60 would be printed as CMP-0260.
      all.unshift({
        id,
        complaintno: `CMP-${String(200 + id).padStart(4, '0')}`,
        complaintdate: today().format(YMD),
        complaintby: employee.name,
        complaintby_image: employee.photo,
        univeral_file_path: '',
        filepath: '',
        isresolved: false,
        ...changes,
      });
      return done;
    },
    'PUT api/employee/DeleteComplaintRegister': ({school, fields}): ApiReply => {
      onlyFields(fields, 'params');
      // The id sits one level deeper than usual, inside `params`.
      const wanted = filled(fields.params as Record<string, unknown>, 'id');
      const all = complaintsOf(school);
      const one = all.find(({id}) => same(id, wanted));
      if (!one) {
        return refuse(404, 'There is no such complaint');
      }
      // For this one sample deleting fails: it turns into a resolved complaint, stays in the list,
      // and the reply says so with success false. Trying again ends the same way.
      if (one.isResolvedSoon) {
        one.isresolved = true;
        return {success: false, message: 'This complaint has been resolved meanwhile'};
      }
      // Splice removes the entry from the kept array itself; a filtered copy would leave the
      // register unchanged.
      all.splice(all.indexOf(one), 1);
      return done;
    },
  },
};
