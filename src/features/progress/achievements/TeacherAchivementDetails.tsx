import {StyleSheet, Text, View} from 'react-native';

import backIcon from '@/Assets/Images/back-white.png';
import shareIcon from '@/Assets/Images/share-white-icon.png';
import {onShare} from '@/components/files/onShare';
import {PictureButton} from '@/components/forms/PictureButton';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {formatDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {AchievementPage} from './AchievementPage';

/** A student's achievement as the staff see it. */
export default function TeacherAchivementDetails({
  navigation,
  route,
}: ScreenProps<'TeacherAchivementDetails'>) {
  const {item} = route.params.data;
  const file = item.image_file_path && `file://${item.image_file_path}`;
  return (
    <View style={globalStyles.page}>
      <HeaderBar source={backIcon} onPress={() => navigation.goBack()}>
        <Text accessibilityRole="header" style={styles.title}>
          Achievements
        </Text>
      </HeaderBar>
      <AchievementPage
        name={item.student_name || 'NA'}
        line={`${item.class_name ?? ''} - ${item.group ?? ''}`}
        corner={
          <PictureButton
            name="Share"
            source={shareIcon}
            size={24}
            onPress={() => void onShare(file, 'Shared Achievement')}
          />
        }
        rows={[
          {label: 'Date: ', value: formatDay(item.activity_date, 'DD MMMM,YY')},
          {label: `${item.activity_group ?? ''}: `, value: item.activity},
          {label: 'Event: ', value: item.level},
          {label: 'Position: ', value: item.position_no},
          {value: item.description, isLong: true},
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({title: {...texts.heading, color: Colors.white}});
