import type {ImageSourcePropType} from 'react-native';

import academicIcon from '@/Assets/Images/academicTabIcon.png';
import addressIcon from '@/Assets/Images/addressIconTab.png';
import parentIcon from '@/Assets/Images/parentIconTab.png';
import type {EmployeeRecord} from '@/contract/employee';
import type {DashboardData} from '@/contract/home';
import {formatDay} from '@/lib/dates';
import {hasNumber} from '@/lib/digits';

/** `address` is what a tap on the value opens. */
export type Fact = {label: string; value: string; address?: string; isWide?: boolean};
export type FactTab = {name: string; icon: ImageSourcePropType; facts: Fact[]};
export type ProfileFacts = {
  photo?: string;
  name: string;
  className: string;
  phone?: string;
  tabs: FactTab[];
};

const none = '--';

const fact = (label: string, value?: string | number | null, missing = none): Fact => ({
  label,
  value: String(value || missing),
});
/** What is no date is shown as it was sent. */
const date = (label: string, value?: string) =>
  fact(label, formatDay(value, 'DD/MM/YYYY', value || none));
const wide = (shown: Fact): Fact => ({...shown, isWide: true});

const addresses = (current?: string, home?: string): FactTab => ({
  name: 'Address',
  icon: addressIcon,
  facts: [wide(fact('Correspondence Address', current)), wide(fact('Permanent Address', home))],
});

const ownTitle = /^\s*(mr|mrs|ms|miss|dr|prof|shri|sri|smt|late)\b/i;
/** Some offices type the title with the name. */
const titled = (title: string, name?: string) =>
  name && !ownTitle.test(name) ? `${title} ${name}` : name;

/** Father at the left, mother at the right. */
const parents = (people: DashboardData['parent_obj'] = {}): FactTab => {
  const phone = (number?: string): Fact => {
    const isNumber = hasNumber(number);
    const value = number?.startsWith('+') ? number : `+91 ${isNumber ? number : none}`;
    return {label: 'Contact Number', value, address: isNumber ? `tel:${value}` : undefined};
  };
  const email = (address?: string): Fact => ({
    ...fact('Email ID', address),
    address: address && `mailto:${address}`,
  });
  const {fathername, mothername} = people;
  return {
    name: 'Parent',
    icon: parentIcon,
    facts: [
      fact('Father Name', titled('Mr.', fathername)),
      fact('Mother Name', titled('Mrs.', mothername)),
      phone(people.fatherphoneno),
      phone(people.motherphoneno),
      email(people.fatheremailid),
      email(people.motheremailid),
    ],
  };
};

const capitalised = (name: string) => name.charAt(0).toUpperCase() + name.slice(1).toLowerCase();

export const studentFacts = (student: DashboardData | null): ProfileFacts => {
  const {
    academic_obj = {},
    parent_obj,
    address_obj,
    ...own
  }: Partial<DashboardData> = student ?? {};
  return {
    photo: own.studentimage,
    name: own.studentname || none,
    className: `${own.classname || none} - ${own.sectionname || none}`,
    phone: own.mobileno,
    tabs: [
      {
        name: 'Academic',
        icon: academicIcon,
        facts: [
          fact('Roll Number', academic_obj.rollno),
          fact('Enrollment No', own.enrollmentno),
          date('Date of Birth', academic_obj.dob),
          {label: 'House Name', value: capitalised(own.house ?? none)},
          fact('Gender', academic_obj.gender),
          fact('Religion', academic_obj.religion),
          fact('Blood Group', academic_obj.bloodgroup),
          fact('Nationality', academic_obj.nationality),
          date('Date of Admission', academic_obj.doa),
          fact('Class Teacher', own.class_teacher_name, '-'),
          wide(fact('Email ID', own.emailid)),
        ],
      },
      parents(parent_obj),
      addresses(address_obj?.corr_address, address_obj?.home_address),
    ],
  };
};

export const employeeFacts = (employee: EmployeeRecord): ProfileFacts => ({
  photo: employee.image_path,
  name: employee.name || none,
  className: none,
  phone: employee.mobile_no,
  tabs: [
    {
      name: 'Academic',
      icon: academicIcon,
      facts: [
        fact('Class Teacher', employee.classsectionname),
        date('Date of joining', employee.doj),
        date('Date of Birth', employee.dob),
        fact('Department', employee.departmentName, 'NA'),
        fact('Gender', employee.gender),
        fact('Religion', employee.religion),
        fact('Blood Group', employee.blood_group),
        fact('Nationality', employee.nationality),
        date('Date of Admission'),
      ],
    },
    addresses(employee.correspondence_address, employee.home_address),
  ],
});
