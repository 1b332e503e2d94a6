import {StyleSheet, Text, View} from 'react-native';

import {ActionHeader} from '@/components/headers/ActionHeader';
import {noNetworkAlert} from '@/components/popups/ShowAlert';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import type {AchievementGroup} from '@/contract/progress';
import type {ScreenProps} from '@/navigation/params';
import {isOnline} from '@/platform/network';
import {useStudent} from '@/Store/people';
import {achievement} from '@/Store/slices/achievement';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {AchievementRow} from './AchievementRow';
import {acheivementsList} from './achievementService';
import {countText, noAchievements} from './achievementTexts';

/** The groups in which the school records achievements. */
export default function AchivementList({navigation}: ScreenProps<'AchivementList'>) {
  const {studentprofileid, academicyearid} = useStudent();
  const load = useStoredList({
    request: () => acheivementsList(studentprofileid, academicyearid),
    rowsOf: reply => reply.data?.activity_group_list ?? [],
    stored: state => state.achievement.acheivementsList,
    store: achievement.actions.setAcheivements,
  });
  const open = async (activitygroupid: AchievementGroup) => {
    if (await isOnline()) {
      navigation.navigate('AchivementDetails', {activitygroupid});
    } else {
      noNetworkAlert();
    }
  };
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('achievements', 'Achievements')}
        navigation={navigation}
      />
      <Text style={[texts.heading, styles.heading]}>Achievements Category</Text>
      <ListBody
        {...load}
        renderRow={(group, index) => (
          <AchievementRow
            name={group.activity_group_name}
            detail={countText(group)}
            index={index}
            onPress={() => void open(group)}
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
