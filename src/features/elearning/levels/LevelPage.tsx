import type {ComponentProps} from 'react';

import {TabPages} from '@/components/lists/TabPages';
import {InPlace} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import type {LearningSubtopic, LearningTopic} from '@/contract/elearning';

import {ResourceTabs, type ResourcesLoad} from '../resources/ResourceTabs';
import {LevelHeading} from './LevelHeading';
import {LevelRow} from './LevelRow';

/** The tabs of a level that holds others, by their place. */
export const resourcesTab = 0;

type Props<Row> = Omit<ComponentProps<typeof LevelHeading>, 'isCount'> & {
  resources: ResourcesLoad;
  /** what the level holds: a tab beside its resources */
  below?: {
    tab: string;
    rows: readonly Row[];
    openRow: (row: Row) => void;
    selected: number;
    onSelect: (tab: number) => void;
  };
};

/** A chapter, topic or subtopic: its heading, its resources and what it holds. It asks for nothing itself. */
export const LevelPage = <Row extends LearningTopic | LearningSubtopic>({
  resources,
  below,
  ...heading
}: Props<Row>) => (
  <>
    <LevelHeading {...heading} isCount={Boolean(below)} />
    {below ? (
      <TabPages
        tabs={['Resources', below.tab]}
        selected={below.selected}
        onSelect={below.onSelect}
        swipes={false}
      >
        <ResourceTabs {...resources} />
        <ListBody
          rows={below.rows}
          renderRow={(row, place) => (
            <LevelRow row={row} place={place} onPress={() => below.openRow(row)} />
          )}
        />
      </TabPages>
    ) : (
      <InPlace value>
        <ResourceTabs {...resources} />
      </InPlace>
    )}
  </>
);
