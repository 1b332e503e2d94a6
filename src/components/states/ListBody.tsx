import type {FlashListProps} from '@shopify/flash-list';
import type {ReactElement} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';

import {LongList} from '@/components/lists/LongList';
import {RefreshControl} from '@/platform/RefreshControl';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {noConnection, wentWrong} from './failureText';
import {IllustrationMessage} from './IllustrationMessage';
import {LoadingModal} from './LoadingModal';
import {messages} from './messages';
import {SearchNotFoundView, type EmptyStateProps} from './SearchNotFoundView';
import type {Failure} from './useLoad';

type Props<Row> = Omit<FlashListProps<Row>, 'data' | 'renderItem' | 'refreshing' | 'onRefresh'> & {
  rows: readonly Row[] | null | undefined;
  renderRow: (row: Row, index: number) => ReactElement;
  /** picture and texts for a list without rows */
  empty: EmptyStateProps;
  busy?: boolean;
  busyTitle?: string;
  failure?: Failure;
  /** pull to refresh, and "Try Again" after a failure */
  reload?: () => unknown;
};

/**
 * The body of a list screen: busy view, rows, empty view or failure. It takes what `useLoad` gives:
 * `<ListBody {...load} rows={load.data} renderRow={...} empty={...} />`.
 */
export const ListBody = <Row,>({
  rows,
  renderRow,
  empty,
  busy = false,
  busyTitle,
  failure,
  reload,
  ...list
}: Props<Row>) => {
  const refresh = reload && <RefreshControl refreshing={busy} onRefresh={() => void reload()} />;
  if (rows?.length) {
    return (
      <>
        {failure && (
          <Text aria-live="polite" style={styles.notice}>
            {failure.status ? wentWrong : noConnection}
          </Text>
        )}
        <LongList
          refreshControl={refresh}
          showsVerticalScrollIndicator={false}
          // With a search's keyboard open, a tap on a row means the row.
          keyboardShouldPersistTaps="handled"
          {...list}
          data={rows}
          renderItem={({item, index}) => renderRow(item, index)}
        />
      </>
    );
  }
  if (busy) {
    return <LoadingModal isModalVisible canLeave title={busyTitle} />;
  }
  return (
    <ScrollView refreshControl={refresh} contentContainerStyle={styles.page} style={styles.white}>
      {failure ? (
        <IllustrationMessage
          {...(failure.status ? messages.failed : messages.offline)}
          btnOnPress={reload && (() => void reload())}
        />
      ) : (
        <SearchNotFoundView {...empty} />
      )}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  white: {backgroundColor: Colors.white},
  page: {flexGrow: 1},
  notice: {
    paddingVertical: 10,
    paddingHorizontal: 15,
    fontFamily: FontFamily.sfMedium,
    fontSize: FontSize.regular,
    lineHeight: 19,
    textAlign: 'center',
    color: Colors.text,
    backgroundColor: '#FFF1DE',
  },
});
