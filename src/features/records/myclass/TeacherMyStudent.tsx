/*
 * Shows the pupils of the teacher's own class and lets the teacher search or sort them, open a
 * card for each, and replace a photo. One load feeds the list, and shownOf derives the visible
 * rows from it and from the current view, so the loaded array stays the single source. The popups
 * hang on small states: opened for the card, isSorting for the orders, photographed for the photo
 * source. A new photo runs from the picker through the sending to a quiet reload, which brings the
 * changed picture into the list.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, Text, View} from 'react-native';

import headerPicture from '@/Assets/Images/myStudentHeader.png';
import sortIcon from '@/Assets/Images/CommonIcon/sort_by_icon.png';
import {AttachmentSourcePicker} from '@/components/files/AttachmentSourcePicker';
import {IconButton} from '@/components/forms/IconButton';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {useSending} from '@/components/forms/useSending';
import {CollapsibleList} from '@/components/headers/CollapsibleList';
import {SearchLine} from '@/components/headers/SearchLine';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {BottomModal} from '@/components/popups/BottomModal';
import {ChoiceRow} from '@/components/popups/ChoiceList';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useLoad} from '@/components/states/useLoad';
import type {Id} from '@/contract/common';
import type {MyStudentRecord} from '@/contract/pupils';
import type {ScreenProps} from '@/navigation/params';
import {withSystemDialog} from '@/platform/systemDialogs';
import {pickFace, type FacePhoto} from '@/platform/facePhoto';
import {useEmployee} from '@/Store/people';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {everybody, orders, shownOf, type ClassView, type Order} from './classView';
import {fetchMyStudentList, updateProfileImage, uploadRecord} from './myStudentService';
import {StudentCard} from './StudentCard';

/**
 * The labels that the photo source picker shows for its two ways.
 */
const words = {camera: 'Open Camera', gallery: 'Select From Gallery'};

