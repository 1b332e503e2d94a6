import type {ReactElement} from 'react';

import {LongList, type LongListProps} from '@/components/lists/LongList';

import {BodyState, FailureLine, refreshOf, type BodyStateProps} from './BodyState';
import {present} from './present';
import type {EmptyStateProps} from './SearchNotFoundView';

const roomBelow = {paddingBottom: 20};

type Props<Row> = BodyStateProps &
  Omit<
    LongListProps<NonNullable<Row>>,
    'data' | 'renderItem' | 'refreshing' | 'onRefresh' | 'refreshControl'
  > & {
    rows: readonly Row[] | null | undefined;
    /** whether there are rows at all, when `rows` are a choice from them: then none means none found */
    hasRows?: boolean;
    renderRow: (row: NonNullable<Row>, index: number) => ReactElement;
    /** picture and texts for a list without rows */
    empty: EmptyStateProps;
  };

/**
 * The body of a list screen: busy view, rows, empty view or failure. It takes what `useLoad` and
 * `useStoredList` give: `<ListBody {...load} rows={load.data} renderRow={...} empty={...} />`.
 */
export const ListBody = <Row,>({
  rows,
  hasRows = false,
  renderRow,
  empty,
  busy,
  busyTitle,
  inPlace,
  failure,
  reload,
  ...list
}: Props<Row>) => {
  const state = {busy, busyTitle, inPlace, failure, reload};
  const drawn = present(rows);
  if (!drawn.length) {
    return hasRows ? (
      <>
        <FailureLine failure={failure} />
        <BodyState reload={reload} empty={empty} />
      </>
    ) : (
      <BodyState {...state} empty={empty} />
    );
  }
  return (
    <>
      <FailureLine failure={failure} />
      <LongList
        refreshControl={refreshOf(state)}
        showsVerticalScrollIndicator={false}
        // With a search's keyboard open, a tap on a row means the row.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={roomBelow}
        {...list}
        data={drawn}
        renderItem={({item, index}) => renderRow(item, index)}
      />
    </>
  );
};
