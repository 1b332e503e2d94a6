import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import {AttachmentUploadGrid} from '@/components/files/AttachmentUploadGrid';
import {FormPage} from '@/components/forms/FormPage';
import {texts} from '@/styling/texts';

import type {MailForm, MailValues} from './useMailForm';

type Props<Values extends MailValues> = MailForm<Values> & {
  heading?: string;
  navigation?: {goBack: () => void};
  /** in place of the bar with `heading` */
  header?: ReactNode;
  title: string;
  busyTitle: string;
  doneTitle?: string;
  notSent?: string;
  attachmentsTitle?: string;
  /** what stands under the attachments */
  below?: ReactNode;
  /** the fields */
  children: ReactNode;
};

/** The page of every form for a mail: fields and attachments. */
export const MailFormPage = <Values extends MailValues>({
  title,
  doneTitle = 'Mail Sent Successfully',
  notSent = 'Your mail was not sent.',
  attachmentsTitle = 'Attachments',
  below,
  children,
  ...page
}: Props<Values>) => (
  <FormPage {...page} buttonTitle="Send" doneTitle={doneTitle} notSent={notSent}>
    <Text accessibilityRole="header" style={texts.heading}>
      {title}
    </Text>
    {children}
    <View>
      <Text accessibilityRole="header" style={styles.heading}>
        {attachmentsTitle}
      </Text>
      <AttachmentUploadGrid
        uploadFiles={page.form.values.files}
        setUploadFiles={files => page.form.set('files', files)}
      />
    </View>
    {below}
  </FormPage>
);

const styles = StyleSheet.create({
  heading: {...texts.name, marginBottom: 10},
});
