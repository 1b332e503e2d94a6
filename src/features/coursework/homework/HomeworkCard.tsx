/*
 * Draws one homework as a card with a short preview while closed and the full text, files and
 * answer part while open. The card keeps no state: the caller decides `isOpen`, and text and files
 * being written belong to `answer`, so they do not depend on the open body staying mounted.
 * `submission_required` governs the status chip, the due date and the answer part; within that,
 * `isSubmitted` decides between showing an answer and writing one.
 */
import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import arrowIcon from '@/Assets/Images/arrow-down-dark-icon.png';
import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import clockIcon from '@/Assets/Images/clock-theme-icon.png';
import {StoredFiles} from '@/components/files/StoredFiles';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {NoticeAuthor} from '@/components/notices/NoticeAuthor';
import {HtmlBody} from '@/components/text/HtmlBody';
import {IconText} from '@/components/text/IconText';
import {LiveText} from '@/components/text/LiveText';
import {getLearningSubjectIcon} from '@/components/text/subjects';
import type {HomeworkRecord} from '@/contract/coursework';
import {formatDay} from '@/lib/dates';
import {htmlText} from '@/lib/html/htmlText';
import {texts} from '@/styling/texts';

import {AnswerFields, HandedIn} from './AnswerSection';
import {filesOf, isSubmitted} from './homeworkFacts';
import {HomeworkStatusChip} from './HomeworkStatusChip';
import type {HomeworkAnswer} from './useHomeworkAnswer';

type Props = {
  homework: HomeworkRecord;
  /**
   * Chooses the body, turns the arrow and is announced to screen readers through `aria-expanded`,
   * so the three can't disagree.
   */
  isOpen: boolean;
  onToggle: () => void;
  /**
   * Used only by the closed card, whose attachment count can be tapped; the open card lists the
   * files itself.
   */
  onFilesPress: () => void;
  /**
   * Required for every card, but read only when it is open, an answer is wanted and none has been
   * handed in.
   */
  answer: HomeworkAnswer;
};

/**
 * The closed body. The description is turned from HTML into plain text so that it can be cut after
 * two lines, while the open body renders the markup. The row of facts is left out when it would
 * hold neither a day nor files, so that no empty gap remains.
 */
const Preview = ({homework, onFilesPress}: Pick<Props, 'homework' | 'onFilesPress'>) => {
  // Compared with 0 below instead of being used as a condition itself: a bare 0 would be rendered
  // outside a Text, which React Native does not allow.
  const count = filesOf(homework).length;
  return (
    <>
      <Text numberOfLines={2} style={texts.detail}>
        {htmlText(homework.description_wh)}
      </Text>
      {(homework.submission_required || count > 0) && (
        <View style={styles.facts}>
          {homework.submission_required && (
            <IconText icon={clockIcon} textStyle={texts.fact}>
              {formatDay(homework.date, 'DD MMM, YY', 'NA')}
            </IconText>
          )}
          {count > 0 && (
            <IconText
              icon={clipIcon}
              textStyle={texts.fact}
              onPress={onFilesPress}
              style={styles.count}
            >
              {count} Attachment
            </IconText>
          )}
        </View>
      )}
    </>
  );
};

/**
 * The open body. Two separate messages can stand above the button. The request to write an answer
 * needs both an `error` and at least one attempt, so with an error and 0 attempts it stays hidden.
 * A `refusal` is shown whatever the number of attempts; one of the kind "unsure" appears in its
 * own words, since the prefix "Your answer was not sent." would claim more than is known.
 */
const Whole = ({homework, answer}: Pick<Props, 'homework' | 'answer'>) => {
  // The line above the files stays when there are none and then says so.
  const files = filesOf(homework);
  return (
    <>
      <HtmlBody html={homework.description_wh} />
      <View style={styles.files}>
        <IconText icon={clipIcon} textStyle={texts.fact}>
          {files.length ? 'Attachments' : 'No Attachments'}
        </IconText>
      </View>
      <StoredFiles files={files} />
      <NoticeAuthor name={homework.createdbyname || 'NA'} photo={homework.createdbyimage} />
      {homework.submission_required && (
        <>
          <View style={[styles.row, styles.due]}>
            <Text style={texts.name}>Due Date</Text>
            <IconText icon={clockIcon} textStyle={texts.fact}>
              {homework.deadlinedate || 'NA'}
            </IconText>
          </View>
          {isSubmitted(homework) ? (
            <HandedIn submission={homework.student_submit_homework_data} />
          ) : (
            <>
              <AnswerFields answer={answer} />
              {answer.error && answer.attempts > 0 && (
                <LiveText style={styles.refusal}>Please write an answer.</LiveText>
              )}
              {answer.refusal && (
                <LiveText style={styles.refusal}>
                  {answer.refusal.kind === 'unsure'
                    ? answer.refusal.text
                    : `Your answer was not sent. ${answer.refusal.text}`}
                </LiveText>
              )}
              <PrimaryButton
                buttonTitle="SUBMIT"
                onPress={answer.submit}
                buttonStyle={styles.submit}
              />
            </>
          )}
        </>
      )}
    </>
  );
};

/** One homework of the list; it opens in place and takes the answer. */
export const HomeworkCard = ({homework, isOpen, onToggle, onFilesPress, answer}: Props) => (
  <ListCard
    footer={
      <>
        <View style={[styles.row, styles.author]}>
          <ProfileImageView
            image_url={homework.createdbyimage}
            imageWidth={28}
            imageHeight={28}
            borderRadius={14}
          />
          <Text numberOfLines={1} style={[texts.fact, styles.shrinks]}>
            {homework.createdbyname || 'NA'}
          </Text>
        </View>
        {homework.submission_required && <HomeworkStatusChip homework={homework} />}
      </>
    }
  >
    <Pressable
      accessibilityRole="button"
      aria-expanded={isOpen}
      onPress={onToggle}
      style={({pressed}) => [styles.head, pressed && styles.pressed]}
    >
      <Image source={getLearningSubjectIcon(homework.subjectname).img} style={styles.subject} />
      <View style={styles.names}>
        <Text style={texts.detail}>{homework.subjectname}</Text>
        <Text style={texts.name}>{homework.assignmentname}</Text>
      </View>
      <Image
        source={arrowIcon}
        resizeMode="contain"
        style={[styles.arrow, isOpen && styles.turned]}
      />
    </Pressable>
    {isOpen ? (
      <Whole homework={homework} answer={answer} />
    ) : (
      <Preview homework={homework} onFilesPress={onFilesPress} />
    )}
  </ListCard>
);

/**
 * `author` and `shrinks` let a long name be cut to its one line instead of pushing the status chip
 * out of the footer. The negative margins of `count` take 24 off the height it claims in its row,
 * so the tappable line does not stretch the row by its full size. `head` keeps a height of at
 * least 44 as a comfortable target for a finger.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 7},
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 20, rowGap: 6, marginTop: 4},
  count: {marginVertical: -12},
  head: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44},
  pressed: {opacity: 0.6},
  subject: {width: 40, height: 40},
  names: {flex: 1},
  arrow: {width: 14, height: 14},
  turned: {transform: [{rotate: '180deg'}]},
  files: {marginTop: 10},
  // With large letters the day stands below.
  due: {flexWrap: 'wrap', justifyContent: 'space-between', marginTop: 14},
  refusal: {...texts.error, marginTop: 8, textAlign: 'center'},
  submit: {height: 46, marginTop: 10},
  author: {flex: 1, minWidth: 0},
  shrinks: {flexShrink: 1},
});
