import {useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type Svg from 'react-native-svg';

import retryIcon from '@/Assets/Images/retry-icon.png';
import {PageFoot} from '@/components/forms/PageFoot';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {useSending} from '@/components/forms/useSending';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {LoadingModal} from '@/components/states/LoadingModal';
import {useIsInFront} from '@/components/states/useIsInFront';
import {useUnsent} from '@/components/states/useUnsent';
import {IconText} from '@/components/text/IconText';
import type {Id} from '@/contract/common';
import {hasNumber} from '@/lib/digits';
import {NotSent, wentWrong} from '@/lib/failureText';
import type {ScreenProps} from '@/navigation/params';
import type {FileToSend} from '@/platform/formFile';
import {lockPortrait, unlockOrientation} from '@/platform/orientation';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {acceptanceOf, isCode} from './consentFacts';
import {ConsentOtpModal} from './ConsentOtpModal';
import {consentFormOtp, updateSignedForm} from './consentService';
import {pictureOf, SignaturePad} from './SignaturePad';
import {isSigned, type Stroke} from './strokes';
import {useConsentAnswer} from './useConsentAnswer';

/** The newest code that the school has sent, which this screen alone holds. */
type SentCode = {otp: Id; resent: number};

const askForCode = async (studentid: Id) => {
  const reply = await consentFormOtp('Subject', studentid);
  if (reply.success && !reply.data?.otp) {
    throw new NotSent(wentWrong, 'fault');
  }
  return reply;
};

/** A form is accepted here: signed, confirmed by a code where the student has a phone, and sent. */
export default function FeedbackSignatureScreen({
  navigation,
  route,
}: ScreenProps<'FeedbackSignatureScreen'>) {
  const {infoData: form, statusid} = route.params;
  const {studentid, mobileno} = useStudent();
  const drawing = useRef<Svg>(null);
  /** The drawing as it was submitted: the keyboard for the code makes the pad lower. */
  const signature = useRef<Promise<FileToSend>>(null);
  const [strokes, setStrokes] = useState<readonly Stroke[]>([]);
  const [sent, setSent] = useState<SentCode>();
  const isInFront = useIsInFront();
  useUnsent(true);
  useEffect(() => {
    if (isInFront) {
      void lockPortrait();
      return () => void unlockOrientation();
    }
  }, [isInFront]);

  const acceptance = useConsentAnswer(form, statusid, async () =>
    updateSignedForm(acceptanceOf(form, statusid, await signature.current!)),
  );
  const code = useSending(() => askForCode(studentid), {
    isSent: ({success}) => success === true,
    onSent: ({data}) =>
      setSent(before => ({otp: data?.otp ?? '', resent: before ? before.resent + 1 : 0})),
    onRefused: ShowAlert,
  });

  const submit = () => {
    if (!isSigned(strokes)) {
      ShowAlert('Please add your signature');
      return;
    }
    signature.current = pictureOf(drawing);
    if (hasNumber(mobileno)) {
      void code.run();
    } else {
      void acceptance.run();
    }
  };
  const confirm = ({otp}: {otp: string}) => {
    if (isCode(otp, sent?.otp)) {
      void acceptance.run();
    } else {
      ShowAlert('OTP does not matched. Please enter valid otp');
    }
  };

  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Signature" navigation={navigation} />
      <View style={styles.content}>
        <Text accessibilityRole="header" style={texts.heading}>
          Add your Signature
        </Text>
        <View style={styles.frame}>
          <SignaturePad strokes={strokes} setStrokes={setStrokes} drawing={drawing} />
        </View>
        <IconText icon={retryIcon} size={18} onPress={() => setStrokes([])} style={styles.retry}>
          Retry
        </IconText>
      </View>
      <PageFoot style={styles.foot}>
        <PrimaryButton buttonTitle="Submit & Next" onPress={submit} buttonStyle={styles.button} />
      </PageFoot>
      <ConsentOtpModal
        mobileNo={mobileno ?? ''}
        isModalVisible={sent !== undefined}
        toggleModal={() => setSent(undefined)}
        onReSend={() => void code.run()}
        resent={sent?.resent ?? 0}
        onPress={confirm}
      />
      <LoadingModal isModalVisible={code.busy || acceptance.busy} title="Loading..." />
    </View>
  );
}

const styles = StyleSheet.create({
  // Room at both sides: Android's own gesture back begins there.
  content: {flex: 1, gap: 12, paddingTop: 20, paddingHorizontal: 24},
  frame: {
    flexShrink: 1,
    height: 320,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.quietText,
  },
  retry: {
    alignSelf: 'flex-end',
    flexShrink: 0,
    marginVertical: 0,
    paddingLeft: 20,
    paddingRight: 0,
  },
  foot: {paddingTop: 12, paddingHorizontal: 24},
  button: {minHeight: 48},
});
