import {useState} from 'react';
import {View} from 'react-native';

import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {useBarSearch} from '@/components/headers/useBarSearch';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import type {ServerAttachment} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {syllabus} from '@/Store/slices/syllabus';
import {globalStyles} from '@/styling/shared';

import {SyllabusCard} from './SyllabusCard';
import {searchSyllabus, syllabusFile} from './syllabusFacts';
import {fetchStudentSyllabus} from './syllabusService';

/** What the student's class covers this year, subject by subject, also without a connection. */
export default function Syllbus({navigation}: ScreenProps<'Syllbus'>) {
  const {sectionid, academicyearid, classid} = useStudent();
  const {rows, ...list} = useStoredList({
    request: () => fetchStudentSyllabus(sectionid, academicyearid, classid),
    rowsOf: reply => reply.data?.syllabus_array ?? [],
    stored: state => state.syllabus.syllabusData,
    store: syllabus.actions.setSyllabus,
  });
  const {search, bar} = useBarSearch();
  const [file, setFile] = useState<ServerAttachment>();

  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('syllabus')} navigation={navigation} {...bar} />
      <ListBody
        {...list}
        busyTitle="Loading..."
        rows={searchSyllabus(rows, search)}
        sought={search}
        renderRow={entry => (
          <SyllabusCard
            entry={entry}
            search={search}
            onFilePress={() => setFile(syllabusFile(entry))}
          />
        )}
        keyExtractor={entry => String(entry.id)}
        empty={{message: 'No Syllabus Found'}}
      />
      <AttachmentListModal
        isModalVisible={file !== undefined}
        toggleModal={() => setFile(undefined)}
        data={file}
      />
    </View>
  );
}
