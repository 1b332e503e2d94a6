/*
 * Screen for student birthdays: takes the entries from the store and shows them with the student
 * texts.
 */
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {BirthdayList, classAndSection, type BirthdayTwin} from './BirthdayList';
import {_extractDate} from './birthdaySections';

/**
 * form and keyOf belong together: _extractDate cuts "05-06-2012" to "05-06", and form writes today
 * the same way. If one changes alone, entries stop matching and the parts stay empty.
 */
const twin: BirthdayTwin = {
  heading: 'Students Birthday',
  emptyHeading: 'Student Birthday Not Found',
  form: 'DD-MM',
  keyOf: _extractDate,
  facts: {
    today: ['Name: ', ['Class: ', classAndSection], ['Adm No. : ', ({admissionno}) => admissionno]],
    upcoming: [
      'Name: ',
      ['Class: ', ({classname}) => classname],
      ['Adm No. : ', ({admissionno}) => admissionno],
    ],
    later: [
      'Name:',
      ['Class: ', ({classname}) => classname],
      ['Admission No.  : ', ({admissionno}) => admissionno],
    ],
  },
};

export default function StudentBirthday({navigation}: ScreenProps<'StudentBirthday'>) {
  const {birthdaystudentarray} = useEmployee();
  return <BirthdayList twin={twin} entries={birthdaystudentarray} navigation={navigation} />;
}
