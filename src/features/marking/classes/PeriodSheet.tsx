import {StyleSheet, View} from 'react-native';

import {ChoiceField} from '@/components/forms/ChoiceField';
import {DayField} from '@/components/forms/DayField';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {useSending} from '@/components/forms/useSending';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard} from '@/components/popups/HangingCard';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {LoadingModal} from '@/components/states/LoadingModal';
import type {PeriodAttendanceQuery, StudentAttendanceRow} from '@/contract/marking';
import {parseDay, serverDay} from '@/lib/dates';
import {NotSent, reasonOf, wentWrong} from '@/lib/failureText';

import {getPeriodwiseStudentList} from './attendanceMarkingService';
import type {PeriodChoice, PeriodMode} from './usePeriodChoice';

type Roster = {query: PeriodAttendanceQuery; students: StudentAttendanceRow[]};

const nobody = 'No Students Found';

const fetchRoster = async (query: PeriodAttendanceQuery): Promise<Roster> => {
  const {message, data} = await getPeriodwiseStudentList(query);
  if (message === nobody || data?.student_array?.length === 0) {
    throw new NotSent(nobody);
  }
  if (!data?.student_array) {
    throw new NotSent(wentWrong, 'fault');
  }
  return {query, students: data.student_array};
};

type Props = {
  isOpen: boolean;
  onClose: () => void;
  mode: PeriodMode;
  choice: PeriodChoice;
  onRoster: (roster: Roster) => void;
};

/** Chooses whose attendance is marked for a period, and fetches the students. */
export const PeriodSheet = ({isOpen, onClose, mode, choice, onRoster}: Props) => {
  const {sections, groups, periods, subjects, section, group, period, subject, day} = choice;
  const {failure, reload} = subjects.load;
  const query = choice.queryFor(mode);
  const fetching = useSending(fetchRoster, {onSent: onRoster, onRefused: ShowAlert});
  return (
    <BottomModal
      isModalVisible={isOpen}
      label="Whose attendance"
      isCrossButtonActive
      toggleModal={onClose}
    >
      <HangingCard>
        <View style={styles.fields}>
          <ChoiceField
            label="Class"
            placeholder="Select Class"
            popupTitle="Class"
            isShowFullName
            data={sections}
            selectedValue={section}
            setSelectedValue={value => choice.choose({section: value})}
          />
          {mode === 'g_wise' && (
            <ChoiceField
              label="Group"
              placeholder="Select Group"
              popupTitle="Group"
              data={groups}
              selectedValue={group}
              setSelectedValue={value => choice.choose({group: value})}
            />
          )}
          <ChoiceField
            {...subjects}
            label="Subject"
            placeholder={
              subjects.load.busy
                ? 'Loading...'
                : subjects.data?.length === 0
                  ? 'No Subject'
                  : 'Select Subject'
            }
            popupTitle="Subjects"
            selectedValue={subject}
            setSelectedValue={value => choice.choose({subject: value})}
            isError={!!failure}
            errorText={failure && reasonOf(failure)}
          />
          <ChoiceField
            label="Period"
            placeholder="Select Period"
            popupTitle="Periods"
            data={periods}
            selectedValue={period}
            setSelectedValue={value => choice.choose({period: value})}
          />
          <DayField
            label="Date"
            selectedValue={serverDay(day)}
            setSelectedValue={value => choice.setDay(parseDay(value) ?? day)}
          />
          <PrimaryButton
            buttonTitle={failure ? 'Try Again' : 'Submit'}
            disabled={!failure && !query}
            onPress={() => void (failure ? reload() : query && fetching.run(query))}
            buttonStyle={styles.button}
          />
        </View>
      </HangingCard>
      <LoadingModal isModalVisible={fetching.busy} />
    </BottomModal>
  );
};

const styles = StyleSheet.create({
  fields: {gap: 22, paddingTop: 26, paddingBottom: 20, paddingHorizontal: 16},
  button: {minHeight: 48},
});
