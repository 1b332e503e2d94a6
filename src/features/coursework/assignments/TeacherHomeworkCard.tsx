import {Image, Pressable, StyleSheet, Text, View} from 'react-native';

import clipIcon from '@/Assets/Images/attachment-theme-icon.png';
import bulb from '@/Assets/Images/bulb-orange-icon.png';
import molecule from '@/Assets/Images/dna-success-icon.png';
import dotsIcon from '@/Assets/Images/Homework/HomeworkDots.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {ListCard} from '@/components/lists/ListCard';
import {PersonLine} from '@/components/lists/PersonLine';
import {IconText} from '@/components/text/IconText';
import {LinkText} from '@/components/text/LinkText';
import {subjectLook} from '@/components/text/subjects';
import type {AssignmentRecord} from '@/contract/coursework';
import {htmlLines} from '@/lib/html/htmlText';
import type {AppNavigation} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {HomeworkStatusRow} from '../homework/HomeworkStatusRow';
import {dueOn, filesOf, photoOf, setOn} from './assignmentFacts';
import {PupilLinks} from './PupilLinks';

const ownLooks: Record<string, ReturnType<typeof subjectLook>> = {
  science: {colour: Colors.themeSuccess, picture: molecule},
  'general knowledge': {colour: Colors.themeWarning, picture: bulb},
};

type Props = {
  data: AssignmentRecord;
  navigation: AppNavigation;
  fromAdmin?: boolean;
  isMenuOpen: boolean;
  onMenu: (isOpen: boolean) => void;
  onFilesPress: () => void;
};

/** Two subjects look here as they do among the tests, not as in the timetables. */
const lookOf = (subject = '') => ownLooks[subject.toLowerCase()] ?? subjectLook(subject);

const bodyStyle = ({pressed}: {pressed: boolean}) => [styles.body, pressed && styles.pressed];

/** One homework in the staff's lists: the way to its page, its form and its pupils. */
export const TeacherHomeworkCard = ({
  data,
  navigation,
  fromAdmin = false,
  isMenuOpen,
  onMenu,
  onFilesPress,
}: Props) => {
  const {colour, picture} = lookOf(data.subjectname);
  const preview = htmlLines(data.description);
  const count = filesOf(data).length;
  const open = () => navigation.navigate('TeacherHomeworkDetails', {data, fromAdmin});
  const edit = () => {
    onMenu(false);
    navigation.navigate('TeacherCreateHomework', {data, isEdit: true, fromAdmin});
  };
  return (
    <ListCard
      header={
        <>
          <Image source={picture} style={styles.subject} />
          <Text numberOfLines={2} style={[texts.name, styles.grows, {color: colour}]}>
            {data.subjectname}
          </Text>
          {isMenuOpen && <LinkText text="Edit" role="button" onPress={edit} style={styles.edit} />}
          <PictureButton
            name={`Actions for ${data.name ?? ''}`}
            source={dotsIcon}
            size={20}
            onPress={() => onMenu(!isMenuOpen)}
          />
        </>
      }
      footer={
        <>
          <PersonLine name={data.createdbyname} photo={photoOf(data, fromAdmin)} missing="N/A" />
          <PupilLinks data={data} navigation={navigation} />
        </>
      }
    >
      {/* Not a button itself, since it holds some. */}
      <Pressable accessible={false} tabIndex={-1} onPress={open} style={bodyStyle}>
        <Pressable accessibilityRole="button" onPress={open} style={bodyStyle}>
          <Text style={texts.detail}>
            {`Class: ${data.classname ?? ''} - ${data.sectionname ?? ''}`}
          </Text>
          <Text style={styles.title}>{data.name}</Text>
          {preview !== '' && (
            <Text numberOfLines={3} style={texts.detail}>
              {preview}
            </Text>
          )}
        </Pressable>
        {count > 0 && (
          <IconText icon={clipIcon} onPress={onFilesPress}>{`${count} Attachments`}</IconText>
        )}
        <View>
          <HomeworkStatusRow status="Assigned on:" {...setOn(data, fromAdmin)} />
          <HomeworkStatusRow isDue status="Due on:" {...dueOn(data)} />
        </View>
      </Pressable>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  subject: {width: 40, height: 40},
  grows: {flex: 1},
  edit: {
    margin: 0,
    paddingVertical: 10,
    paddingHorizontal: 18,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: `${Colors.primary}80`,
    backgroundColor: Colors.tint,
  },
  body: {gap: 6},
  pressed: {opacity: 0.6},
  title: {...texts.heading, color: Colors.primaryText},
});
