import {useState, type ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import headerPicture from '@/Assets/Images/homeworkHeader.png';
import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {SelectedDateStrip} from '@/components/popups/SelectedDateStrip';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import type {Id, ServerAttachment} from '@/contract/common';
import type {AssignmentRecord} from '@/contract/coursework';
import {formatDay} from '@/lib/dates';
import type {AppNavigation} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';

import {rowsByDay} from '../homework/homeworkFacts';
import {emptyHomework} from '../homework/noHomework';
import {filesOf, ofClasses} from './assignmentFacts';
import {TeacherHomeworkCard} from './TeacherHomeworkCard';

export type AssignmentFilter = {classes: readonly string[]; subjects: readonly string[]};

type Props = {
  /** what `useLoad` tells of the request */
  load: BodyStateProps;
  records: readonly AssignmentRecord[] | null | undefined;
  navigation: AppNavigation;
  fromAdmin?: boolean;
  filter?: AssignmentFilter;
  /** stands above the homework */
  head?: ReactElement;
};

const everything: AssignmentFilter = {classes: [], subjects: []};

/** The homework that was set, by days, with the button that sets more: of a teacher or of a section. */
export const AssignmentList = ({
  load,
  records,
  navigation,
  fromAdmin,
  filter = everything,
  head,
}: Props) => {
  const [menuOf, setMenuOf] = useState<Id>();
  const [files, setFiles] = useState<ServerAttachment[]>();
  const all = records ?? [];
  const rows = rowsByDay(ofClasses(all, filter.classes), filter.subjects, {asSent: true});
  return (
    <View style={globalStyles.page}>
      <ScreenHeader source={headerPicture} text3="Homework" onPress={() => navigation.goBack()} />
      <ListBody
        {...load}
        inPlace
        rows={rows}
        hasRows={all.length > 0}
        sought={JSON.stringify(filter)}
        head={head}
        renderRow={row =>
          'day' in row ? (
            <View style={styles.day}>
              <SelectedDateStrip selectedDate={formatDay(row.day, 'DD MMM, YY', 'N/A')} />
            </View>
          ) : (
            <TeacherHomeworkCard
              data={row.homework}
              navigation={navigation}
              fromAdmin={fromAdmin}
              isMenuOpen={menuOf === row.homework.id}
              onMenu={isOpen => setMenuOf(isOpen ? row.homework.id : undefined)}
              onFilesPress={() => setFiles(filesOf(row.homework))}
            />
          )
        }
        keyExtractor={row => ('day' in row ? `day ${row.day}` : String(row.homework.id))}
        getItemType={row => ('day' in row ? 'day' : 'homework')}
        contentContainerStyle={roomForButton}
        empty={emptyHomework(all.length > 0)}
      />
      <FloatingButton
        name="Add homework"
        source={plusIcon}
        onPress={() => navigation.navigate('TeacherCreateHomework')}
      />
      <AttachmentListModal
        isModalVisible={files !== undefined}
        toggleModal={() => setFiles(undefined)}
        data={files}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  day: {marginTop: 14, marginHorizontal: 16, marginBottom: -5},
});
