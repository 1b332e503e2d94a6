/*
 * Holds the two forms of a homework's answer part: one only shows what was handed in, the other
 * lets it be written. Neither keeps state of its own; the editable one reads and changes
 * everything through the `answer` object it is given. HomeworkCard shows one or the other,
 * depending on whether the homework is submitted.
 */
import {StyleSheet, Text, View} from 'react-native';

import {PickedFiles} from '@/components/files/PickedFiles';
import {StoredFiles} from '@/components/files/StoredFiles';
import {UploadAttachmentBox} from '@/components/files/UploadAttachmentBox';
import {usePickActions} from '@/components/files/usePickActions';
import {TextAreaField} from '@/components/forms/TextAreaField';
import type {HomeworkSubmission} from '@/contract/coursework';
import {texts} from '@/styling/texts';

import type {HomeworkAnswer} from './useHomeworkAnswer';

/**
 * Expects a text that is ready to show. The callers choose the fallback with `||`, so an empty
 * remark counts as missing too.
 */
const Said = ({label, text}: {label: string; text: string}) => (
  <View>
    <Text style={texts.label}>{label}</Text>
    <Text selectable style={texts.body}>
      {text}
    </Text>
  </View>
);

/** What was handed in, with the teacher's remark. */
export const HandedIn = ({submission = {}}: {submission?: HomeworkSubmission}) => (
  <View style={styles.section}>
    <Said label="Answer:" text={submission.description || '–'} />
    <Said label="Teacher Remark:" text={submission.remarks || 'Not Provided Yet'} />
    <StoredFiles files={submission.image_array} />
  </View>
);

/** The answer that is being written: its text and photos. */
export const AnswerFields = ({answer}: {answer: HomeworkAnswer}) => {
  // The upload box and the list of picked files work on the same `files` and setter, so adding and
  // removing change one list. An undefined `error` means that the field is not marked.
  const {value, files, error, write, setFiles} = answer;
  return (
    <View style={styles.section}>
      <TextAreaField
        label="Answer"
        placeholder="Write your answer here…"
        numberOfLines={8}
        value={value}
        handleChange={({nativeEvent}) => write(nativeEvent.text)}
        isError={error !== undefined}
        errorText={error}
      />
      <UploadAttachmentBox title="Upload your files here" {...usePickActions(files, setFiles)} />
      {files.length > 0 && <PickedFiles files={files} setFiles={setFiles} />}
    </View>
  );
};

const styles = StyleSheet.create({section: {gap: 14, marginTop: 14}});
