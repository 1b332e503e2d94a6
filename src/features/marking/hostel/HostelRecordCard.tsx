import {useEffect, useEffectEvent, useState} from 'react';
import {ScrollView, StyleSheet, Text} from 'react-native';

import {StatusChip} from '@/components/lists/StatusChip';
import {present} from '@/components/states/present';
import {useLoad} from '@/components/states/useLoad';
import {sameId} from '@/components/text/sameId';
import type {Choice, Id} from '@/contract/common';
import type {HostelAttendanceDayRecord, HostelMasterData} from '@/contract/marking';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {known} from '../rosterLook';
import {TimedCard} from '../TimedCard';
import {hostelLook} from './hostelLook';
import {studentsOf} from './hostelService';

export const nameIn = (choices: Choice[] | undefined, wanted: Id) =>
  present(choices).find(({id}) => sameId(id, wanted))?.name;

type Props = {
  record: HostelAttendanceDayRecord;
  date: string;
  master?: HostelMasterData;
  /** how often the day was loaded anew: each time its roster may have changed */
  turn: number;
  onPress: () => void;
};

/** A record of the day. The school sends no counts with it, so its roster is counted. */
export const HostelRecordCard = ({record, date, master, turn, onPress}: Props) => {
  const {hostel_name, hostel_id: hostelid, floorid, frequencyid} = record;
  const {data: students, reload} = useLoad(
    () => studentsOf({date, frequencyid, hostelid, floorid}, 'view'),
    [date, frequencyid, hostelid, floorid],
  );
  const [firstTurn] = useState(turn);
  const countAnew = useEffectEvent(() => void reload({isQuiet: true}));
  useEffect(() => {
    if (turn !== firstTurn) {
      countAnew();
    }
  }, [turn, firstTurn]);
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
        {present(master?.hostel_att_status_array).map(status => {
          const count = students?.filter(({statusid}) => sameId(statusid, status.id)).length;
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
