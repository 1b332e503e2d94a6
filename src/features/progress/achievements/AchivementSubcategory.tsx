import {StyleSheet, Text, View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {AchievementRow} from './AchievementRow';
import {acheivementsDetailList} from './achievementService';
import {noAchievements, shown} from './achievementTexts';

/** The achievements of one group as short rows. */
export default function AchivementSubcategory({
  navigation,
  route,
}: ScreenProps<'AchivementSubcategory'>) {
  const id = route.params.activitygroupid.activitygroupid;
  const {studentprofileid, academicyearid} = useStudent();
  const {data, ...load} = useLoad(
    () => acheivementsDetailList(studentprofileid, id, academicyearid),
    [id],
  );
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Achievements" navigation={navigation} />
      <Text style={[texts.heading, styles.heading]}>Sub Category</Text>
      <ListBody
        {...load}
        rows={data?.data?.activity_array}
        renderRow={(item, index) => (
          <AchievementRow
            name={item.only_activity_name}
            detail={shown(item).day}
            index={index}
            onPress={() => navigation.navigate('StudentAchievementDetails', {data: {item}})}
          />
        )}
        empty={noAchievements}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {marginTop: 16, marginHorizontal: 16, marginBottom: 4},
});
