import {createContext, useContext, type ReactElement} from 'react';
import {ScrollView, StyleSheet, type RefreshControlProps, type ViewStyle} from 'react-native';

import {LiveText} from '@/components/text/LiveText';
import {noConnection, wentWrong} from '@/lib/failureText';
import type {Failure} from '@/lib/failureText';
import {RefreshControl} from '@/platform/RefreshControl';
import {groundColours} from '@/styling/colours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {BusyView} from './BusyView';
import {IllustrationMessage} from './IllustrationMessage';
import {LoadingModal} from './LoadingModal';
import {messages} from './messages';
import {NoDataTexts, type NoDataProps} from './NoDataFound';
import {SearchNotFoundView, type EmptyStateProps} from './SearchNotFoundView';
import type {Reload} from './useLoad';

/** What `useLoad` tells of a request, and how a page shows it while it has nothing else to show. */
export type BodyStateProps = {
  busy?: boolean;
  busyTitle?: string;
  /** The busy state stands where the content will, not over the whole screen. In `TabPages` it always does. */
  inPlace?: boolean;
  failure?: Failure;
  /** pull to refresh, "Try Again" after a failure, and what a body does by itself with `ifOld` */
  reload?: (how?: Reload) => unknown;
};

/** Whether a body is one of several on its screen. */
export const InPlace = createContext(false);

export const refreshOf = (
  {busy = false, reload}: BodyStateProps,
  under?: number,
): ReactElement<RefreshControlProps> | undefined =>
  reload && (
    <RefreshControl refreshing={busy} onRefresh={() => void reload()} progressViewOffset={under} />
  );

/** Above what was loaded earlier: why nothing newer stands there. */
export const FailureLine = ({failure}: {failure?: Failure}) =>
  failure && <LiveText style={styles.notice}>{failure.status ? wentWrong : noConnection}</LiveText>;

/** With a `heading`, which stands in capitals, a `SearchNotFoundView`; with a `message` a `NoDataFound`. */
export type EmptyState = EmptyStateProps | NoDataProps;

/** The same texts without the capitals. */
export const withoutCapitals = (empty: EmptyStateProps): NoDataProps => ({
  icon: empty.imgSource,
  message: empty.heading,
  longMsg: empty.subheading,
});

/** Without `empty` a page that holds nothing stays blank. */
type State = BodyStateProps & {
  empty?: EmptyState;
  /** room below "Try Again", for a button that lies over the end of the page */
  paddingBottom?: ViewStyle['paddingBottom'];
};

/** Busy, failed or empty on a page that scrolls by itself, under what stands there in every state. */
export const StateOnPage = ({empty, busy, busyTitle, failure, reload}: State) =>
  busy ? (
    <BusyView title={busyTitle} />
  ) : failure ? (
    <IllustrationMessage
      {...(failure.status ? messages.failed : messages.offline)}
      btnOnPress={reload && (() => void reload())}
    />
  ) : (
    empty && ('message' in empty ? <NoDataTexts {...empty} /> : <SearchNotFoundView {...empty} />)
  );

/** Busy, failed or empty: in the place of a content that is not there. */
export const BodyState = (state: State) => {
  const {busy, busyTitle, inPlace, failure, paddingBottom} = state;
  const isOneOfSeveral = useContext(InPlace);
  if (busy) {
    return (inPlace ?? isOneOfSeveral) ? (
      <BusyView title={busyTitle} />
    ) : (
      <LoadingModal isModalVisible canLeave title={busyTitle} />
    );
  }
  return (
    <ScrollView
      refreshControl={refreshOf(state)}
      contentContainerStyle={[styles.page, failure && {paddingBottom}]}
      style={styles.white}
    >
      <StateOnPage {...state} />
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  white: {backgroundColor: Colors.white},
  page: {flexGrow: 1},
  notice: {
    ...texts.fact,
    paddingVertical: 10,
    paddingHorizontal: 15,
    textAlign: 'center',
    backgroundColor: groundColours.notice,
  },
});
