import {ScrollView, StyleSheet, Text, View} from 'react-native';

import editIcon from '@/Assets/Images/Homework/EditIcon.png';
import {StoredFiles} from '@/components/files/StoredFiles';
import {PictureButton} from '@/components/forms/PictureButton';
import {NoticeAuthor} from '@/components/notices/NoticeAuthor';
import {NoticeHeading} from '@/components/notices/NoticeHeading';
import {useReturn, useTellBelow} from '@/components/states/useReturn';
import {QuestionHtml} from '@/components/text/QuestionHtml';
import {formatDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {HomeworkStatusRow} from '../homework/HomeworkStatusRow';
import {dueOn, filesOf, photoOf, setOn} from './assignmentFacts';
import {PupilLinks} from './PupilLinks';
import {SubjectBar} from './SubjectBar';

/** One homework as its teacher set it, with the way to its form and to the lists of its pupils. */
export default function TeacherHomeworkDetails({
  navigation,
  route,
}: ScreenProps<'TeacherHomeworkDetails'>) {
  const {data, fromAdmin} = route.params;
  const {date, time} = setOn(data, fromAdmin);
  const files = filesOf(data);
  const tellBelow = useTellBelow();
  useReturn(wasSent => {
    // Only the list loads anew: from here the old texts would be edited once more.
    if (wasSent) {
      tellBelow();
      navigation.goBack();
    }
  });
  return (
    <View style={globalStyles.page}>
      <SubjectBar subject={data.subjectname ?? ''} onBack={() => navigation.goBack()}>
        <PictureButton
          name="Edit"
          source={editIcon}
          tintColor={Colors.white}
          onPress={() =>
            navigation.navigate('TeacherCreateHomework', {data, isEdit: true, fromAdmin})
          }
        />
      </SubjectBar>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <Text selectable style={texts.title}>
          {data.name}
        </Text>
        <HomeworkStatusRow
          status="Assigned on:"
          date={fromAdmin ? date : formatDay(data.date, 'DD MMM, YY', 'NA')}
          time={time}
        />
        <HomeworkStatusRow isDue status="Due on:" {...dueOn(data)} />
        <QuestionHtml html={data.description} style={styles.text} />
        <NoticeHeading>Attachments</NoticeHeading>
        {files.length ? (
          <StoredFiles files={files} />
        ) : (
          <Text style={texts.detail}>No Attachments</Text>
        )}
        <View style={styles.foot}>
          <View style={globalStyles.mainView}>
            <NoticeAuthor name={data.createdbyname || 'N/A'} photo={photoOf(data, fromAdmin)} />
          </View>
          <PupilLinks data={data} navigation={navigation} size={28} />
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {padding: 16, paddingBottom: 30},
  text: {marginTop: 14},
  foot: {flexDirection: 'row', alignItems: 'flex-end', gap: 26, paddingRight: 6, paddingBottom: 6},
});
