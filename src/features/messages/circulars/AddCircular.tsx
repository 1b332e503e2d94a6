import {useState} from 'react';

import circularPicture from '@/Assets/Images/circularHeader.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {useForm} from '@/components/forms/useForm';
import type {Choice} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {NoticeForm, type Audience} from '../notices/NoticeForm';

type Values = Partial<Record<'year' | 'section' | 'kind' | 'department', Choice>> & {day: string};

/** A circular, for students, for employees or for both. */
export default function AddCircular({navigation}: ScreenProps<'AddCircular'>) {
  const [audience, setAudience] = useState<Audience>([true, false]);
  const [isForStudents, isForEmployees] = audience;
  const {academicyear_array, classarray, departmentlist} = useEmployee();
  const {choice} = useForm<Values>({}, {initial: {day: ''}});
  return (
    <NoticeForm
      heading="Circular"
      picture={circularPicture}
      goBack={navigation.goBack}
      audience={audience}
      setAudience={setAudience}
    >
      <ChoiceField
        {...choice('year')}
        label="Academic Year"
        isRequired
        placeholder="Choose Year"
        data={academicyear_array}
      />
      {isForStudents && (
        <>
          <ChoiceField
            {...choice('section')}
            label="Class Section"
            isRequired
            placeholder="Select Class Section"
            data={classarray}
          />
          <ChoiceField
            {...choice('kind')}
            label="Student Type"
            isRequired
            placeholder="Select Student Type"
          />
        </>
      )}
      {isForEmployees && (
        <ChoiceField
          {...choice('department')}
          label="Department"
          isRequired
          placeholder="Select Department"
          data={departmentlist}
        />
      )}
      <DayField
        {...choice('day')}
        label="Date"
        isRequired
        placeholder="Select Date"
        pattern="DD MMM, YY"
      />
    </NoticeForm>
  );
}
