import {StyleSheet, Text} from 'react-native';

import dotsIcon from '@/Assets/Images/Homework/HomeworkDots.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {LinkText} from '@/components/text/LinkText';
import type {StaffSessionRecord} from '@/contract/liveclasses';
import {formatDay, formatTime} from '@/lib/dates';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {ClassCard} from '../classes/ClassCard';

type Props = {
  session: StaffSessionRecord;
  index: number;
  isLive: boolean;
  isUnfolded: boolean;
  onFold: () => void;
  onJoin: () => void;
  /** what can be done with a session that is still to come */
  onActions?: () => void;
};

/** The school writes "-" where nobody is named. */
const named = (names = '') => (names === '-' ? '' : names);

/** As many letters fit into a line of a small phone. */
const lineLength = {usual: 36, large: 16};

const linesOf = (text: string, length: number) =>
  text.split('\n').reduce((lines, line) => lines + Math.max(1, Math.ceil(line.length / length)), 0);

const Names = ({label, names}: {label: string; names: string}) => (
  <Text style={texts.label}>
    {label} <Text style={texts.value}>{names}</Text>
  </Text>
);

/** An online session of the staff, with the way into it. */
export const SessionCard = ({session, isUnfolded, onFold, onJoin, onActions, ...place}: Props) => {
  const {subject_name, description = ''} = session;
  const classes = named(session.classsectionname);
  const employees = named(session.employee_name);
  const length = useLargeLetters() ? lineLength.large : lineLength.usual;
  return (
    <ClassCard
      {...place}
      index={place.index % 3} // without the green strip
      subject={subject_name || 'NA'}
      topic={session.subject ?? ''}
      description={description}
      time={formatTime(session.meeting_time) ?? 'NA'}
      date={formatDay(session.meeting_date, 'DD MMM, YY', 'NA')}
      teacher={session.created_by || 'NA'}
      canJoin
      onJoin={place.isLive ? onJoin : undefined}
      isUnfolded={isUnfolded}
      picture={
        <ProfileImageView image_url={session.employee_image} imageHeight={32} imageWidth={32} />
      }
      action={
        onActions && (
          <PictureButton
            name={`Actions for ${session.subject || subject_name}`}
            source={dotsIcon}
            size={20}
            onPress={onActions}
          />
        )
      }
    >
      {classes !== '' && <Names label="Class & Section:" names={classes} />}
      {employees !== '' && isUnfolded && <Names label="Employee:" names={employees} />}
      {(employees !== '' || linesOf(description, length) > 3) && (
        <LinkText
          text={isUnfolded ? 'Read Less' : 'Read More'}
          role="button"
          aria-expanded={isUnfolded}
          onPress={onFold}
          style={styles.fold}
        />
      )}
    </ClassCard>
  );
};

const styles = StyleSheet.create({fold: {alignSelf: 'flex-start', marginVertical: -10}});
