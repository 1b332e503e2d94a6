import headerIcon from '@/Assets/Images/CommonIcon/ptm_header_icon.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {needed, useForm, written, type Schema} from '@/components/forms/useForm';
import {saysYes, useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import type {SchoolSection} from '@/contract/employee';
import type {PtmRecord} from '@/contract/meetings';
import {formatDay} from '@/lib/dates';
import {isTextOf} from '@/lib/html/htmlText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {showToast} from '@/platform/toast';

import {AddPTMData, GetPTMList} from './teacherPtmService';
import {dayPattern} from './useMeetings';

const initial = {section: undefined as SchoolSection | undefined, day: '', about: ''};

const rules: Schema<typeof initial> = {
  section: [needed('Please Select Class & Section')],
  day: [needed('Please Select PTM Date')],
  about: [written('Please Enter Description')],
};

/** A new meeting with the parents of a section. */
export default function AddPTM({navigation, route}: ScreenProps<'AddPTM'>) {
  const {sectionarray, employeeId = ''} = route.params ?? {};
  const form = useForm(rules, {initial, alerts: true});
  const {day} = form.values;
  const add = useAddOnce(
    (meeting: typeof initial) =>
      AddPTMData({
        sectionid: meeting.section?.id ?? '',
        ptmdate: meeting.day,
        ptmvenue: meeting.about,
        employeeid: employeeId,
      }),
    {
      load: async () => (day ? (await GetPTMList('', day, employeeId)).data?.ptmlist : []),
      deps: [day],
      isIt: ({sectionid, ptmvenue}: PtmRecord, {section, about}) =>
        sameId(sectionid, section?.id) && isTextOf(ptmvenue, about),
    },
  );
  const sending = useSending(add, {
    isSent: saysYes,
    onSent: () => {
      // The list shows today's meetings.
      showToast({text: `Meeting saved for ${formatDay(day, dayPattern)}`});
      navigation.goBack();
    },
  });
  return (
    <FormPage
      header={<HeaderWithOutIcon source={headerIcon} text3="Add PTM" onPress={navigation.goBack} />}
      form={form}
      sending={sending}
      buttonTitle="Save"
      onCancel={navigation.goBack}
      busyTitle="Loading..."
    >
      <ChoiceField
        {...form.choice('section')}
        data={sectionarray}
        isShowFullName
        isRequired
        label="Select Class & Section"
        placeholder="Select Class & Section"
      />
      <DayField
        {...form.choice('day')}
        isRequired
        pattern={dayPattern}
        label="PTM Date"
        placeholder="Select PTM Date"
      />
      <TextAreaField
        {...form.field('about')}
        isRequired
        label="Description"
        placeholder="Enter Your Description..."
      />
    </FormPage>
  );
}
