import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/EconnectHeader.png';
import {ChoiceField, MultipleChoiceField} from '@/components/forms/ChoiceField';
import {DayField, TimeField} from '@/components/forms/DayField';
import {FieldPair} from '@/components/forms/FieldPair';
import {FormPage} from '@/components/forms/FormPage';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {ToggleSwitch} from '@/components/forms/ToggleSwitch';
import {TwoBoxes} from '@/components/forms/TwoBoxes';
import {useChoices} from '@/components/forms/useChoices';
import {useForm} from '@/components/forms/useForm';
import {saysYes, useSending} from '@/components/forms/useSending';
import {useAddOnce} from '@/components/forms/useSendOnce';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {NotSent} from '@/lib/failureText';
import {sameId} from '@/lib/sameId';
import {toldApart} from '@/lib/toldApart';
import type {ScreenProps} from '@/navigation/params';
import {showToast} from '@/platform/toast';
import {classSubjects} from '@/services/classSubjects';
import {useEmployee} from '@/Store/people';
import {texts} from '@/styling/texts';

import {plannedSessions} from './plannedSessions';
import {
  audienceOf,
  changedSession,
  employeeChecks,
  idText,
  isPlanned,
  newSession,
  refusalOf,
  studentChecks,
  valuesOf,
  type SessionValues,
} from './sessionForm';
import {createEconnectTeacher, editEconnectTeacher, isDone} from './sessionService';
import {validateUrl} from './validateUrl';

const shownDay = 'MMM DD, YY';

/** A subject that the form knows by its name alone, because its class's list is not there yet. */
const withSubjectId = async (values: SessionValues): Promise<SessionValues> => {
  const {subject} = values;
  if (subject?.id !== undefined) {
    return values;
  }
  const subjects = (await classSubjects(values.class?.id)) ?? [];
  const found = subjects.find(({name}) => name === subject?.name);
  if (!found) {
    throw new NotSent('Please select Subjects');
  }
  return {...values, subject: found};
};

