/*
 * Loads all visitors once and then works on that reply alone: the tabs choose between its two
 * lists, and a name or a day narrows the chosen one. Name and day share a single filter state, so
 * setting one drops the other. Typing sets the filter directly, while a tab or a picked day goes
 * through endSearch, which also empties the search field. A tap on a card hands the record to
 * VisitorDetails.
 */
import dayjs from 'dayjs';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noVisitors from '@/Assets/Images/achivementNoDataFound.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {SearchLine} from '@/components/headers/SearchLine';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {TabRow} from '@/components/lists/TabRow';
import {DatePickerModal} from '@/components/popups/DatePickerModal';
import {SelectedDateStrip} from '@/components/popups/SelectedDateStrip';
import {ListBody} from '@/components/states/ListBody';
import {useLoad} from '@/components/states/useLoad';
import {useToday} from '@/components/text/useToday';
import type {VisitorEntry} from '@/contract/admin';
import {formatDay} from '@/lib/dates';
import type {ScreenProps} from '@/navigation/params';
import {partOf} from '@/services/http/partOf';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';

import {visitorsInfoList} from './visitorsService';
import {cameOn, filterVisitors, timeOf, type VisitorFilter} from './visits';

/**
 * Every key is required by the service, and the empty strings leave all of them open.
 */
const everybody = {fromdate: '', todate: '', fts: '', user_type: '', studentprofileid: ''};

const VisitorCard = ({visitor, onPress}: {visitor: VisitorEntry; onPress: () => void}) => {
  // With large letters the purpose may run over three lines instead of one, so that less of it is
  // cut off.
  const isLarge = useLargeLetters();
  return (
    <ListCard isRow onPress={onPress}>
      <ProfileImageView image_url={visitor.image_url} imageHeight={65} imageWidth={65} />
      <View style={styles.texts}>
        <Text style={texts.name}>{visitor.name || '--'}</Text>
        <Text style={texts.detail}>Meeting To: {visitor.stafffullname || '--'}</Text>
        <Text numberOfLines={isLarge ? 3 : 1} style={texts.detail}>
          Purpose: {visitor.purpose || '--'}
        </Text>
        <View style={styles.times}>
          <Text style={texts.fact}>Date: {formatDay(visitor.intime, 'DD MMM YYYY', '--')}</Text>
          <Text style={texts.fact}>{`In Time:  ${timeOf(visitor.intime)}`}</Text>
        </View>
      </View>
    </ListCard>
  );
};

/** For administrators: who came to the school, parents and others. */
export default function VisitorsList({navigation}: ScreenProps<'VisitorsList'>) {
  // Feeds the count of today's visitors, which is taken from the chosen tab's full list and so
  // doesn't change with the search or the picked day.
  const today = useToday();
  // Parents and other visitors arrive together in the first entry of the reply, which is why a
  // change of tab needs no new request. Until then data is undefined, and the count for today
  // stays blank instead of showing 0.
  const {data, ...load} = useLoad(() =>
    partOf(visitorsInfoList(everybody), reply => reply.data?.[0]),
  );
  const [tab, setTab] = useState(0);
  // An empty object means no narrowing: filterVisitors then has no day and matches against an
  // empty name.
  const [filter, setFilter] = useState<VisitorFilter>({});
  const [isSearching, setIsSearching] = useState(false);
  const [isPicking, setIsPicking] = useState(false);
  // The key of the search field: a new one empties it when something else ends the search.
  const [field, setField] = useState(0);
  // Takes the filter that follows the search, {} after a tab or {day} after a pick. It doesn't
  // touch isSearching, so an open search line stays open, but with nothing in it.
  const endSearch = (next: VisitorFilter) => {
    setFilter(next);
    // A new key makes React mount SearchLine again, which discards the typed text. The number is
    // then above 0, so autoFocus is off and the keyboard isn't called up by a tab or a picked day.
    setField(field + 1);
  };
  // Tab 0 stands for the parents and tab 1 for the others. The fallback to an empty list covers
  // the time before the reply and a list that it lacks.
  const visitors = (tab ? data?.visitors : data?.parent_visitors) ?? [];
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3="Visitors" onPress={navigation.goBack} />
      <TabRow
        tabs={['Parent Visitors', 'Other Visitors']}
        selected={tab}
        onSelect={next => {
          setTab(next);
          // A name or day chosen for one list would otherwise go on narrowing the other.
          endSearch({});
        }}
      />
      <View style={styles.tools}>
        <View style={styles.texts}>
          <SearchLine
            key={field}
            isOpen={isSearching}
            setIsOpen={isOpen => {
              // This runs on opening and on closing. Closing sets the filter to {}, which removes
              // a picked day as well as a name.
              setIsSearching(isOpen);
              // The chosen day holds until a name is typed.
              setFilter(isOpen ? filter : {});
              // Puts the key back to its first value so that autoFocus holds again. After two taps
              // on tabs the key is 2; opening the search then mounts the field anew with key 0,
              // and it may take the focus.
              setField(0);
            }}
            onChangeText={name => setFilter({name})}
            placeholder="Search here"
            // not again after a tap on a tab
            autoFocus={field === 0}
          >
            <Text style={texts.name}>
              Today Visitor : {data && visitors.filter(visitor => cameOn(visitor, today)).length}
            </Text>
          </SearchLine>
        </View>
        <PictureButton
          name="Choose a day"
          source={calendarIcon}
          onPress={() => setIsPicking(true)}
          style={styles.calendar}
        />
      </View>
      <ListBody
        {...load}
        rows={filterVisitors(visitors, filter)}
        hasRows={visitors.length > 0}
        sought={`${tab} ${filter.name ?? ''} ${filter.day?.valueOf() ?? ''}`}
        head={
          filter.day && (
            <View style={styles.day}>
              <SelectedDateStrip selectedDate={filter.day.format('DD MMM YYYY')} />
            </View>
          )
        }
        renderRow={visitor => (
          <VisitorCard
            visitor={visitor}
            onPress={() => navigation.navigate('VisitorDetails', {data: visitor})}
          />
        )}
        empty={{
          imgSource: noVisitors,
          heading: 'No Records Found!',
          subheading: 'What you are looking for has not been added yet , so please check back soon',
        }}
      />
      <DatePickerModal
        isModalVisible={isPicking}
        toggleModal={() => setIsPicking(false)}
        setDate={day => endSearch({day: dayjs(day)})}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tools: {flexDirection: 'row', alignItems: 'center', paddingRight: 16},
  calendar: {marginTop: -2},
  texts: {flex: 1, gap: 2},
  times: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 16},
  day: {marginTop: 8, marginHorizontal: 16},
});
