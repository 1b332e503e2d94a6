import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import gridIcon from '@/Assets/Images/AttendanceImages/gridView.png';
import listIcon from '@/Assets/Images/AttendanceImages/listView.png';
import noRecords from '@/Assets/Images/searchNotFound.png';
import {PageFoot} from '@/components/forms/PageFoot';
import {PickField} from '@/components/forms/PickField';
import {PictureButton} from '@/components/forms/PictureButton';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {SearchLine} from '@/components/headers/SearchLine';
import {SingleChoicePopup} from '@/components/popups/SingleChoicePopup';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import {useUnsent} from '@/components/states/useUnsent';
import {useToday} from '@/components/text/useToday';
import type {ApiReply} from '@/contract/common';
import type {StudentAttendanceStatus} from '@/contract/employee';
import {formatDay, parseDay} from '@/lib/dates';
import {sameId} from '@/lib/sameId';
import type {AppNavigation} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {MarkPopup} from './MarkPopup';
import {RosterCard} from './RosterCard';
import {known, type RosterLook} from './rosterLook';
import type {RosterRow} from './rosterView';
import {SaveSheet} from './SaveSheet';
import {useRosterView} from './useRosterView';

type Props<Row extends RosterRow> = {
  navigation: AppNavigation;
  look: RosterLook<Row>;
  /** whose roster it is */
  title: string;
  /** and of which day, "DD-MM-YYYY" */
  date: string;
  statuses: readonly StudentAttendanceStatus[];
  /** as the school sent them; the first that come stay */
  rows?: readonly Row[];
  /** how their loading is doing */
  load?: BodyStateProps;
  /** sends the whole roster */
  save: (rows: readonly Row[], sendsSms: boolean) => Promise<ApiReply | undefined>;
  /** whether the parents can be told by SMS */
  hasSms?: boolean;
};

