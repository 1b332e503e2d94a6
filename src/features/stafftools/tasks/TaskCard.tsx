/*
 * Draws one task as a card: number and status in the header, date and name in the body, the person
 * and a link to the attachment in the footer. The caller decides who the person is and what a tap
 * on the card or on the attachment does, so the card keeps no state of its own.
 */
import {StyleSheet, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import taskIcon from '@/Assets/Images/my_task_icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {PersonLine} from '@/components/lists/PersonLine';
import {StatusChip} from '@/components/lists/StatusChip';
import {IconText} from '@/components/text/IconText';
import {LabelValue} from '@/components/text/LabelValue';
import type {AdhocTask} from '@/contract/staffwork';
import {formatDay} from '@/lib/dates';
import {readStoredFiles} from '@/lib/readStoredFiles';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {statusColours} from './taskFacts';

type Props = {
  task: AdhocTask;
  person: {name?: string; photo?: string};
  onPress: () => void;
  /**
   * Gets the stored text as it came with the task, not the list that readStoredFiles makes of it.
   */
  onFilePress: (files: string) => void;
};

/** One task with its status, and who gave it or does it. */
export const TaskCard = ({task, person, onPress, onFilePress}: Props) => {
  // The default gives `onFilePress` a string even when the task has no attachment field.
  const {taskno, taskname, statusid, status, assigndate, attachment = ''} = task;
  const isLarge = useLargeLetters();
  // The id may be a number or a text, so 2 and '2' both find the entry '2'. An id without an
  // entry, such as 5, gives undefined, hence the optional reads below.
  const colours = statusColours[String(statusid)];
  return (
    <ListCard
      onPress={onPress}
      headerColour={colours?.band}
      header={
        <>
          <IconText
            icon={taskIcon}
            size={20}
            tintColor={colours?.icon}
            textStyle={texts.value}
            style={styles.number}
          >
            Task No.: {taskno}
          </IconText>
          {status ? <StatusChip text={status} colours={colours} /> : null}
        </>
      }
      footer={
        <>
          <View style={[styles.person, isLarge && styles.whole]}>
            <PersonLine {...person} />
          </View>
          {readStoredFiles(attachment).length > 0 && (
            <IconText icon={clipIcon} onPress={() => onFilePress(attachment)} style={styles.file}>
              1 Attachment
            </IconText>
          )}
        </>
      }
    >
      <LabelValue label="Date :" value={formatDay(assigndate)} missing="NA" />
      <LabelValue label="Task name:" value={taskname} missing="NA" />
    </ListCard>
  );
};

/**
 * With large letters `whole` is added to `person`, and its basis of 100% replaces the zero basis
 * that `flex: 1` implies.
 */
const styles = StyleSheet.create({
  number: {flex: 1},
  person: {flex: 1, flexDirection: 'row'},
  whole: {flexBasis: '100%'},
  file: {alignSelf: 'center'},
});
