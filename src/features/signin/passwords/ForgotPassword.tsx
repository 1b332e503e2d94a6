import {useState} from 'react';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {PickField} from '@/components/forms/PickField';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextField} from '@/components/forms/TextField';
import {required, useForm} from '@/components/forms/useForm';
import {DatePopup} from '@/components/popups/DatePopup';
import {serverDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';

import {verifyUserServices} from './forgotPasswordService';
import {RecoveryPage} from './RecoveryPage';
import {useStep} from './useStep';

/** First step to a new password: who the student is. */
export default function ForgotPassword({navigation}: ScreenProps<'ForgotPassword'>) {
  const form = useForm<{number: string}>({number: [required]});
  const [birthday, setBirthday] = useState('');
  const [calendar, setCalendar] = useState<'unopened' | 'open' | 'closed'>('unopened');
  const {run, busy} = useStep(
    ({number}: {number: string}) =>
      verifyUserServices({user_type: 'student', user_number: number, dob: birthday}),
    {
      refusal: 'Provided details is incorrect',
      onSent: ({data}) => data && navigation.navigate('EnterMobileNum', {userData: data}),
    },
  );
  const proceed = form.submit(run);
  return (
    <RecoveryPage title="Forgot Password" navigation={navigation} isBusy={busy}>
      <TextField
        {...form.field('number')}
        label="Admission no"
        placeholder="Enter Admission no"
        autoFocus
        autoCapitalize="characters"
        autoCorrect={false}
        returnKeyType="next"
        onSubmitEditing={() => setCalendar('open')}
      />
      <PickField
        icon={calendarIcon}
        label="Date of Birth"
        placeholder="Select Date of Birth"
        value={birthday}
        isError={calendar !== 'unopened' && !birthday}
        onPress={() => setCalendar('open')}
      />
      <PrimaryButton buttonTitle="CONTINUE" onPress={proceed} buttonStyle={{height: 48}} />
      <DatePopup
        visible={calendar === 'open'}
        maxDate={new Date()}
        onDay={day => {
          setBirthday(serverDay(day));
          setCalendar('closed');
        }}
        onClose={() => setCalendar('closed')}
      />
    </RecoveryPage>
  );
}
