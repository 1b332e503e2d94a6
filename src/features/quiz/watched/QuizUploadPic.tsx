/*
 * Takes a photo with the front camera, shows it and sends it for approval before the test. The
 * photo in state steers the page: without one there is only the button to take it, with one it can
 * be retaken or sent. An accepted upload leads to the waiting area, while a refused or failed one
 * leaves the photo here for another try.
 */
import {Image} from 'expo-image';
import {useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';

import avatar from '@/Assets/Images/avatar-with-bg.png';
import backIcon from '@/Assets/Images/Back-Button.png';
import {
  notOpened,
  pickFromFrontCamera,
  type LocalAttachment,
} from '@/components/files/pickAttachments';
import {IconButton} from '@/components/forms/IconButton';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useHeldNotifications, useUnsent} from '@/components/states/useUnsent';
import type {ScreenProps} from '@/navigation/params';
import {showDialog} from '@/platform/alert';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {screenHeight} from '@/styling/responsive';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {expectYes, quizReason} from '../quizReply';
import {uploadStudentPic} from '../quizService';

/** The photo that the school compares with the student before a watched test. */
export default function QuizUploadPic({navigation}: ScreenProps<'QuizUploadPic'>) {
  const quizid = useAppSelector(({quiz}) => quiz.quizIdToStart);
  const {studentid} = useStudent();
  const [photo, setPhoto] = useState<LocalAttachment | null>(null);
  const [isSending, setIsSending] = useState(false);
  // Both hooks hold as long as a photo exists, and that includes the time after it was sent, since
  // `photo` is never set back to null.
  useUnsent(photo !== null);
  useHeldNotifications(photo !== null);

  // The picker hands its result straight to `setPhoto`, so a retake replaces the earlier picture.
  // A rejected pick ends in a dialog instead of an unhandled rejection.
  const takePhoto = () =>
    pickFromFrontCamera([], setPhoto).catch(() => showDialog({message: notOpened}));
  // Takes the file as an argument, so it cannot be null here: the submit button exists only with a
  // photo. `isSending` disables that button and the retake, which keeps the picture from changing
  // or going out twice during an upload.
  const send = async (file: LocalAttachment) => {
    setIsSending(true);
    try {
      const reply = await uploadStudentPic([
        ['quizid', quizid],
        ['studentid', studentid],
        ['file', file],
      ]);
      // Stands inside the `try` so that a reply it rejects skips the navigation and reaches the
      // same dialog as a failed request.
      expectYes(reply);
      navigation.navigate('QuizWaitingArea');
    } catch (failure) {
      showDialog({title: 'Your picture was not sent', message: quizReason(failure)});
    }
    // Reached after success and failure alike, because the `catch` does not throw again. It
    // matters after success too: this screen stays mounted under the waiting area, and its buttons
    // would still be disabled when the student comes back for a new picture.
    setIsSending(false);
  };

  return (
    <View style={styles.page}>
      <HeaderBar source={backIcon} onPress={() => navigation.goBack()}>
        <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
          Upload your picture
        </Text>
      </HeaderBar>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={texts.body}>
          Take a clear picture of your face. The test opens after your school has approved it.
        </Text>
        <Image
          source={photo ? photo.uri : avatar}
          contentFit={photo ? 'cover' : 'contain'}
          accessibilityLabel={photo ? 'Your picture' : 'No picture yet'}
          style={styles.photo}
        />
        {photo ? (
          <IconButton
            buttonTitle="Click Again"
            disabled={isSending}
            onPress={() => void takePhoto()}
          />
        ) : (
          <PrimaryButton
            buttonTitle="Click Your Pick"
            onPress={() => void takePhoto()}
            buttonStyle={styles.button}
            buttonTextStyle={styles.capitals}
          />
        )}
      </ScrollView>
      {photo && (
        <PrimaryButton
          buttonTitle="Submit your picture"
          disabled={isSending}
          onPress={() => void send(photo)}
          buttonStyle={styles.submit}
          buttonTextStyle={styles.capitals}
        />
      )}
      <LoadingModal isModalVisible={isSending} title="Sending" />
    </View>
  );
}

/**
 * The photo fills what the rest of the page leaves, but never less than 220: a screen height of
 * 800 gives 420, while 560 would give 180 and is raised to 220.
 */
const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  title: {marginLeft: 6, color: Colors.white},
  content: {padding: 16, gap: 16},
  photo: {
    height: Math.max(screenHeight - 380, 220),
    borderRadius: 10,
    backgroundColor: Colors.tint,
  },
  button: {alignSelf: 'center', minWidth: 180, minHeight: 48},
  capitals: {textTransform: 'capitalize'},
  submit: {minHeight: 54, borderRadius: 0},
});
