/*
 * Draws one record of a day as a card, with a chip for each status of the master data. The record
 * holds only ids for floor and frequency, so their names are looked up in the master data, and the
 * counts are worked out from the roster. Either may come late: the card shows "NA" for what it
 * does not know yet.
 */
import {ScrollView, StyleSheet, Text} from 'react-native';

import {StatusChip} from '@/components/lists/StatusChip';
import type {Choice, Id} from '@/contract/common';
import type {
  HostelAttendanceDayRecord,
  HostelMasterData,
  HostelStudentAttendance,
} from '@/contract/marking';
import {sameId} from '@/lib/sameId';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {known} from '../rosterLook';
import {TimedCard} from '../TimedCard';
import {hostelLook} from './hostelLook';

/**
 * Undefined both when the list has not loaded and when no id matches; the card passes the result
 * through `known`, which makes it "NA".
 */
export const nameIn = (choices: Choice[] | undefined, wanted: Id) =>
  choices?.find(({id}) => sameId(id, wanted))?.name;

type Props = {
  record: HostelAttendanceDayRecord;
  /**
   * While it is undefined there are no chips at all, whatever the roster holds.
   */
  master?: HostelMasterData;
  /** its students, once they are known */
  roster?: readonly HostelStudentAttendance[];
  onPress: () => void;
};

/** A record of the day, and how many of its students have each status. */
export const HostelRecordCard = ({record, master, roster, onPress}: Props) => {
  const {hostel_name, floorid, frequencyid} = record;
  return (
    <TimedCard time="NA" colours={card} onPress={onPress}>
      <Text style={texts.name}>{known(hostel_name)}</Text>
      <Text style={texts.detail}>
        Floor Name: {known(nameIn(master?.hostel_floor_array, floorid))}
      </Text>
      <Text style={texts.detail}>
        Freqency Name: {known(nameIn(master?.hostel_frequency_array, frequencyid))}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {master?.hostel_att_status_array?.map(status => {
          // A roster that has not arrived gives undefined and so "NA", while an empty one gives a
          // true 0. With two matching rows out of five, the chip reads "Present : 2".
          const count = roster?.filter(({statusid}) => sameId(statusid, status.id)).length;
          return (
            <StatusChip
              key={status.id}
              text={`${known(status.name)} : ${known(count)}`}
              colours={hostelLook.choice(status).colours}
            />
          );
        })}
      </ScrollView>
    </TimedCard>
  );
};

const card = {borderColor: Colors.line, backgroundColor: Colors.white};

const styles = StyleSheet.create({chips: {gap: 8}});
