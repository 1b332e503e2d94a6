import {Image, StyleSheet, Text, View} from 'react-native';

import arrow from '@/Assets/Images/arrowRightLight.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {acheivementsDetailList} from './achievementService';
import {nameColour, noAchievements, shown} from './achievementTexts';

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
          <ListCard
            isRow
            onPress={() => navigation.navigate('StudentAchievementDetails', {data: {item}})}
          >
            <View style={styles.texts}>
              <Text style={[texts.name, {color: nameColour(index)}]}>
                {item.only_activity_name}
              </Text>
              <Text style={texts.detail}>{shown(item).day}</Text>
            </View>
            <Image source={arrow} resizeMode="contain" style={styles.arrow} />
          </ListCard>
        )}
        empty={noAchievements}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {marginTop: 16, marginHorizontal: 16},
  texts: {flex: 1, gap: 4},
  arrow: {width: 16, height: 16},
});
