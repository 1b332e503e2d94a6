import {useDeferredValue} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import trophy from '@/Assets/Images/Acheivement/Troph_Icon.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {useBarSearch} from '@/components/headers/useBarSearch';
import {ListCard} from '@/components/lists/ListCard';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {TwoColumns} from '@/components/text/TwoColumns';
import {highlightWord} from '@/components/text/highlightWord';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {achievement} from '@/Store/slices/achievement';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {acheivementsDetailList} from './achievementService';
import {isFound, noAchievements, shown, type ShownAchievement} from './achievementTexts';

type CardProps = {achievement: ShownAchievement; search: string; onPress: () => void};

const AchievementCard = ({achievement: {record, day}, search, onPress}: CardProps) => {
  const {studentname, classname, house} = useStudent();
  const facts = [
    ['Date: ', day],
    ['Activity Name', record.only_activity_name],
    ['Level: ', record.level],
    ['Position: ', record.position_no],
  ] as const;
  return (
    <ListCard onPress={onPress}>
      <View style={styles.person}>
        <Image source={trophy} resizeMode="contain" style={styles.trophy} />
        <View style={styles.names}>
          <Text style={texts.name}>{studentname}</Text>
          <Text style={texts.detail}>
            {classname} - {house}
          </Text>
        </View>
      </View>
      <TwoColumns>
        {facts.map(([label, value]) => (
          <View key={label}>
            <Text style={texts.label}>{label}</Text>
            <Text style={texts.value}>{highlightWord(value || '-', search)}</Text>
          </View>
        ))}
      </TwoColumns>
    </ListCard>
  );
};

/** The achievements of one group, with a search. */
export default function AchivementDetails({navigation, route}: ScreenProps<'AchivementDetails'>) {
  const {activitygroupid: id, activity_group_name} = route.params.activitygroupid;
  const {studentprofileid, academicyearid} = useStudent();
  const dispatch = useAppDispatch();
  const {search, bar} = useBarSearch();
  // The letters of a search appear at once, its results among a thousand rows a little later.
  const wanted = useDeferredValue(search);
  const {data, ...load} = useLoad(
    () => acheivementsDetailList(studentprofileid, id, academicyearid),
    [id],
    reply => dispatch(achievement.actions.setAcheivementsDetails(reply.data?.activity_array ?? [])),
  );
  const all = (data?.data?.activity_array ?? []).map(shown);
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading="Achievements" navigation={navigation} {...bar} />
      <Text style={[texts.heading, styles.heading]}>{activity_group_name}</Text>
      <ListBody
        {...load}
        rows={all.filter(one => isFound(one, wanted))}
        hasRows={all.length > 0}
        sought={wanted}
        renderRow={one => (
          <AchievementCard
            achievement={one}
            search={wanted}
            onPress={() =>
              navigation.navigate('StudentAchievementDetails', {data: {item: one.record}})
            }
          />
        )}
        empty={noAchievements}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {marginTop: 16, marginHorizontal: 16, marginBottom: 4},
  person: {flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 6},
  trophy: {width: 44, height: 44},
  names: {flex: 1},
});
