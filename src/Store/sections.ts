import {Platform} from 'react-native';

import type {ApplicationEntry, DashboardData, LinkEntry} from '@/contract/home';

const platformName: Record<string, string> = {android: 'Android', web: 'Android', ios: 'Iphone'};

/** A school's own link becomes a tile that shows on its phone platform only. */
const tileOfLink = (link: LinkEntry): ApplicationEntry & LinkEntry => ({
  ...link,
  application_name: link.icon_shortname,
  app_id: 'link',
  hidden: link.app_type_name !== platformName[Platform.OS],
});

/** The dashboard's five sections, built from the features that the student's record enables. */
export const sectionLists = (student: DashboardData | null | undefined) => {
  const enabled = student?.application_array;
  const links = enabled?.other_app_integration ?? [];
  const section = (entries: ApplicationEntry[] | undefined, group: string): ApplicationEntry[] => [
    ...(entries ?? []),
    ...links.filter(link => link.application_group_name === group).map(tileOfLink),
  ];
  const lists = {
    academicsDataList: section(enabled?.Academics, 'Academics'),
    communicationsDataList: section(enabled?.Communication, 'Communications'),
    digitalLearningDataList: section(enabled?.Digital_Learning, 'Digital Learning'),
    parentCornerDataList: section(enabled?.Parent_Desk, 'Parent Corner'),
    othersDataList: section(enabled?.other, 'Others'),
  };
  return {...lists, AllModules: Object.values(lists).flat()};
};
