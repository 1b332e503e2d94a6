import {useState} from 'react';

import {DayField} from '@/components/forms/DayField';
import {TextField} from '@/components/forms/TextField';
import {ChoiceRow} from '@/components/popups/ChoiceList';
import type {ScreenProps} from '@/navigation/params';

import {NoticeForm, type Audience} from '../notices/NoticeForm';

/** A news item, for students, for employees or for both. */
export default function CreateNews({navigation}: ScreenProps<'CreateNews'>) {
  const [audience, setAudience] = useState<Audience>([true, false]);
  const [day, setDay] = useState('');
  const [isBanner, setIsBanner] = useState(false);
  return (
    <NoticeForm
      heading="Create News"
      goBack={navigation.goBack}
      audience={audience}
      setAudience={setAudience}
    >
      <DayField
        label="Date"
        isRequired
        placeholder="Select Date"
        pattern="DD MMM, YY"
        selectedValue={day}
        setSelectedValue={setDay}
      />
      <TextField label="Up To Date" isRequired placeholder="Please Enter Up To Date" />
      <ChoiceRow
        multiple
        name="As a banner in App"
        chosen={isBanner}
        onPress={() => setIsBanner(!isBanner)}
      />
    </NoticeForm>
  );
}
