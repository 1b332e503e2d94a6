import type {Id} from '@/contract/common';
import {toldApart} from '@/lib/toldApart';
import {studentList, type StudentChoice} from '@/services/studentList';

import {MultipleChoiceField} from './ChoiceField';
import type {FieldState} from './FieldFrame';
import {useChoices} from './useChoices';

type Props = FieldState & {
  /** whose students: the chosen sections' ids as one text, a year and, if wanted, a group */
  of: {sections: string; academicyearid: Id; groupid?: Id};
  selectedValue: readonly StudentChoice[];
  setSelectedValue: (students: StudentChoice[]) => void;
};

/** The students of the chosen sections or of a group, to tick. A form that changes `of` empties the ticks. */
export const StudentsField = ({of, ...field}: Props) => {
  const chosen = of.sections || of.groupid;
  const students = useChoices(
    async () => (await studentList(of)).data?.studentarray,
    [chosen, of.groupid, of.academicyearid],
  );
  return (
    <MultipleChoiceField
      label="Student Name"
      placeholder="Select Student"
      none="No Student found"
      notYet={chosen ? undefined : 'Please select class'}
      {...students}
      data={toldApart(students.data, 'enrollmentno')}
      {...field}
    />
  );
};