/** The class of a class teacher: found, sorted, called, and each with a photo that can be replaced. */
export default function TeacherMyStudent({navigation}: ScreenProps<'TeacherMyStudent'>) {
  const {currentacademicyearid, classsectionid} = useEmployee();
  const {data, ...load} = useLoad(() => fetchMyStudentList(currentacademicyearid, classsectionid));
  // An empty list until the reply is there. Its length goes out as hasRows, so a search without
  // matches can be told from a class without pupils.
  const students = data?.data?.studentarray ?? [];
  // Either a search text or an order, never the two together: typing replaces an applied order,
  // and applying an order replaces the text.
  const [view, setView] = useState<ClassView>(everybody);
  const [isSearching, setIsSearching] = useState(false);
  const [isSorting, setIsSorting] = useState(false);
  // The order marked in the popup. It has no effect on the list until Apply copies it into the
  // view, so closing the popup leaves the rows as they were.
  const [marked, setMarked] = useState<Order>();
  // The pupil whose card is open; clearing it closes the card.
  const [opened, setOpened] = useState<MyStudentRecord>();
  // The id of the pupil whose photo is being replaced. It also keeps the source picker open, so
  // clearing it closes that picker.
  const [photographed, setPhotographed] = useState<Id>();

  // Uploads the photo and reloads the list as one task. The reply is returned in the end, because
  // isSent judges the upload by it and not by the reload.
  const sending = useSending(
    async (studentprofileid: Id, photo: FacePhoto) => {
      // The service takes a list of records, here with one photo in it.
      const reply = await updateProfileImage(studentprofileid, [uploadRecord(photo)]);
      // The reload starts only after a confirmed upload and is awaited. If it fails the photo is
      // saved all the same, so the teacher gets a notice and the task still counts as sent.
      if (reply?.success === true && !(await load.reload({isQuiet: true}))) {
        ShowAlert('The photo was saved. It shows once this list can be loaded again.');
      }
      return reply;
    },
    {
      // Strict on purpose of the check: a missing reply or a missing success flag counts as
      // refused, not just a false one.
      isSent: reply => reply?.success === true,
      onRefused: reason => {
        ShowAlert(reason);
        // Only the answer may have got lost: then the new photo stands there.
        void load.reload({isQuiet: true});
      },
    },
  );
  // Takes the source first and gives back the handler, so both buttons of the picker share one
  // path.
  const choosePhoto = (from: 'camera' | 'gallery') => async () => {
    // The picker popup stays up while the system's camera or gallery is open and is closed once
    // that has returned.
    const photo = await withSystemDialog(() => pickFace(from));
    setPhotographed(undefined);
    // Still the id from the render in which the button was pressed: the call above changes the
    // state, not this constant. With pupil 7 it reads 7 here although the popup is closing. The
    // comparison with undefined also lets an id of 0 through.
    if (photographed !== undefined) {
      void sending.run(photographed, photo);
    }
  };

  return (
    <>
      <CollapsibleList
        source={headerPicture}
        text3="My Student"
        onPress={navigation.goBack}
        {...load}
        busyTitle="Loading..."
        rows={shownOf(students, view)}
        hasRows={students.length > 0}
        sought={'text' in view ? view.text : view.order.name}
        head={
          data && (
            <>
              <View style={styles.counts}>
                <Text style={[styles.count, styles.girls]}>
                  {`No. of Girls- ${data.data?.total_girls ?? ''}`}
                </Text>
                <Text style={[styles.count, styles.boys]}>
                  {`No. of Boys- ${data.data?.total_boys ?? ''}`}
                </Text>
              </View>
              <SearchLine
                isOpen={isSearching}
                setIsOpen={next => {
                  setIsSearching(next);
                  // Opening and closing the search line both start from the whole class, so no
                  // text keeps filtering after its field is gone, and an applied order ends as
                  // well.
                  setView(everybody);
                }}
                onChangeText={text => setView({text})}
                placeholder="Search here"
                autoFocus
                button={
                  <IconButton
                    buttonTitle="Sort by"
                    source={sortIcon}
                    onPress={() => setIsSorting(true)}
                    buttonStyle={styles.sort}
                  />
                }
              />
            </>
          )
        }
        renderRow={student => (
          <ListCard isRow>
            <Pressable
              role="button"
              aria-label={`Change the photo of ${student.name || 'this student'}`}
              onPress={() => setPhotographed(student.studentprofileid)}
            >
              <ProfileImageView image_url={student.image_url} imageHeight={46} imageWidth={46} />
            </Pressable>
            <Pressable role="button" onPress={() => setOpened(student)} style={styles.texts}>
              <Text style={texts.name}>{`Name: ${student.name || 'N/A'}`}</Text>
              <View style={styles.line}>
                <Text style={texts.detail}>{`Adm. No: ${student.enrollmentno || 'N/A'}`}</Text>
                <Text style={texts.detail}>{`Class: ${student.classname || 'N/A'}`}</Text>
              </View>
              <Text style={texts.detail}>{`Roll No: ${student.roll_no || 'N/A'}`}</Text>
            </Pressable>
          </ListCard>
        )}
        empty={{message: 'Students Not Found'}}
      />
      <StudentCard student={opened} close={() => setOpened(undefined)} />
      <BottomModal
        isModalVisible={isSorting}
        toggleModal={() => setIsSorting(false)}
        isCrossButtonActive
        label="Sort by"
      >
        <HangingCard style={styles.card}>
          <PopupHeading>Sort by</PopupHeading>
          <View role="radiogroup" style={styles.orders}>
            {orders.map(order => (
              <ChoiceRow
                key={order.name}
                name={order.name}
                chosen={order === marked}
                onPress={() => setMarked(order)}
              />
            ))}
          </View>
          <PrimaryButton
            buttonTitle="Apply"
            buttonStyle={styles.apply}
            onPress={() => {
              // Closes the popup even when nothing is marked.
              setIsSorting(false);
              // Without a mark the view stays as it is, so a running search text survives an empty
              // Apply.
              if (marked) {
                // Replaces the whole view, and with it any search text.
                setView({order: marked});
              }
            }}
          />
        </HangingCard>
      </BottomModal>
      <AttachmentSourcePicker
        isModalVisible={photographed !== undefined}
        toggleModal={() => setPhotographed(undefined)}
        showDocumentAttachment={false}
        words={words}
        chooseFromCamera={choosePhoto('camera')}
        chooseFromGallery={choosePhoto('gallery')}
      />
      <LoadingModal isModalVisible={sending.busy} title="Loading..." />
    </>
  );
}

const styles = StyleSheet.create({
  counts: {flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginTop: 16, marginHorizontal: 16},
  count: {...texts.name, flexGrow: 1, padding: 14, borderRadius: 10, textAlign: 'center'},
  girls: {backgroundColor: '#FFE9F1'},
  boys: {backgroundColor: Colors.tint},
  sort: {minWidth: 0, minHeight: 44, paddingHorizontal: 14},
  texts: {flex: 1, gap: 2},
  line: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 16},
  card: {padding: 16},
  apply: {minHeight: 44},
  orders: {gap: 8, marginBottom: 12},
});
