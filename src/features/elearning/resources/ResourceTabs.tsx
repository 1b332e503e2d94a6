import type {ImageSourcePropType} from 'react-native';

import documentIcon from '@/Assets/Images/tab-icons/doc.png';
import linkIcon from '@/Assets/Images/tab-icons/link-blue.png';
import {roomForButton} from '@/components/forms/FloatingButton';
import {TabPages} from '@/components/lists/TabPages';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import type {LearningResources, NamedResource, ResourceKind} from '@/contract/elearning';

import {AddResourceMenu} from './AddResourceMenu';
import {KindRow} from './KindRow';
import {ResourceCard} from './ResourceCard';
import {countResources, mergeResources} from './resources';
import {useResourceOpener} from './useResourceOpener';

type Tab = {
  name: string;
  kinds?: ResourceKind[];
  /** what the staff's cards show here in place of the kind's picture */
  staffPicture?: ImageSourcePropType;
};

const tabs: Tab[] = [
  {name: 'All'},
  {name: 'Video', kinds: ['video']},
  {name: 'Audio', kinds: ['audio']},
  {name: 'Link', kinds: ['link'], staffPicture: linkIcon},
  {name: 'Document', kinds: ['document'], staffPicture: documentIcon},
];

/** What the staff can do with the resources of a level. */
export type ResourceAuthoring = {
  /** the pencil's step, where the level may change this resource */
  editOf: (resource: NamedResource) => (() => void) | undefined;
  onAdd: (kind: ResourceKind) => void;
};

export type ResourcesLoad = BodyStateProps & {
  data: LearningResources | undefined;
  /** on the staff's pages */
  authoring?: ResourceAuthoring;
};

/** The resources of a level, all of them and by kind; it takes what `useLoad` tells of their request. */
export const ResourceTabs = ({data, authoring, ...load}: ResourcesLoad) => {
  const isStaff = Boolean(authoring);
  const {openResource, opening, viewer} = useResourceOpener(isStaff);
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
            {...(isStaff && {contentContainerStyle: roomForButton})}
            extraData={opening}
            renderRow={resource => (
              <ResourceCard
                resource={resource}
                isOpening={resource === opening}
                onPress={() => void openResource(resource)}
                isStaff={isStaff}
                picture={isStaff ? tabs[tab]?.staffPicture : undefined}
                onEdit={authoring?.editOf(resource)}
              />
            )}
          />
        ))}
      </TabPages>
      {authoring && <AddResourceMenu onAdd={authoring.onAdd} />}
      {viewer}
    </>
  );
};
