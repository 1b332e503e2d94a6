import type {Dayjs} from 'dayjs';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noMenu from '@/Assets/Images/mealMenuNoDataFound.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {DayStrip} from '@/components/lists/DayStrip';
import {PageBody} from '@/components/states/PageBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useLoad} from '@/components/states/useLoad';
import {useIsUserTypeAdmin, useUserType} from '@/components/text/userType';
import {useToday} from '@/components/text/useToday';
import {serverDay} from '@/lib/dates';
import {weekOf} from '@/lib/stripDays';
import type {ScreenProps} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {DayMenu} from './DayMenu';
import {fetchStaffMeals, fetchStudentMeals} from './mealService';

/** What the school serves on each day of this week. */
export default function MealMenu({navigation}: ScreenProps<'MealMenu'>) {
  const isTeacher = useUserType();
  const isStaff = useIsUserTypeAdmin() || isTeacher;
  const today = useToday();
  const week = weekOf(today);
  const [tapped, setTapped] = useState<Dayjs>();
  // A tap on today means today, also after midnight.
  const choose = (each: Dayjs) => setTapped(each.isSame(today, 'day') ? undefined : each);
  const day = week.find(each => tapped?.isSame(each, 'day')) ?? today;
  const date = serverDay(day);
  const {data, ...load} = useLoad(
    () => (isStaff ? fetchStaffMeals(date) : fetchStudentMeals(date)),
    [date],
  );
  const meals = data?.data?.menu_frequency_array ?? [];
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('meal_menu')} navigation={navigation} />
      <DayStrip days={week} chosen={day} onChoose={choose} />
      <Text accessibilityRole="header" style={styles.day}>
        {day.isSame(today, 'day') ? 'Today' : day.format('dddd')}
      </Text>
      <PageBody
        {...load}
        inPlace
        data={meals.length ? meals : undefined}
        contentContainerStyle={styles.content}
        empty={{
          imgSource: noMenu,
          heading: 'Meal Menu Not Found!',
          subheading: 'What you are looking for has not been added yet , so please check back soon',
          searchNotFoundPageStyle: styles.empty,
        }}
      >
        {all => <DayMenu key={date} meals={all} menu={data?.data?.meal_menu_array ?? []} />}
      </PageBody>
    </View>
  );
}

const styles = StyleSheet.create({
  day: {
    ...texts.heading,
    paddingTop: 12,
    marginHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Colors.line,
  },
  content: {paddingBottom: 20},
  empty: {minHeight: 480},
});
