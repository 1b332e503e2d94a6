/*
 * Shows birthdays in three parts, today, soon and later, as one flat list of headings and cards.
 * The screens for staff and students each pass a twin, which holds their texts and the way a
 * birthday is read. birthdaySections sorts the entries into parts with it, and each card takes its
 * labels from the facts of its part.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import birthdayIcon from '@/Assets/Images/BirthdayImages/bDayIcon.png';
import noBirthday from '@/Assets/Images/NoBirthday.png';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {ListBody} from '@/components/states/ListBody';
import {IconText} from '@/components/text/IconText';
import {useToday} from '@/components/text/useToday';
import type {Birthday} from '@/contract/employee';
import type {AppNavigation} from '@/navigation/params';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

import {birthdaySections, type BirthdayPart} from './birthdaySections';

/** A label as it stands before its value, and the value. */
type Fact = [label: string, valueOf: (entry: Birthday) => string | undefined];

export type BirthdayTwin = {
  heading: string;
  emptyHeading: string;
  /** how a day is written without its year */
  form: string;
  /**
   * Must give the day in the same writing as form, since the two are compared as texts: with
   * "DD-MM" it has to return "05-06". Undefined puts the entry in no part.
   */
  keyOf: (dob?: string) => string | undefined;
  facts: Record<BirthdayPart, [name: string, left: Fact, right: Fact]>;
};

type Props = {
  twin: BirthdayTwin;
  /**
   * Undefined counts as an empty list and leads to the empty screen.
   */
  entries: readonly Birthday[] | undefined;
  navigation: AppNavigation;
};

/** "VII-B", when both are known. */
export const classAndSection = ({classname, sectionname}: Birthday) =>
  classname && sectionname && `${classname}-${sectionname}`;

/** Whose birthday is today, soon and later in this month, as of when the screen was opened. */
export const BirthdayList = ({twin, entries, navigation}: Props) => {
  const today = useToday();
  // Computed once, at the first render: entries that arrive later do not change the rows. A part
  // without entries loses its heading too; with two today, none soon and one later there are five
  // rows.
  const [rows] = useState(() =>
    birthdaySections(entries ?? [], {today, ...twin}).flatMap(section =>
      section.entries.length
        ? [section, ...section.entries.map(entry => ({part: section.part, entry}))]
        : [],
    ),
  );
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading={twin.heading} navigation={navigation} />
      <ListBody
        rows={rows}
        getItemType={row => ('entry' in row ? 'entry' : 'heading')}
        empty={{
          imgSource: noBirthday,
          heading: twin.emptyHeading,
          subheading: 'What you are looking for has not been added yet , so please check back soon',
        }}
        renderRow={row => {
          // A section has entries but no entry, so this tells the headings from the cards.
          if (!('entry' in row)) {
            return (
              <View style={styles.heading}>
                <Text accessibilityRole="header" style={texts.heading}>
                  {row.heading}
                </Text>
                <Text style={texts.detail}>{row.caption}</Text>
              </View>
            );
          }
          const {entry, part} = row;
          // The first text is the label set before the name; the two left are the facts under it.
          const [name, ...facts] = twin.facts[part];
          return (
            <ListCard isRow>
              <ProfileImageView image_url={entry.universal_file_path} />
              <View style={styles.texts}>
                <Text style={texts.name}>{`${name}${entry.name || 'NA'}`}</Text>
                <IconText icon={birthdayIcon}>{entry.dob || 'NA'}</IconText>
                <View style={styles.facts}>
                  {facts.map(([label, valueOf]) => (
                    <Text key={label} style={styles.fact}>
                      {`${label}${valueOf(entry) || 'NA'}`}
                    </Text>
                  ))}
                </View>
              </View>
            </ListCard>
          );
        }}
      />
    </View>
  );
};

/**
 * minWidth lets two facts share a line but not three: on 300 points each takes at least 135, and
 * two with the gap need 278.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 4,
  },
  texts: {flex: 1, gap: 4},
  // side by side where both are whole there
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, rowGap: 4},
  fact: {...texts.detail, flexShrink: 1, minWidth: '45%'},
});
