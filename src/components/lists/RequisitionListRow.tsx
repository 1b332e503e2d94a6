/*
 * Draws a requisition as a card: priority and date in the header, number and type in two columns,
 * and at the foot the person who asked, beside a button. Nothing here holds state; a press hands
 * the item back through `onRowPress`. The header and the person are exported components that take
 * only the data they show, so they can also be used apart from the card.
 */
import {Pressable, StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {IconText} from '@/components/text/IconText';
import {LabelValue} from '@/components/text/LabelValue';
import {TwoColumns} from '@/components/text/TwoColumns';
import {GetMonth, GetTime} from '@/lib/dates';
import {statusFills, StatusPalette} from '@/styling/statusColours';

import {texts} from '@/styling/texts';
import {Colors, FontFamily, FontSize} from '@/styling/variables';

import {ListCard} from './ListCard';
import {ProfileImageView} from './ProfileImageView';

/**
 * Any field may be absent, and what then stands in its place differs: `NA` for the time, `N/A` for
 * the person, an empty text for number and type, and no badge at all for the priority.
 */
export type RequisitionSummary = {
  priorityname?: string;
  /** a date, or a date and a time */
  date?: string;
  requistionno?: string;
  requistiontype?: string;
  requistionbyname?: string;
};

/**
 * `Item` stays the caller's own type, so the callback gets back the very object that was passed
 * in, with whatever fields it has beyond the summary.
 */
type Props<Item> = {item: Item; onRowPress: (item: Item) => void};

/**
 * The keys must match `priorityname` exactly, capitals included: `High` finds its fill, `high`
 * finds none and is drawn like an unknown priority.
 */
const priorities: Record<string, string> = {
  High: statusFills.bad,
  Medium: Colors.themeWarning,
  Low: statusFills.good,
};
/**
 * This pale fill needs a text colour of its own, because the badge's usual white letters would
 * hardly show on it.
 */
const otherPriority = {fill: '#D2EFFF', text: StatusPalette.value_color};

/** How urgent a requisition is, and since when it waits. */
export const RequisitionTop = ({item}: {item: RequisitionSummary}) => {
  // Undefined for a priority outside the table, although the type promises a string, so the
  // fallbacks below are needed. `Low` gets the table's fill and white letters; `Urgent` gets both
  // colours from `otherPriority`.
  const fill = priorities[item.priorityname ?? ''];
  return (
    <View style={[styles.row, styles.top]}>
      {item.priorityname ? (
        <View style={[styles.badge, {backgroundColor: fill ?? otherPriority.fill}]}>
          <Text numberOfLines={1} style={[styles.priority, !fill && {color: otherPriority.text}]}>
            {item.priorityname}
          </Text>
        </View>
      ) : null}
      <IconText icon={calendarIcon} textStyle={texts.fact}>
        {GetMonth(item.date)} | {GetTime(item.date) || 'NA'}
      </IconText>
    </View>
  );
};

/** Who wants it. The school sends no photo. */
export const RequisitionBy = ({name}: {name?: string}) => (
  <View style={styles.person}>
    <Text style={styles.label}>Requisition By:</Text>
    <View style={styles.by}>
      <ProfileImageView imageHeight={24} imageWidth={24} borderRadius={2} />
      <Text style={styles.name}>{name || 'N/A'}</Text>
    </View>
  </View>
);

/** One card of the requisition list. */
export const RequisitionListRow = <Item extends RequisitionSummary>({
  item,
  onRowPress,
}: Props<Item>) => (
  <ListCard header={<RequisitionTop item={item} />}>
    <TwoColumns>
      <LabelValue isStacked label="Requisition No:" value={item.requistionno} missing="" />
      <LabelValue isStacked label="Requisition Type:" value={item.requistiontype} missing="" />
    </TwoColumns>
    <View style={[styles.row, styles.last]}>
      <RequisitionBy name={item.requistionbyname} />
      <Pressable
        accessibilityRole="button"
        hitSlop={4}
        onPress={() => onRowPress(item)}
        style={({pressed}) => [styles.button, pressed && styles.pressed]}
      >
        {({pressed}) => (
          <Text style={[styles.buttonText, pressed && {color: StatusPalette.white}]}>
            SEE DETAILS
          </Text>
        )}
      </Pressable>
    </View>
  </ListCard>
);

/**
 * Where two of these are combined, the later one wins: `last` replaces the centring of `row` with
 * `flex-end`, so the button lines up with the person's name and not with the label above it.
 */
const styles = StyleSheet.create({
  top: {flex: 1, flexWrap: 'wrap'},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10},
  last: {flexWrap: 'wrap', alignItems: 'flex-end', marginTop: 12},
  badge: {
    minWidth: 76,
    maxWidth: '50%',
    minHeight: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
  },
  priority: {...texts.small, paddingHorizontal: 6, color: StatusPalette.white},
  by: {flexDirection: 'row', alignItems: 'center', gap: 6},
  person: {flexShrink: 1, gap: 4},
  label: {...texts.body, color: Colors.quietText},
  name: {...texts.name, flexShrink: 1},
  button: {
    minWidth: 99,
    minHeight: 36,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 5,
    borderColor: StatusPalette.blue,
    backgroundColor: StatusPalette.white,
  },
  pressed: {backgroundColor: StatusPalette.blue},
  buttonText: {fontFamily: FontFamily.pfBold, fontSize: FontSize.small, color: StatusPalette.blue},
});
