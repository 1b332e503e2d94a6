import {StyleSheet, View} from 'react-native';

import seenIcon from '@/Assets/Images/Homework/HomeworkView.png';
import answersIcon from '@/Assets/Images/Homework/SubmitHomework.png';
import {PictureButton} from '@/components/forms/PictureButton';
import type {AssignmentRecord} from '@/contract/coursework';
import type {AppNavigation} from '@/navigation/params';

type Props = {data: AssignmentRecord; navigation: AppNavigation; size?: number};

/** The ways to the two lists of a homework's pupils. */
export const PupilLinks = ({data, navigation, size}: Props) => {
  const assignmentTypeId = data.id;
  return (
    <View style={styles.row}>
      <PictureButton
        name="Who has answered"
        source={answersIcon}
        size={size}
        onPress={() => navigation.navigate('HomeworkStatus', {assignmentTypeId, data})}
      />
      <PictureButton
        name="Who has seen it"
        source={seenIcon}
        size={size}
        onPress={() => navigation.navigate('StudentView', {assignmentTypeId})}
      />
    </View>
  );
};

const styles = StyleSheet.create({row: {flexDirection: 'row', gap: 24}});
