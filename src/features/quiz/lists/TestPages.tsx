/*
 * Lays out two lists of tests under two tabs, each a ListBody with its own rows, row renderer and
 * empty heading. The load state in the remaining props is spread into both lists, so they show the
 * same loading or failure together. The caller decides how a row looks and what its key is.
 */
import type {ReactElement} from 'react';
import {StyleSheet} from 'react-native';

import noTests from '@/Assets/Images/EmptyQuizHeader.png';
import {TabPages} from '@/components/lists/TabPages';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import {screenHeight} from '@/styling/responsive';

type Props<Row> = BodyStateProps & {
  live: readonly Row[];
  completed: readonly Row[];
  /**
   * Serves both lists, so it must tell apart the rows within each.
   */
  keyOf: (test: Row) => string;
  renderLive: (test: Row, index: number) => ReactElement;
  renderCompleted: (test: Row, index: number) => ReactElement;
  /** the heading of an empty second tab */
  noCompleted: string;
};

export const noLive = 'There are no live tests for now!';

/**
 * The empty page fills the screen less 240: on a height of 800 it is at least 560 high.
 */
const emptyWith = (heading: string) => ({
  imgSource: noTests,
  heading,
  subheading: 'Round back in sometime to find some live tests for yourself.',
  searchNotFoundPageStyle: {minHeight: screenHeight - 240},
});

/** The running and the past tests of a student or a teacher, a tab each. */
export const TestPages = <Row,>({
  live,
  completed,
  keyOf,
  renderLive,
  renderCompleted,
  noCompleted,
  ...load
}: Props<Row>) => (
  <TabPages tabs={['Live Test', 'Completed Test']}>
    <ListBody
      {...load}
      rows={live}
      keyExtractor={keyOf}
      renderRow={renderLive}
      contentContainerStyle={styles.list}
      empty={emptyWith(noLive)}
    />
    <ListBody
      {...load}
      rows={completed}
      keyExtractor={keyOf}
      renderRow={renderCompleted}
      contentContainerStyle={styles.list}
      empty={emptyWith(noCompleted)}
    />
  </TabPages>
);

const styles = StyleSheet.create({list: {paddingBottom: 16}});
