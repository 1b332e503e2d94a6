import {useState} from 'react';

import {AttachmentUploadGrid} from '@/components/files/AttachmentUploadGrid';
import {PhotoField} from '@/components/files/PhotoField';
import type {FormFile, LocalAttachment} from '@/components/files/pickAttachments';
import {ChoiceField, MultipleChoiceField} from '@/components/forms/ChoiceField';
import {DayField, TimeField} from '@/components/forms/DayField';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {TwoBoxes} from '@/components/forms/TwoBoxes';
import {useChoices} from '@/components/forms/useChoices';
import {required, useForm, type Schema} from '@/components/forms/useForm';
import {useSending} from '@/components/forms/useSending';
import type {Choice} from '@/contract/common';

/**
 * The ids are 5, 6 and 7, and subjectsOf depends on them: it tests for 6 and 7 and subtracts 5.
 */
const classes = ['V', 'VI', 'VII'].map((name, id) => ({id: id + 5, name}));
const sections = ['A', 'B', 'C'].map((name, id) => ({id: 1050 + id, name, fullname: `V-${name}`}));
const subjects = ['English', 'Hindi', 'Mathematics', 'Science', 'Social Science'].map(
  (name, id) => ({id, name}),
);

/** Slow, without an answer at the first two times for class VI, and empty for class VII. */
let failures = 0;
/**
 * Stands in for a request, and its result depends on the class id alone, apart from the counted
 * failures.
 */
const subjectsOf = async (classid: number) => {
  await new Promise(resolve => setTimeout(resolve, 1500));
  // The counter moves only for class 6, since && stops earlier for the others. Calls one and two
  // see 0 and 1 and throw, the third sees 2 and passes. It belongs to the module, so opening the
  // form again does not reset it.
  if (classid === 6 && failures++ < 2) {
    throw new Error('No reply');
  }
  // Class 5 gets slice(0), all five subjects, and class 6 gets slice(1), which drops English.
  return classid === 7 ? [] : subjects.slice(classid - 5);
};

/**
 * The casts widen the types, as Schema is derived from this object: without them an undefined
 * group could never take a choice.
 */
const stored = {
  name: 'A walk to the lake',
  group: undefined as Choice | undefined,
  sections: [sections[1]!],
  subjects: [] as Choice[],
  audience: [true, false] as readonly [boolean, boolean],
  day: '05-03-2026',
  time: '',
  description: '',
  photo: undefined as LocalAttachment | undefined,
  files: [{filename: 'route.pdf', servingUrl: '/route.pdf'}] as FormFile[],
};
/**
 * Of the fields with a rule, only name starts filled. A description of 9 characters, such as 'Too
 * short', fails the length test, and one of 10 passes.
 */
const rules: Partial<Schema<typeof stored>> = {
  name: [required],
  group: [required],
  subjects: [required],
  time: [required],
  photo: [required],
  description: [required, ['Tell a little more', text => text.length >= 10]],
};

/** A form that edits something: the first sending is refused, the second one leaves. */
export default function FormSample() {
  const [isRefused, setIsRefused] = useState(true);
  const form = useForm(rules, {initial: stored});
  const {field, choice, values, set} = form;
  // Becomes 0 while no class is chosen. Choosing one fills group and empties subjects in one step,
  // so no subject of the previous class stays selected.
  const classid = Number(values.group?.id ?? 0);
  // The class id is the dependency, so that another class asks for its own subjects.
  const loaded = useChoices(() => subjectsOf(classid), [values.group?.id]);
  const sending = useSending(
    async () => {
      await new Promise(resolve => setTimeout(resolve, 1000));
      // Changes the state for the next render only. The line below still reads the isRefused of
      // the render that made this function, so the first answer is a refusal and a later render's
      // function answers with success.
      setIsRefused(false);
      return {success: !isRefused, message: 'The trip is full.'};
    },
    {confirmation: 1500, onSent: form.clear},
  );
  return (
    <FormPage
      heading="Class trip"
      form={form}
      sending={sending}
      buttonTitle="Save"
      doneTitle="Saved Successfully"
    >
      <TextField {...field('name')} label="Name" isRequired />
      <ChoiceField
        {...choice('group')}
        label="Class"
        placeholder="Select Class"
        isRequired
        data={classes}
        setSelectedValue={group => form.fill({group, subjects: []})}
      />
      <TwoBoxes
        label="For"
        boxes={['Students', 'Employee']}
        ticks={values.audience}
        setTicks={audience => set('audience', audience)}
        notBoth="you cannot uncheck both of them"
      />
      <MultipleChoiceField
        {...choice('sections')}
        label="Section, counted from APPLY on"
        placeholder="Select Section"
        data={sections}
        isShowFullName
        withApply
      />
      <MultipleChoiceField
        {...choice('subjects')}
        {...loaded}
        label="Subjects"
        placeholder="Select Subjects"
        isRequired
        notYet={values.group ? undefined : 'Select Class'}
      />
      <DayField {...choice('day')} label="Date" placeholder="Select Date" />
      <TimeField {...choice('time')} label="Time" placeholder="Select Time" isRequired />
      <TextAreaField {...field('description')} label="Description" isRequired />
      <PhotoField {...choice('photo')} label="Photo" isRequired />
      <AttachmentUploadGrid
        uploadFiles={values.files}
        setUploadFiles={files => set('files', files)}
      />
    </FormPage>
  );
}
