import type {ReactElement} from 'react';
import {StyleSheet, View} from 'react-native';

import {LongList, type LongListProps} from '@/components/lists/LongList';

import {
  BodyState,
  FailureLine,
  refreshOf,
  StateOnPage,
  type BodyStateProps,
  type EmptyState,
} from './BodyState';
import {useReloadIfOld} from './useReloadIfOld';

const roomBelow = {paddingBottom: 20};

export type ListBodyProps<Row> = BodyStateProps &
  Omit<
    LongListProps<Row>,
    'data' | 'renderItem' | 'refreshing' | 'onRefresh' | 'refreshControl'
  > & {
    rows: readonly Row[] | null | undefined;
    /** for `rows` that a search or filter has chosen: whether there were any before it */
    hasRows?: boolean;
    /** for the `rows` of a day in a week or month that is known: without any it is free, whatever has failed */
    isWhole?: boolean;
    renderRow: (row: Row, index: number) => ReactElement;
    /** stands above the rows in every state, also where there are none, and scrolls with them */
    head?: ReactElement;
    /** the height of a header that lies over the beginning of the list: everything starts below it */
    under?: number;
    /** picture and texts for a list without rows; one of several on a page may stay blank */
    empty?: EmptyState;
  };

/**
 * The body of a list screen: busy view, rows, empty view or failure. It takes what `useLoad` and
 * `useStoredList` give: `<ListBody {...load} rows={load.data} renderRow={...} empty={...} />`.
 */
export const ListBody = <Row,>({
  rows,
  hasRows = false,
  isWhole = false,
  renderRow,
  head,
  under,
  empty,
  busy,
  busyTitle,
  inPlace,
  failure,
  reload,
  ...list
}: ListBodyProps<Row>) => {
  useReloadIfOld(reload);
  const state = {busy, busyTitle, inPlace, failure, reload};
  const shown = rows ?? [];
  if (!shown.length && !head && !under) {
    const {paddingBottom} = StyleSheet.flatten(list.contentContainerStyle) ?? {};
    return isWhole ? (
      <>
        <FailureLine failure={failure} />
        <BodyState reload={reload} empty={empty} />
      </>
    ) : (
      // What a search doesn't find among stored rows may stand in the school's list.
      <BodyState
        {...state}
        inPlace={hasRows || inPlace}
        empty={empty}
        paddingBottom={paddingBottom}
      />
    );
  }
  const line = <FailureLine failure={shown.length || isWhole ? failure : undefined} />;
  return (
    <>
      {!under && line}
      <LongList
        // Without rows the list itself says that it is busy.
        refreshControl={refreshOf({busy: busy && shown.length > 0, reload}, under)}
        showsVerticalScrollIndicator={false}
        // With a search's keyboard open, a tap on a row means the row.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={roomBelow}
        ListHeaderComponent={
          under ? (
            <View style={{paddingTop: under}}>
              {line}
              {head}
            </View>
          ) : (
            head
          )
        }
        ListEmptyComponent={<StateOnPage {...(isWhole ? {} : state)} empty={empty} />}
        {...list}
        data={shown}
        renderItem={({item, index}) => renderRow(item, index)}
      />
    </>
  );
};
