import type {ReactNode} from 'react';
import {ScrollView, type ScrollViewProps} from 'react-native';

import {BodyState, FailureLine, refreshOf, type BodyStateProps, type EmptyState} from './BodyState';
import {useReloadIfOld} from './useReloadIfOld';

type Props<Data> = BodyStateProps &
  Omit<ScrollViewProps, 'children' | 'refreshControl'> & {
    data: Data;
    /** renders the page once there is something to show */
    children: (data: NonNullable<Data>) => ReactNode;
    /** picture and texts for an answer without data */
    empty: EmptyState;
  };

/**
 * `ListBody` for a page that is no list: a scrolling page, or its busy view, failure or empty view.
 * `<PageBody {...load} data={load.data?.fees} empty={...}>{fees => ...}</PageBody>`
 */
export const PageBody = <Data,>({
  data,
  children,
  empty,
  busy,
  busyTitle,
  inPlace,
  failure,
  reload,
  ...page
}: Props<Data>) => {
  useReloadIfOld(reload);
  const state = {busy, busyTitle, inPlace, failure, reload};
  if (data === null || data === undefined) {
    return <BodyState {...state} empty={empty} />;
  }
  return (
    <>
      <FailureLine failure={failure} />
      <ScrollView
        refreshControl={refreshOf(state)}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        {...page}
      >
        {children(data)}
      </ScrollView>
    </>
  );
};
