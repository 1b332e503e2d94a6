import {useState, type ReactNode} from 'react';
import {StyleSheet, Text, View, type ImageSourcePropType} from 'react-native';

import type {LocalAttachment} from '@/components/files/pickAttachments';
import {PickedFiles} from '@/components/files/PickedFiles';
import {UploadAttachmentCard} from '@/components/files/UploadAttachmentCard';
import {usePickActions} from '@/components/files/usePickActions';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {TextAreaField} from '@/components/forms/TextAreaField';
import {TextField} from '@/components/forms/TextField';
import {TwoBoxes} from '@/components/forms/TwoBoxes';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {SampleNote} from '@/components/states/SampleNote';
import {texts} from '@/styling/texts';

import {photoName} from './photoName';

/** Whether it is for students and whether for employees. */
export type Audience = readonly [students: boolean, employees: boolean];

type Props = {
  heading: string;
  picture?: ImageSourcePropType;
  goBack: () => void;
  audience: Audience;
  setAudience: (audience: Audience) => void;
  /** the fields between the audience and the title */
  children: ReactNode;
};

/** The staff's form for a notice. The school's server takes none yet: "Save" only goes back. */
export const NoticeForm = ({heading, picture, goBack, audience, setAudience, children}: Props) => {
  const [files, setFiles] = useState<LocalAttachment[]>([]);
  const add = (picked: LocalAttachment[]) =>
    setFiles(picked.map(file => ({...file, name: photoName(file.name)})));
  return (
    <CollapsibleHeaderLayout source={picture} text3={heading} onPress={goBack}>
      <SampleNote>Nothing is sent to the school yet.</SampleNote>
      <View style={styles.fields}>
        <TwoBoxes
          label="User Type"
          boxes={['Student', 'Employees']}
          ticks={audience}
          setTicks={setAudience}
          notBoth="At least one user type must be selected"
        />
        {children}
        <TextField label="Title" isRequired placeholder="Enter Title" />
        <TextAreaField
          label="Description"
          isRequired
          placeholder="Enter Your Description..."
          numberOfLines={5}
        />
        <View style={styles.files}>
          <Text accessibilityRole="header" style={texts.name}>
            Attachments
          </Text>
          <UploadAttachmentCard title="Upload Attachment" {...usePickActions(files, add)} />
          <PickedFiles files={files} setFiles={setFiles} />
        </View>
        <PrimaryButton buttonTitle="Save" onPress={goBack} />
      </View>
    </CollapsibleHeaderLayout>
  );
};

const styles = StyleSheet.create({
  fields: {gap: 24, padding: 16, paddingBottom: 30},
  files: {gap: 12},
});
