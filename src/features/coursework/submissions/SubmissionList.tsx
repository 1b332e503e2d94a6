import {useState, type ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import filterIcon from '@/Assets/Images/Homework/Filter.png';
import headerPicture from '@/Assets/Images/homeworkHeader.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {PersonRow} from '@/components/lists/PersonRow';
import {StatusChip} from '@/components/lists/StatusChip';
import {ChoiceFilterSheet} from '@/components/popups/ChoiceFilterSheet';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import type {HomeworkStudentStatus} from '@/contract/coursework';
import {matchesText} from '@/lib/matchesText';
import {mostGrowth} from '@/styling/responsive';
import {globalStyles} from '@/styling/shared';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

import {noData} from './SeenList';

type Status = 'Submitted' | 'Not Submitted';

const statuses: readonly {name: string; value: Status}[] = [
  {name: 'Pending', value: 'Not Submitted'},
  {name: 'Submitted', value: 'Submitted'},
];

const isIn = ({submit_status}: HomeworkStudentStatus) => submit_status === 'Submitted';

const Count = ({name, count}: {name: 'Submitted' | 'Pending'; count: number}) => {
  const {color, backgroundColor} = name === 'Submitted' ? chipColours.good : chipColours.bad;
  const isLarge = useLargeLetters();
  return (
    <View accessible style={[styles.count, isLarge && styles.stacked, {backgroundColor}]}>
      <Text maxFontSizeMultiplier={mostGrowth} style={[texts.name, {color}]}>
        {name}
      </Text>
      <Text style={[styles.number, {color}]}>{count}</Text>
    </View>
  );
};

type Props = {
  onBack: () => void;
  load?: BodyStateProps;
  rows: readonly HomeworkStudentStatus[];
  /** opens the answer of a pupil who has handed one in */
  onOpen: (pupil: HomeworkStudentStatus) => void;
  /** stands above the pupils */
  note?: ReactNode;
};

/** The pupils of a homework with their answers' statuses, to search and to filter. */
export const SubmissionList = ({onBack, load, rows, onOpen, note}: Props) => {
  const [status, setStatus] = useState<Status | ''>('');
  const {search, line} = useSearchLine();
  const [isFiltering, setIsFiltering] = useState(false);
  const toggleFilter = () => setIsFiltering(!isFiltering);
  const shown = rows.filter(
    row => (!status || row.submit_status === status) && matchesText(row, ['studentname'], search),
  );
  // Before an answer, and after a failure, nobody knows how many there are.
  const isCounted = rows.length > 0 || !(load?.busy || load?.failure);
  const count = (wanted: Status) => rows.filter(row => row.submit_status === wanted).length;
  return (
    <View style={globalStyles.page}>
      <ScreenHeader source={headerPicture} text3="Homework" onPress={onBack} />
      <SearchLine {...line} placeholder="Enter Here" autoFocus>
        <View style={styles.line}>
          <Text accessibilityRole="header" style={[texts.heading, globalStyles.mainView]}>
            Student Homework
          </Text>
          <PictureButton name="Filter" source={filterIcon} onPress={toggleFilter} />
        </View>
      </SearchLine>
      {note}
      {isCounted && (
        <View style={styles.counts}>
          <Count name="Submitted" count={count('Submitted')} />
          <Count name="Pending" count={count('Not Submitted')} />
        </View>
      )}
      <View
        style={globalStyles.mainView}
        onTouchStart={() => {
          if (!search) {
            line.setIsOpen(false);
          }
        }}
      >
        <ListBody
          {...load}
          inPlace
          rows={shown}
          hasRows={rows.length > 0}
          sought={`${status} ${search}`}
          renderRow={pupil => (
            <PersonRow
              image_url={pupil.studentimage}
              name={pupil.studentname ?? ''}
              lines={[pupil.submitdatetime]}
              status={
                isIn(pupil) ? (
                  <StatusChip text="Submitted" colours={chipColours.good} />
                ) : (
                  <StatusChip text="Pending" colours={chipColours.bad} />
                )
              }
              onPress={isIn(pupil) ? () => onOpen(pupil) : undefined}
            />
          )}
          empty={noData}
        />
      </View>
      <ChoiceFilterSheet
        isModalVisible={isFiltering}
        toggleModal={toggleFilter}
        all="All"
        choices={statuses}
        hasReset={false}
        setFilter={value => {
          setStatus(value);
          line.onChangeText('');
        }}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', width: '100%'},
  counts: {flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingVertical: 10},
  count: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
  },
  stacked: {flexDirection: 'column', flexWrap: 'nowrap'},
  number: {
    ...texts.value,
    minWidth: 30,
    paddingVertical: 5,
    paddingHorizontal: 6,
    borderRadius: 15,
    overflow: 'hidden',
    textAlign: 'center',
    backgroundColor: Colors.white,
  },
});
