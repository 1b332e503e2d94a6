import {useState} from 'react';
import {Image, Pressable, ScrollView, StyleSheet, Text, View} from 'react-native';

import uploadPicture from '@/Assets/Images/uploadIcon.png';
import {AttachmentSourcePicker} from '@/components/files/AttachmentSourcePicker';
import {
  pickFromCamera,
  pickFromDocument,
  pickFromGallery,
  type LocalAttachment,
} from '@/components/files/pickAttachments';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {BottomModal} from '@/components/popups/BottomModal';
import {HangingCard, PopupHeading} from '@/components/popups/HangingCard';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {SampleNote} from '@/components/states/SampleNote';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const nothingPicked = 'Upload File';

/** The documents of a sample student. A picked file is named and goes nowhere. */
export default function SearchStudentProfile({
  navigation,
  route,
}: ScreenProps<'searchStudentProfile'>) {
  const {Name, Class, EnrollmentNo, DocumentUploadDate} = route.params ?? {};
  const [kind, setKind] = useState('');
  const [open, setOpen] = useState<'upload' | 'sources'>();
  const [fileText, setFileText] = useState(nothingPicked);
  const close = () => setOpen(undefined);
  const take = ([file]: LocalAttachment[]) => {
    if (file) {
      setFileText(file.name || 'file_1');
      setOpen('upload');
    }
  };
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3="Student Document" onPress={() => navigation.goBack()} />
      <ScrollView contentContainerStyle={styles.content}>
        <SampleNote />
        <ListCard isRow>
          <ProfileImageView imageWidth={72} imageHeight={72} borderRadius={36} />
          <View style={globalStyles.mainView}>
            <Text style={texts.title}>{Name}</Text>
            <Text style={texts.detail}>Class: {Class}</Text>
            <Text style={texts.detail}>Enrollment No: {EnrollmentNo}</Text>
          </View>
        </ListCard>
        <Text accessibilityRole="header" style={styles.heading}>
          Uploaded Doc.
        </Text>
        <ListCard>
          <Text style={texts.name}>Previous School TC</Text>
          <Text style={texts.detail}>{DocumentUploadDate}</Text>
        </ListCard>
        <Text accessibilityRole="header" style={styles.heading}>
          Upload Other Doc.
        </Text>
        {['Aadhaar Card', 'Birth Certificate'].map(name => (
          <ListCard
            key={name}
            isRow
            onPress={() => {
              setKind(name);
              setOpen('upload');
            }}
          >
            <Text style={[texts.name, globalStyles.mainView]}>{name}</Text>
            <Image source={uploadPicture} style={styles.icon} />
          </ListCard>
        ))}
      </ScrollView>
      <BottomModal
        isModalVisible={open === 'upload'}
        toggleModal={close}
        isCrossButtonActive
        onBack={() => {
          close();
          ShowAlert('Modal has been closed.');
        }}
        label={`Upload ${kind}`}
      >
        <HangingCard style={styles.card}>
          <PopupHeading>Upload {kind}</PopupHeading>
          <Pressable role="button" onPress={() => setOpen('sources')} style={styles.box}>
            <Text style={[texts.body, globalStyles.mainView]}>{fileText}</Text>
            <Image source={uploadPicture} style={styles.icon} />
          </Pressable>
          <PrimaryButton
            buttonTitle="UPLOAD"
            onPress={() => {
              close();
              ShowAlert(fileText === nothingPicked ? 'Please Upload file' : 'File Uploaded');
            }}
          />
        </HangingCard>
      </BottomModal>
      <AttachmentSourcePicker
        isModalVisible={open === 'sources'}
        toggleModal={close}
        chooseFromCamera={() => pickFromCamera([], take, {frame: 'whole'})}
        chooseFromGallery={() => pickFromGallery([], take, {several: false, frame: 'whole'})}
        documentPick={() => pickFromDocument([], take)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: {paddingBottom: 24},
  heading: {...texts.heading, marginTop: 20, marginHorizontal: 16},
  icon: {width: 20, height: 20},
  card: {padding: 16},
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 54,
    marginBottom: 16,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 6,
    borderColor: Colors.primary,
    backgroundColor: Colors.tint,
  },
});
