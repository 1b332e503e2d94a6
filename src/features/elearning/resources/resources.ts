import type {LearningResources, NamedResource, ResourceKind} from '@/contract/elearning';
import {formatDay, GetTime} from '@/lib/dates';
import {wholeAddress} from '@/lib/wholeAddress';
import {buildSettings} from '@/settings';

/** Where a reply keeps each kind, in the order of every list that holds all of them. */
const places = {
  document: {list: 'documentlist', count: 'documentcount', title: 'documenttitle'},
  video: {list: 'videolist', count: 'videocount', title: 'videotitle'},
  audio: {list: 'audiolist', count: 'audiocount', title: 'audiotitle'},
  link: {list: 'webcontentlist', count: 'weblinkcount', title: 'webtitle'},
} as const;

const allKinds = Object.keys(places) as ResourceKind[];

/** The resources of a level as one list, of all kinds or of those named. */
export const mergeResources = (
  resources: LearningResources | undefined,
  kinds: readonly ResourceKind[] = allKinds,
): NamedResource[] =>
  kinds.flatMap(type => {
    const {list, title} = places[type];
    return (resources?.[list] ?? []).map(one => ({
      ...one,
      type,
      name: one[title] ?? '',
    }));
  });

/** What the server counted; without a count the length of the list. */
export const countResources = (
  resources: LearningResources,
  kinds: readonly ResourceKind[] = allKinds,
) =>
  kinds.reduce((sum, type) => {
    const {list, count} = places[type];
    return sum + (resources[count] ?? resources[list]?.length ?? 0);
  }, 0);

/** "25-03-2026 10:15" as "03/25/2026,  10:15"; nothing for what is no date. */
export const dateLine = (createdOn: string | undefined) => {
  const day = formatDay(createdOn, 'MM/DD/YYYY');
  return day && `${day},  ${GetTime(createdOn) ?? ''}`;
};

/** The staff's "2026-03-25" as "25 03, 2026". */
export const staffDateLine = (createdOn: string | undefined) => formatDay(createdOn, 'DD MM, YYYY');

/** YouTube's picture of a film on its main site; other addresses have none. */
export const filmPicture = (url: string | undefined) => {
  const film = /^https?:\/\/www\.youtube\.com\/[^?]*\?v=([\w-]+)/i.exec(wholeAddress(url))?.[1];
  return film && `${buildSettings.filmPictureServerUrl}/vi/${film}/default.jpg`;
};
