/*
 * Shows a form for the remarks on one pupil and sends it to the school. The route brings the
 * pupil's record, the possible attendees and the meeting's id, and the form starts from what the
 * record already holds. After a confirmed save the screen builds an updated record and hands it
 * back to PTMStudentList as a route parameter, so the list can show it before its own reload is
 * answered.
 */
import {StackActions} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import headerIcon from '@/Assets/Images/CommonIcon/ptm_header_icon.png';
import {ChoiceField} from '@/components/forms/ChoiceField';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {useForm, written} from '@/components/forms/useForm';
import {saysYes, useSending} from '@/components/forms/useSending';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {PersonRow} from '@/components/lists/PersonRow';
import type {Choice} from '@/contract/common';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';

import {UpdateStudentPTMDetails} from './teacherPtmService';

/**
 * Stands for "no one chosen yet". It is a real entry of the choices, so the rule for the attendee
 * has to turn down its id.
 */
const nobody: Choice = {id: '-1', name: 'Select Attendar'};

/**
 * A rule pairs a message with a test that the value must pass. Recommendation has no rule here, so
 * it may stay empty.
 */
const rules = {
  attendee: [['Please Select Attendar', ({id}: Choice) => id !== nobody.id]],
  teacher: [written('Please Enter Teacher Remark')],
  parent: [written('Please Enter Parent Remark')],
} as const;

/** What teacher and parents said about one pupil. */
export default function PTMDetails({navigation, route}: ScreenProps<'PTMDetails'>) {
  const {item, ptmattendbylist, ptmid} = route.params;
  // The placeholder comes first. If the meeting brought no list, it is the only choice, and the
  // attendee rule cannot be met.
  const attendees = [nobody, ...(ptmattendbylist ?? []).map(({id, name = ''}) => ({id, name}))];
  // An `attendedby` that matches none of the attendees falls back to the placeholder, so the
  // teacher has to choose again.
  const form = useForm(rules, {
    initial: {
      attendee: attendees.find(({id}) => sameId(id, item.attendedby)) ?? nobody,
      teacher: item.teacher_remarks ?? '',
      parent: item.parent_remarks ?? '',
      recommendation: item.recommendation ?? '',
    },
    alerts: true,
  });
  const sending = useSending(
    ({attendee, teacher, parent, recommendation}: typeof form.values) =>
      UpdateStudentPTMDetails({
        ptmid,
        studentid: item.studentid,
        ptmattendby: attendee.id,
        teacher_remark: teacher,
        parent_remark: parent,
        recommendation,
      }),
    {
      isSent: saysYes,
      // The list may not get its new answer; it must not open this pupil with the old texts again.
      onSent: () => {
        const {attendee, teacher, parent, recommendation} = form.values;
        // Turns the form back into the shape of a list row, whose names differ from those sent:
        // `ptmattendby` is `attendedby` there, and `teacher_remark` is `teacher_remarks`. The
        // status is set here, so the list's chip and filter follow at once.
        const saved = {
          ...item,
          status: 'Completed',
          attendedby: attendee.id,
          teacher_remarks: teacher,
          parent_remarks: parent,
          recommendation,
        };
        // Goes back to the list that is already open instead of putting a second one on top.
        // `ptmid` goes along because the new parameters take the place of the old ones, and the
        // list loads by it.
        navigation.dispatch(StackActions.popTo('PTMStudentList', {ptmid, saved}));
      },
    },
  );
  return (
    <FormPage
      header={
        <HeaderWithOutIcon source={headerIcon} text3="PTM Details" onPress={navigation.goBack} />
      }
      form={form}
      sending={sending}
      buttonTitle="Save"
      onCancel={navigation.goBack}
      busyTitle="Loading..."
    >
      <View style={styles.student}>
        <PersonRow
          image_url={item.imageurl}
          name={item.name ?? ''}
          lines={[`Adm. No.: ${item.enrollmentno ?? ''}`]}
        />
      </View>
      <ChoiceField {...form.choice('attendee')} data={attendees} label="Attended By" />
      <TextAreaField
        {...form.field('teacher')}
        isRequired
        label="Teacher Remarks"
        placeholder="Enter Your Description..."
      />
      <TextAreaField
        {...form.field('parent')}
        isRequired
        label="Parent Remarks"
        placeholder="See Positive Remark..."
      />
      <TextAreaField
        {...form.field('recommendation')}
        label="Recommendation"
        placeholder="Enter Recommendation..."
      />
    </FormPage>
  );
}

// The row keeps the distance of a list to both sides.
const styles = StyleSheet.create({student: {marginTop: -16, marginHorizontal: -15}});
