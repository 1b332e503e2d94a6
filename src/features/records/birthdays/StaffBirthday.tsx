/*
 * Screen for staff birthdays: takes the entries from the store and shows them with the staff
 * texts.
 */
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';

import {BirthdayList, classAndSection, type BirthdayTwin} from './BirthdayList';

const twin: BirthdayTwin = {
  heading: 'StaffBirthday',
  emptyHeading: 'Staff Birthday Not Found',
  form: 'DD MMM',
  // The stored text is compared as it stands, so it must already look like "05 Jun"; "05 jun"
  // falls in no part.
  keyOf: dob => dob,
  facts: {
    today: ['Name: ', ['Class Teacher: ', classAndSection], ['Emp Id: ', ({adm}) => adm]],
    upcoming: ['Name: ', ['Class: ', ({designation}) => designation], ['Adm No: ', ({adm}) => adm]],
    later: ['Name: ', ['Class: ', ({designation}) => designation], ['Adm No: ', ({adm}) => adm]],
  },
};

export default function StaffBirthday({navigation}: ScreenProps<'StaffBirthday'>) {
  const {birthdayteacherarray} = useEmployee();
  return <BirthdayList twin={twin} entries={birthdayteacherarray} navigation={navigation} />;
}
