import {useState} from 'react';
import {View} from 'react-native';

import plusIcon from '@/Assets/Images/plus-white-icon.png';
import headerPicture from '@/Assets/Images/syllabusHeader.png';
import {AttachmentListModal} from '@/components/files/AttachmentListModal';
import {FilterButtonView} from '@/components/forms/FilterButtonView';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {useSending} from '@/components/forms/useSending';
import {ScreenHeader} from '@/components/headers/ScreenHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {useSearchLine} from '@/components/headers/useSearchLine';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import {ListBody} from '@/components/states/ListBody';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad} from '@/components/states/useLoad';
import {useReloadOnReturn} from '@/components/states/useReturn';
import type {Choice, Id, ServerAttachment} from '@/contract/common';
import type {SchoolSection} from '@/contract/employee';
import type {StaffSyllabusRecord} from '@/contract/syllabus';
import {deleteOnce} from '@/lib/deleteOnce';
import {matchesText} from '@/lib/matchesText';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {SyllabusActions} from './SyllabusActions';
import {SyllabusCard} from './SyllabusCard';
import {asEntry, syllabusFile} from './syllabusFacts';
import {deleteSubject, fetchTeacherSyllabus} from './syllabusService';

/** The record itself names no section. */
const classLineOf = (
  {classname, sectionid}: StaffSyllabusRecord,
  sections: readonly SchoolSection[],
) => {
  const section = sections.find(({id}) => sameId(id, sectionid));
  return `Class: ${classname ? [classname, section?.name].filter(Boolean).join(' ') : 'N/A'}`;
};

const all: Choice = {id: -1, name: 'All'};

/** The syllabus of a teacher's classes, to add to, to change and to delete from. */
export default function TeacherSyllbus({navigation, route}: ScreenProps<'TeacherSyllbus'>) {
  const {isAdmin = false} = route.params ?? {};
  const {employeeId, currentacademicyearid, classarray = [], sectionarray = []} = useEmployee();
  const request = () => fetchTeacherSyllabus(employeeId, currentacademicyearid, isAdmin);
  const {data, ...load} = useLoad(request, [employeeId, currentacademicyearid, isAdmin]);

  const [chosenClass, setChosenClass] = useState<Choice>();
  const [isChoosing, setIsChoosing] = useState(false);
  const {search, line} = useSearchLine();
  useReloadOnReturn(load, {
    onSent: () => {
      // What was saved may be of another class.
      setChosenClass(undefined);
      line.setIsOpen(false);
    },
  });

  const [deleted, setDeleted] = useState<readonly Id[]>([]);
  const deleting = useSending(
    async (id: Id) => {
      const reply = await deleteOnce(
        id,
        deleteSubject,
        async () => (await request()).data?.sysllabus_array,
      );
      if (reply?.success) {
        setDeleted(before => [...before, id]);
      }
      return reply;
    },
    {
      isSent: reply => reply?.success === true,
      onRefused: reason => {
        ShowAlert(`The syllabus was not deleted. ${reason}`);
        void load.reload({isQuiet: true});
      },
    },
  );

  const [acted, setActed] = useState<StaffSyllabusRecord>();
  const [file, setFile] = useState<ServerAttachment>();
  const rows = (data?.data?.sysllabus_array ?? []).filter(({id}) => !deleted.includes(id));
  const isWhole = !chosenClass?.name || chosenClass === all;
  const ofClass = rows.filter(({classid}) => isWhole || sameId(classid, chosenClass.id));

  return (
    <View style={globalStyles.page}>
      <ScreenHeader source={headerPicture} text3="Syllabus" onPress={() => navigation.goBack()} />
      <SearchLine
        {...line}
        placeholder="Search here"
        autoFocus
        button={
          <FilterButtonView filterText={chosenClass?.name} onPress={() => setIsChoosing(true)} />
        }
      />
      <ListBody
        {...load}
        busyTitle="Loading..."
        rows={ofClass.filter(row => matchesText(row, ['subjectname'], search))}
        hasRows={rows.length > 0}
        sought={`${chosenClass?.id} ${search}`}
        renderRow={row => {
          const entry = asEntry(row);
          return (
            <SyllabusCard
              entry={entry}
              search={search}
              classLine={classLineOf(row, sectionarray)}
              onFilePress={() => setFile(syllabusFile(entry))}
              onActionsPress={() => setActed(row)}
            />
          );
        }}
        keyExtractor={({id}) => String(id)}
        contentContainerStyle={roomForButton}
        empty={{
          message: 'Syllabus not Found!',
          longMsg: 'What are you looking for that as not added yet, So Check bac soon. ',
        }}
      />
      <FloatingButton
        name="Add syllabus"
        source={plusIcon}
        onPress={() => navigation.navigate('AddSyllabus', {item: {}, isEdit: false, isAdmin})}
      />
      <SingleChoicePopup
        visible={isChoosing}
        flatListData={[all, ...classarray]}
        selectedItem={chosenClass?.id}
        onPressFlatlist={choice => {
          setIsChoosing(false);
          setChosenClass(choice);
          line.onChangeText('');
        }}
        onCancelButton={() => setIsChoosing(false)}
      />
      {acted && (
        <SyllabusActions
          entry={`${acted.subjectname ?? ''}\n${classLineOf(acted, sectionarray)}`.trim()}
          onClose={() => setActed(undefined)}
          onApply={action => {
            setActed(undefined);
            if (action === 'Edit') {
              navigation.navigate('AddSyllabus', {item: acted, isEdit: true});
            } else if (action === 'Delete') {
              void deleting.run(acted.id);
            }
          }}
        />
      )}
      <AttachmentListModal
        isModalVisible={file !== undefined}
        toggleModal={() => setFile(undefined)}
        data={file}
      />
      <LoadingModal isModalVisible={deleting.busy} title="Deleting..." />
    </View>
  );
}
