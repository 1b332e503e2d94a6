import type {DashboardData} from '@/contract/home';

import {studentFacts} from './profileFacts';
import {detailSections} from './studentDetails';

it.each<[Partial<DashboardData>, string[]]>([
  [{}, ['Class Teacher', 'Teacher Mobile']],
  [{hide_class_teacher_name: true}, ['Teacher Mobile']],
  [{hide_class_teacher_name: true, hide_class_teacher_mobile_no: true}, []],
])("shows of the class teacher what the school doesn't hide: %j", (student, labels) => {
  const [own] = detailSections({studentid: 1, ...student});
  expect(own?.details.slice(6).map(({label}) => label)).toEqual(labels);
});

it('says what is missing, and links only what is there', () => {
  const {tabs} = studentFacts({
    studentid: 1,
    house: 'RUBY',
    academic_obj: {dob: '05-03-2012', doa: 'unknown'},
    parent_obj: {fathername: 'Ravi Rao', fatherphoneno: '98104', motherphoneno: 'N/A'},
  });
  const shown = tabs.flatMap(({facts}) => facts.map(({label, value}) => `${label}: ${value}`));
  expect(shown).toEqual(
    expect.arrayContaining([
      'Roll Number: --',
      'Date of Birth: 05/03/2012',
      'Date of Admission: unknown',
      'House Name: Ruby',
      'Father Name: Mr. Ravi Rao',
      'Mother Name: --',
      'Contact Number: +91 98104',
      'Contact Number: +91 --',
    ]),
  );
  const links = tabs.flatMap(({facts}) => facts.flatMap(({address}) => address ?? []));
  expect(links).toEqual(['tel:+91 98104']);
});

it.each([
  ['Rajesh Kumar', 'Mr. Rajesh Kumar'],
  ['Mr. Rajesh Kumar', 'Mr. Rajesh Kumar'],
  ['MR.RAJESH KUMAR', 'MR.RAJESH KUMAR'],
  ['Dr Rajesh Kumar', 'Dr Rajesh Kumar'],
  ['Mrigank Rao', 'Mr. Mrigank Rao'],
])('calls the father %s "%s"', (fathername, shown) => {
  const {tabs} = studentFacts({studentid: 1, parent_obj: {fathername}});
  expect(tabs[1]?.facts[0]?.value).toBe(shown);
});
