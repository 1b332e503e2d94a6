import type {ComponentProps} from 'react';

import plusIcon from '@/Assets/Images/plus-white-icon.png';
import {FloatingButton, roomForButton} from '@/components/forms/FloatingButton';
import {TabPages} from '@/components/lists/TabPages';
import {InPlace, type BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import type {LearningSubtopic, LearningTopic} from '@/contract/elearning';

import {ResourceTabs, type ResourcesLoad} from '../resources/ResourceTabs';
import {LevelHeading} from './LevelHeading';
import {LevelRow} from './LevelRow';

/** The tabs of a level that holds others, by their place. */
export const resourcesTab = 0;

/** What a level holds: a tab beside its resources. */
export type LevelsBelow<Row> = {
  tab: string;
  rows: readonly Row[];
  openRow: (row: Row) => void;
  /** for the staff, who load the rows by themselves: how that goes, a pencil for each, and a new one */
  load?: BodyStateProps;
  editRow?: (row: Row) => void;
  add?: {name: string; onPress: () => void};
};

export type LevelHeadingProps = Omit<ComponentProps<typeof LevelHeading>, 'isCount'>;

type Props<Row> = LevelHeadingProps & {
  resources: ResourcesLoad;
  below?: LevelsBelow<Row> & {selected: number; onSelect: (tab: number) => void};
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
        <>
          <ListBody
            {...below.load}
            rows={below.rows}
            {...(below.add && {contentContainerStyle: roomForButton})}
            renderRow={(row, place) => (
              <LevelRow
                row={row}
                place={place}
                onPress={() => below.openRow(row)}
                onEdit={below.editRow && (() => below.editRow?.(row))}
              />
            )}
          />
          {below.add && <FloatingButton {...below.add} source={plusIcon} />}
        </>
      </TabPages>
    ) : (
      <InPlace value>
        <ResourceTabs {...resources} />
      </InPlace>
    )}
  </>
);
