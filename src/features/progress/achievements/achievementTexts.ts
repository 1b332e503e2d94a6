import achievementsMissing from '@/Assets/Images/achivementNoDataFound.png';
import type {AchievementGroup, AchievementRecord} from '@/contract/progress';
import {formatDay} from '@/lib/dates';
import {matchesText} from '@/lib/matchesText';
import {chipColours} from '@/styling/statusColours';
import {Colors} from '@/styling/variables';

export const noAchievements = {
  imgSource: achievementsMissing,
  heading: 'Achievement Not Found!',
  subheading: 'What you are looking for has not been added yet , so please check back soon',
};

/** The colours of names in a list, in turn. */
export const nameColour = (index: number) =>
  [Colors.primaryText, '#B35F00', '#2B7D0B', chipColours.info.color, '#B01FC4'][index % 5];

export const countText = ({activitycount = 0, activity_group_name}: AchievementGroup) =>
  `${activitycount}  ${Number(activitycount) > 1 ? 'Achievements' : 'Achievement'} in ${activity_group_name ?? ''}`;

export type ShownAchievement = {record: AchievementRecord; day: string};

/** With the date as it is read and searched. */
export const shown = (record: AchievementRecord): ShownAchievement => ({
  record,
  day: formatDay(record.activity_date, 'DD MMMM, YY'),
});

export const isFound = ({record, day}: ShownAchievement, text: string) =>
  matchesText({...record, day}, ['only_activity_name', 'level', 'position_no', 'day'], text);
