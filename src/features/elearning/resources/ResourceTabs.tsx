import {TabPages} from '@/components/lists/TabPages';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import type {LearningResources, ResourceKind} from '@/contract/elearning';

import {KindRow} from './KindRow';
import {ResourceCard} from './ResourceCard';
import {countResources, mergeResources} from './resources';
import {useResourceOpener} from './useResourceOpener';

const tabs: {name: string; kinds?: ResourceKind[]}[] = [
  {name: 'All'},
  {name: 'Video', kinds: ['video']},
  {name: 'Audio', kinds: ['audio']},
  {name: 'Link', kinds: ['link']},
  {name: 'Document', kinds: ['document']},
];

export type ResourcesLoad = BodyStateProps & {data: LearningResources | undefined};

/** The resources of a level, all of them and by kind; it takes what `useLoad` tells of their request. */
export const ResourceTabs = ({data, ...load}: ResourcesLoad) => {
  const {openResource, opening, viewer} = useResourceOpener();
  const lists = tabs.map(({kinds}) => mergeResources(data, kinds));
  return (
    <>
      <TabPages
        Row={KindRow}
        tabs={tabs.map(({name}) => name)}
        counts={tabs.map(({kinds}) => data && countResources(data, kinds))}
      >
        {lists.map((rows, tab) => (
          <ListBody
            key={tab}
            {...load}
            rows={rows}
            extraData={opening}
            renderRow={resource => (
              <ResourceCard
                resource={resource}
                isOpening={resource === opening}
                onPress={() => void openResource(resource)}
              />
            )}
          />
        ))}
      </TabPages>
      {viewer}
    </>
  );
};
