/*
 * Shows staff the inspections of their school and takes in new ones. Both handlers share one kept
 * list for each school, filled from samples at first, so a saved inspection appears in the next
 * listing. Saving checks type, teachers and inspector against known data before it adds the entry.
 */
import type {ApiReply} from '../../src/contract/common';
import type {Sent} from '../../src/contract/kinds';
import type {inspectionsReply, StaffInspection} from '../../src/contract/stafftools';
import {daysAgo, DMY, readDay} from '../core/dates';
import {checkEmployee} from '../core/decisions';
import {done, filled, formFiles, onlyFields, required, type Endpoints} from '../core/endpoints';
import {refuse} from '../core/request';
import {kept, type School} from '../core/schools';
import {inspections as samples, inspectionTypes} from '../data/inspections';
import {colleagues} from '../data/roster';

const inspectionsOf = kept((school: School): StaffInspection[] =>
  samples.map(([ago, inspectiontype, by, remarks], place) => {
    // "by" is a position in the list of colleagues, so the school needs at least as many
    // colleagues as the samples refer to.
    const {name, photo} = colleagues(school)[by]!;
    return {
      inspectiontype,
      remarks,
      creationdate: daysAgo(ago).format(DMY),
      inspectedby: name,
      image_path: place === 2 ? '' : photo,
    };
  }),
);

export const inspections: Endpoints = {
  staff: {
    'POST api/employee/teacherobservation': ({
      school,
      employee,
      fields,
    }): Sent<typeof inspectionsReply> => {
      onlyFields(fields, 'employeeid');
      checkEmployee(employee, fields);
      return {
        ...done,
        data: {observation_data: inspectionsOf(school), inspection_type_list: inspectionTypes},
      };
    },
    'POST api/employee/AddStaffDailyInspection': (call): ApiReply => {
      const {school, query} = call;
      onlyFields(
        query,
        ...['id', 'inspectiondate', 'inspectionby', 'inspectiontypeid', 'teacherid', 'remarks'],
      );
      // No file at all is fine too, as the entry shows the inspector's photo.
      if (formFiles(call, ['file']).length > 1) {
        refuse(400, 'An inspection has one file');
      }
      const find = (id: string) =>
        colleagues(school).find(one => String(one.id) === id) ?? refuse(400, `Nobody is ${id}`);
      const type = inspectionTypes.find(({id}) => String(id) === query.inspectiontypeid);
      // The id must be sent but be empty, which marks the inspection as new; any value in it is
      // refused.
      if (required(query, 'id') || !type) {
        return refuse(400, 'There is no such type, or the inspection is not new');
      }
      // Runs just for its refusals: "3, 7" looks up 3 and 7, and one unknown id stops the save.
      // The separator is a comma with a space, so "3,7" would be taken as a single id.
      filled(query, 'teacherid').split(', ').forEach(find);
      const {name, photo} = find(filled(query, 'inspectionby'));
      // Goes to the front, so the newest entry is listed first. Remarks and date are checked while
      // the entry is built, before the list changes.
      inspectionsOf(school).unshift({
        inspectiontype: type.name,
        remarks: filled(query, 'remarks'),
        creationdate: readDay(filled(query, 'inspectiondate')).format(DMY),
        inspectedby: name,
        image_path: photo,
      });
      return {success: true, message: 'Successfully saved'};
    },
  },
};
