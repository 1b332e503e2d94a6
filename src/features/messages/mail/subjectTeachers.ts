import type {Choice, Id} from '@/contract/common';
import type {ComposeDetails} from '@/contract/messages';
import {sameId} from '@/lib/sameId';
import {toldApart} from '@/lib/toldApart';

export type SubjectTeacher = Choice & {subjectid: Id};

/** Each row is a choice of its own: a subject may have several teachers, even two of one name. */
export const subjectTeachers = ({employee_subject_array}: ComposeDetails): SubjectTeacher[] =>
  toldApart(employee_subject_array, 'subjectname').map(
    ({subjectid = '', name = ''}, place, all) => {
      const before = all.slice(0, place);
      const alike = before.filter(row => row.name === name && sameId(row.subjectid, subjectid));
      return {id: `${subjectid} ${name}${' again'.repeat(alike.length)}`, name, subjectid};
    },
  );