/** The students of a class or hostel, each with a status to change, and the way to save them all. */
export const MarkingRoster = <Row extends RosterRow>({
  navigation,
  look,
  title,
  date,
  statuses,
  rows,
  load,
  save,
  hasSms,
}: Props<Row>) => {
  const [held, setHeld] = useState<readonly Row[]>();
  if (!held && rows?.length) {
    setHeld(rows);
  }
  const pupils = held ?? [];
  const [isMarked, setIsMarked] = useState(false);
  useUnsent(isMarked);

  const day = formatDay(date, 'dddd, DD MMM, YYYY');
  const today = useToday();
  const openedOn = useToday(true);
  const isDayOver = openedOn.isSame(parseDay(date), 'day') && today.isAfter(openedOn);

  const view = useRosterView(pupils, statuses, look);
  const [isGrid, setIsGrid] = useState(look.isGrid);
  const perLine = useLargeLetters() ? 2 : 3;
  const [popup, setPopup] = useState<'order' | 'filter' | 'save'>();
  const [place, setPlace] = useState<number>();
  const pupil = place === undefined ? undefined : pupils[place];

  const close = () => {
    setPopup(undefined);
    setPlace(undefined);
  };
  const cancel = () => {
    close();
    if (look.isOneByOne) {
      view.showEverybody();
    }
  };

  const mark = (status: StudentAttendanceStatus) => {
    setHeld(pupils.map((row, index) => (index === place ? {...row, ...look.mark(status)} : row)));
    setIsMarked(true);
    cancel();
  };

  return (
    <View style={globalStyles.page}>
      <BlueHeader heading={look.heading} navigation={navigation} />
      <View style={styles.top}>
        <View style={styles.search}>
          <SearchLine
            isOpen={view.isSearching}
            setIsOpen={view.setSearching}
            onChangeText={view.search}
            placeholder={look.searchPlaceholder}
            autoFocus
          >
            <Text accessibilityRole="header" style={texts.heading}>
              {title}
            </Text>
          </SearchLine>
        </View>
        <View style={styles.layout}>
          <PictureButton
            name={isGrid ? 'Show as list' : 'Show as grid'}
            source={isGrid ? listIcon : gridIcon}
            onPress={() => setIsGrid(!isGrid)}
          />
        </View>
      </View>
      <Text style={styles.day}>{day}</Text>
      <View style={styles.boxes}>
        <View style={styles.box}>
          <PickField value={view.order?.name ?? look.sortLabel} onPress={() => setPopup('order')} />
        </View>
        <View style={styles.box}>
          <PickField
            value={shortened(view.filter?.name || look.filterLabel)}
            onPress={() => setPopup('filter')}
          />
        </View>
      </View>
      <ListBody
        key={isGrid ? 'grid' : 'list'}
        {...load}
        inPlace
        reload={pupils.length ? undefined : load?.reload}
        rows={view.shown}
        hasRows={pupils.length > 0}
        numColumns={isGrid ? perLine : 1}
        sought={view.sought}
        keyExtractor={String}
        contentContainerStyle={styles.rows}
        renderRow={index => {
          const row = pupils[index]!;
          const status = statuses.find(({id}) => sameId(id, row.statusid));
          return (
            <RosterCard
              isGrid={isGrid}
              name={known(row.name)}
              facts={look.facts(row, isGrid)}
              status={look.chip(row, status)}
              statusName={status?.name}
              colours={look.card(row, status)}
              onPress={() => setPlace(index)}
            />
          );
        }}
        empty={{
          imgSource: noRecords,
          heading: 'No Records Found!',
          subheading: 'What you are looking for has not been added yet , so please check back soon',
          searchNotFoundPageStyle: styles.empty,
        }}
      />
      <PageFoot>
        <PrimaryButton
          buttonTitle={look.saveTitle}
          // An empty list could wipe what the school holds of the day.
          disabled={!pupils.length}
          onPress={() => {
            view.showEverybody();
            setPopup('save');
          }}
          buttonStyle={styles.save}
        />
      </PageFoot>

      <MarkPopup
        name={pupil && known(pupil.name)}
        choices={statuses}
        look={look.choice}
        onChoose={mark}
        onClose={cancel}
      />
      <SingleChoicePopup
        visible={popup === 'order'}
        title="Sort by type"
        flatListData={view.orders}
        selectedItem={view.order?.id}
        onPressFlatlist={order => {
          close();
          view.setOrder(order);
        }}
        onCancelButton={cancel}
      />
      <SingleChoicePopup
        visible={popup === 'filter'}
        title="Select Status Wise"
        flatListData={view.filters}
        selectedItem={view.filter?.id ?? ''}
        onPressFlatlist={({id}) => {
          close();
          view.setFilter(id);
        }}
        onCancelButton={cancel}
      />
      <SaveSheet
        isOpen={popup === 'save'}
        question={look.question}
        title={title}
        day={day}
        isDayOver={isDayOver}
        counts={statuses.map(status => ({
          name: status.name,
          colours: look.count(status),
          count: pupils.filter(({statusid}) => sameId(statusid, status.id)).length,
        }))}
        total={pupils.length}
        hasSms={hasSms}
        save={sendsSms => save(pupils, sendsSms)}
        onSaved={() => setIsMarked(false)}
        onClose={close}
      />
    </View>
  );
};

/** A long status leaves room for the other box. */
const shortened = (name: string) => (name.length < 14 ? name : `${name.slice(0, 12)}...`);

const styles = StyleSheet.create({
  top: {flexDirection: 'row', alignItems: 'center', paddingRight: 16},
  search: {flex: 1},
  // level with the other icon, which stands below the room over the search field
  layout: {paddingTop: 8},
  day: {...texts.fact, marginBottom: 4, paddingHorizontal: 16},
  boxes: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 6,
    paddingBottom: 8,
    paddingHorizontal: 16,
  },
  box: {flex: 1},
  rows: {paddingHorizontal: 11, paddingBottom: 20},
  empty: {minHeight: 420},
  save: {minHeight: 48},
});
