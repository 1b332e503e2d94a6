import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import successIcon from '@/Assets/Images/success-icon.png';
import {AttachmentUploadGrid} from '@/components/files/AttachmentUploadGrid';
import {LongForm} from '@/components/forms/LongForm';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {LoadingModal} from '@/components/states/LoadingModal';
import {SuccessModal} from '@/components/states/SuccessModal';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import type {useMailForm} from './useMailForm';

type Form = Pick<
  ReturnType<typeof useMailForm>,
  'files' | 'setFiles' | 'step' | 'refusal' | 'send' | 'isBroken' | 'attempts'
>;

type Props = {
  heading: string;
  title: string;
  navigation: {goBack: () => void};
  form: Form;
  busyTitle: string;
  /** what stands under the attachments */
  below?: ReactNode;
  /** the fields */
  children: ReactNode;
};

const noticesOf = ({isBroken, refusal}: Form) => {
  if (isBroken) {
    return ['Please fill in what is marked as required.'];
  }
  return refusal ? ['Your mail was not sent.', refusal] : [];
};

/** The page of every form for a mail: fields, attachments, and "Send" always in reach. */
export const MailFormPage = ({
  heading,
  title,
  navigation,
  form,
  busyTitle,
  below,
  children,
}: Props) => (
  <View style={styles.page}>
    <ActionHeader heading={heading} navigation={navigation} />
    <LongForm attempts={form.attempts} style={styles.content}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {children}
      <View>
        <Text accessibilityRole="header" style={styles.heading}>
          Attachments
        </Text>
        <AttachmentUploadGrid uploadFiles={form.files} setUploadFiles={form.setFiles} />
      </View>
      {below}
    </LongForm>
    <View style={styles.foot}>
      <View aria-live="polite">
        {noticesOf(form).map(notice => (
          <Text key={notice} style={styles.notice}>
            {notice}
          </Text>
        ))}
      </View>
      <PrimaryButton
        buttonTitle="Send"
        onPress={form.send}
        buttonStyle={styles.send}
        buttonTextStyle={styles.sendText}
      />
    </View>
    <LoadingModal isModalVisible={form.step === 'sending'} title={busyTitle} />
    <SuccessModal
      isModalVisible={form.step === 'sent'}
      source={successIcon}
      title="Mail Sent Successfully"
    />
  </View>
);

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white},
  content: {gap: 24, padding: 16, paddingBottom: 30},
  title: {fontFamily: FontFamily.pfBold, fontSize: FontSize.large, color: Colors.text},
  heading: {
    marginBottom: 10,
    fontFamily: FontFamily.pfBold,
    fontSize: FontSize.xRegular,
    color: Colors.text,
  },
  foot: {
    paddingTop: 6,
    paddingBottom: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderTopColor: '#0F26410F',
    backgroundColor: Colors.white,
  },
  notice: {
    fontFamily: FontFamily.sfMedium,
    fontSize: FontSize.regular,
    lineHeight: 19,
    textAlign: 'center',
    color: Colors.error,
  },
  send: {height: 48, marginTop: 6},
  sendText: {fontSize: FontSize.xRegular},
});