/** Plans an online session for students, employees or both, or changes one. */
export default function TeacherCreateEconnect({
  navigation,
  route,
}: ScreenProps<'TeacherCreateEconnect'>) {
  const {paramsid = 2, navigationData} = route.params ?? {};
  const session = paramsid === 1 ? navigationData : undefined;
  const employee = useEmployee();
  const [audience, setAudience] = useState(() => audienceOf(session));
  const [forStudents, forEmployees] = audience;
  const form = useForm(forStudents ? studentChecks : employeeChecks, {
    initial: valuesOf(session, employee),
    alerts: true,
  });
  const {values, set, fill, field, choice} = form;
  const save = async (entered: SessionValues) => {
    const sent = forStudents ? await withSubjectId(entered) : entered;
    const reply = session
      ? await editEconnectTeacher(changedSession(sent, audience, session.id))
      : await createEconnectTeacher(newSession(sent, audience, employee));
    return reply && {...reply, success: isDone(reply)};
  };
  const saveOnce = useAddOnce(save, {
    isEdit: Boolean(session),
    load: () => plannedSessions(employee.employeeId),
    isIt: isPlanned,
  });
  const sending = useSending(saveOnce, {
    isSent: saysYes,
    confirmation: 2000,
    onSent: reply => {
      showToast({text: reply?.message || 'Saved Successfully', duration: 2500});
      navigation.goBack();
    },
  });

  const classid = values.class?.id;
  const subjects = useChoices(
    () => classSubjects(classid),
    [classid],
    // A session names its subject without an id; one that the class doesn't have is chosen anew.
    rows => fill({subject: rows.find(({name}) => name === values.subject?.name)}),
  );

  const {departmentlist, teacherarray = []} = employee;
  const [offered, setOffered] = useState(teacherarray);

  return (
    <FormPage
      header={<ScreenHeader source={headerPicture} text3="E-Connect" onPress={navigation.goBack} />}
      form={form}
      // The school needs a moment until its lists hold what was saved.
      sending={{...sending, busy: sending.busy || sending.done}}
      buttonTitle={session ? 'Update' : 'Create'}
      busyTitle="Loading"
      notSent="The session was not saved."
    >
      <TwoBoxes
        label="Meeting for"
        boxes={['Students', 'Employee']}
        ticks={audience}
        setTicks={ticks => {
          setAudience(ticks);
          set('isRecurring', false);
        }}
        notBoth="you cannot uncheck both of them"
      />
      {forStudents && (
        <>
          <ChoiceField
            {...choice('class')}
            label="Class"
            placeholder="Select Class"
            data={employee.classarray}
            // The id of a subject belongs to a class.
            setSelectedValue={chosen =>
              set('class', chosen, {subject: values.subject && {name: values.subject.name}})
            }
          />
          <MultipleChoiceField
            {...choice('sections')}
            label="Section"
            placeholder="Select Section"
            data={employee.sectionarray}
            isShowFullName
            withApply
            setSelectedValue={sections => set('sections', sections, {sectionids: idText(sections)})}
          />
          <ChoiceField
            {...choice('subject')}
            {...subjects}
            label="Subject"
            placeholder="Select Subjects"
            notYet={classid === undefined ? 'Please select class' : undefined}
          />
        </>
      )}
      {forEmployees && (
        <>
          {!session && (
            <MultipleChoiceField
              {...choice('departments')}
              label="Department"
              placeholder="Select Department"
              data={departmentlist}
              withApply
              setSelectedValue={departments => {
                setOffered(
                  departments.flatMap(({id}) =>
                    teacherarray.filter(({departmentid}) => sameId(departmentid, id)),
                  ),
                );
                set('departments', departments, {employees: [], employeeids: ''});
              }}
            />
          )}
          <MultipleChoiceField
            key={idText(values.departments)} // other departments begin without ticks
            {...choice('employees')}
            label="Employee"
            placeholder="Select Employee"
            data={toldApart(offered, 'designation')}
            withApply
            setSelectedValue={employees =>
              set('employees', employees, {employeeids: idText(employees)})
            }
          />
        </>
      )}
      <TextField {...field('topic')} label="Topic" placeholder="Enter Your Topic" />
      {forStudents && !session && (
        <View style={styles.recurring}>
          <View style={styles.texts}>
            <Text style={texts.name}>Recurring</Text>
            <Text style={texts.detail}>The summation of a recurring series</Text>
          </View>
          <ToggleSwitch
            key={audience.join()} // off again for another audience
            name="Recurring"
            onChange={isOn => set('isRecurring', isOn)}
          />
        </View>
      )}
      <TextField
        {...field('url')}
        label="Meeting URL"
        placeholder="Enter Your URL"
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
        isError={values.url !== '' && !validateUrl(values.url)}
        errorText="Invalid URL"
      />
      {values.isRecurring ? (
        <FieldPair>
          <DayField
            {...choice('firstDay')}
            label="Start Date"
            placeholder="Select Date"
            pattern={shownDay}
            refusal={refusalOf('day', values)}
          />
          <DayField
            {...choice('lastDay')}
            label="End Date"
            placeholder="Select Date"
            pattern={shownDay}
            notYet={values.firstDay ? undefined : 'Please select start date'}
            refusal={refusalOf('lastDay', values)}
          />
        </FieldPair>
      ) : (
        <DayField
          {...choice('date')}
          label="Date"
          placeholder="Select Date"
          pattern={shownDay}
          refusal={refusalOf('day', values)}
        />
      )}
      <FieldPair>
        <TimeField
          {...choice('start')}
          label="Start Time"
          placeholder="Select Time"
          refusal={refusalOf('start', values)}
        />
        <TimeField
          {...choice('end')}
          label="End Time"
          placeholder="Select Time"
          refusal={refusalOf('end', values)}
        />
      </FieldPair>
      <TextAreaField
        {...field('description')}
        label="Description"
        placeholder="Minimum 250 words"
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  recurring: {flexDirection: 'row', alignItems: 'center', gap: 12},
  texts: {flex: 1},
});
