import type {ApplicationArray, ApplicationEntry} from '@/contract/home';
import {comparable} from '@/lib/matchesText';
import type {PlainRoute} from '@/navigation/params';

import {featureTable, type Feature} from '../featureTable';

/** The text counts as it was typed, blanks included; a feature without a name is never found. */
export const namedLike = (text: string) => {
  const wanted = comparable(text);
  return ({application_name: name}: ApplicationEntry) =>
    Boolean(name && comparable(name).includes(wanted));
};

export type FeatureCard = ApplicationEntry & {serviceName: string};

const groups: [keyof ApplicationArray, string][] = [
  ['Academics', 'Application'],
  ['Communication', 'Communication'],
  ['Digital_Learning', 'Digital Learning'],
  ['Parent_Desk', 'Parent Desk'],
  ['other', 'Others'],
];

/** Every feature of the student, hidden ones too, with the name of its group. */
export const featureCards = (features: ApplicationArray = {}): FeatureCard[] =>
  groups.flatMap(([group, serviceName]) =>
    ((features[group] ?? []) as ApplicationEntry[]).map(entry => ({...entry, serviceName})),
  );

const cardFeatures = new Map<string, Feature>(
  Object.entries(featureTable)
    .filter(([, {cardPicture}]) => cardPicture)
    .map(([app_id, feature]) => [app_id.toLowerCase(), feature]),
);

/** What a card shows and opens; nothing for a feature that has no card. */
export const cardOf = ({app_id}: ApplicationEntry) => {
  const feature = cardFeatures.get(String(app_id).toLowerCase());
  const route: PlainRoute | undefined = feature?.cardRoute ?? feature?.route;
  return feature && route && {picture: feature.cardPicture, route};
};

/** The student's own features among those opened last on this phone, each once, newest first. */
export const recentCards = (records: readonly ApplicationEntry[], cards: readonly FeatureCard[]) =>
  [...new Set(records.map(({app_id}) => app_id))].flatMap(
    id => cards.find(card => card.app_id === id && cardOf(card)) ?? [],
  );
