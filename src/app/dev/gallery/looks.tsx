/*
 * Shows the text styles, cards, progress displays and choosers that screens are composed of. The
 * text styles and the chip colours are listed from their own tables, so the page follows when an
 * entry is added or removed. The choosers are controlled: the page holds the chosen day, the month
 * and the marked classes, hands them down and stores what comes back. Cards and progress displays
 * have fixed content.
 */
import dayjs from 'dayjs';
import {useState} from 'react';
import {Image, Text, View} from 'react-native';

import bookIcon from '@/Assets/Images/Attendance/Maths.png';
import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {ChipGrid} from '@/components/lists/ChipGrid';
import {DayStrip} from '@/components/lists/DayStrip';
import {ListCard} from '@/components/lists/ListCard';
import {ProgressBar} from '@/components/lists/ProgressBar';
import {ProgressRing} from '@/components/lists/ProgressRing';
import {StatusChip} from '@/components/lists/StatusChip';
import {monthNames} from '@/lib/days';
import {monthOf, weekOf} from '@/lib/stripDays';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {Sample, SamplePage} from './Sample';

/**
 * The names are the keys and also the values kept in marked, so each has to be unique. Eight of
 * them fill two rows of the four-column grid, and the last is long enough to show how a narrow
 * chip treats its text.
 */
const classes = [
  'Nursery',
  'LKG',
  'UKG',
  'I - A',
  'I - B',
  'II - A',
  'II - B',
  'Science Stream XII',
];
/**
 * Makes the first two cards pressable without any effect. The receipt card gets no onPress, which
 * shows the card as mere content.
 */
const nothing = () => undefined;

/** The looks that all screens share: texts, the card, progress, choosing. */
export default function LooksPage() {
  // Shared by the three strips, so a day chosen in the month is also passed to both weeks. The
  // strips get their days from a fresh dayjs() and not from this value: the range stays around
  // today, and a chosen day of another week is simply not among the days of the week strips.
  const [day, setDay] = useState(dayjs());
  // Compared with the entries of monthNames by ===, so a start value spelled in another way would
  // leave no month chosen.
  const [month, setMonth] = useState('March');
  // A press adds the name or takes it out. Starting from ['I - A'], pressing 'LKG' gives ['I - A',
  // 'LKG'], and pressing 'I - A' then leaves ['LKG']. Both branches build a new array; changing
  // the old one in place would hand React the same reference, and the grid would not be drawn
  // again.
  const [marked, setMarked] = useState(['I - A']);
  // Progress is passed as a fraction, so 0.45 stands for 45 % and 1 for a full bar or ring. The
  // 86% inside the ring is a child with fixed text and is not worked out from value, so the two
  // must be changed together. The values 0, 0.03 and 1 are there to show the ends of the range,
  // where a ring has hardly any arc or no gap.
  return (
    <SamplePage>
      <Sample name="texts">
        {Object.entries(texts).map(([name, style]) => (
          <Text key={name} style={style}>
            {name}: the half-yearly exam begins
          </Text>
        ))}
      </Sample>
      <Sample isWide name="ListCard">
        <ListCard onPress={nothing}>
          <Text style={texts.name}>Annual sports day on Saturday</Text>
          <Text numberOfLines={2} style={texts.detail}>
            Dear parents, the annual sports day will be held on the main ground. Students of all
            classes take part and bring their own bottle of water.
          </Text>
          <Text style={texts.small}>05 Mar, 2026</Text>
        </ListCard>
        <ListCard isRow onPress={nothing}>
          <Image source={bookIcon} style={{width: 46, height: 46}} />
          <View style={{flex: 1}}>
            <Text style={texts.name}>Mathematics</Text>
            <Text style={texts.detail}>Chapter 4, fractions</Text>
          </View>
          <Text style={texts.link}>View</Text>
        </ListCard>
        <ListCard
          edge={Colors.themeSuccess}
          header={
            <>
              <Text style={texts.fact}>Receipt 2043</Text>
              <StatusChip text="Paid" colours={chipColours.good} />
            </>
          }
          footer={
            <>
              <Text style={texts.small}>Paid online on 05 Mar, 2026</Text>
              <Text style={texts.link}>Download</Text>
            </>
          }
        >
          <Text style={texts.label}>Term 2, April to September</Text>
          <Text style={texts.figure}>₹ 12,400</Text>
        </ListCard>
      </Sample>
      <Sample name="StatusChip: chipColours">
        <View style={{flexDirection: 'row', gap: 10}}>
          {Object.entries(chipColours).map(([name, colours]) => (
            <StatusChip key={name} text={name} colours={colours} />
          ))}
        </View>
      </Sample>
      <Sample name="ProgressBar: 0, 45, 100 %">
        <View style={{gap: 12}}>
          <ProgressBar value={0} />
          <ProgressBar value={0.45} label="Syllabus" />
          <ProgressBar value={1} height={4} colour={Colors.themeSuccess} />
        </View>
      </Sample>
      <Sample name="ProgressRing: 0, 3, 86, 100 %">
        <View style={{flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 14}}>
          <ProgressRing value={0} size={60} thickness={6} />
          <ProgressRing value={0.03} size={60} thickness={6} />
          <ProgressRing value={0.86} label="Attendance">
            <Text style={texts.heading}>86%</Text>
          </ProgressRing>
          <ProgressRing value={1} size={60} thickness={6} colour={Colors.themeSuccess}>
            <Image source={calendarIcon} style={{width: 20, height: 20}} />
          </ProgressRing>
        </View>
      </Sample>
      <Sample isWide name="DayStrip: weekdays, a week, a month">
        <DayStrip isWeekly days={weekOf(dayjs())} chosen={day} onChoose={setDay} />
        <DayStrip days={weekOf(dayjs())} chosen={day} onChoose={setDay} />
        <DayStrip days={monthOf(dayjs())} chosen={day} onChoose={setDay} />
      </Sample>
      <Sample name="ChipGrid">
        <ChipGrid choices={monthNames} isChosen={name => name === month} onChoose={setMonth} />
      </Sample>
      <Sample name="ChipGrid, several">
        <ChipGrid
          multiple
          columns={4}
          choices={classes}
          isChosen={name => marked.includes(name)}
          onChoose={name =>
            setMarked(
              marked.includes(name) ? marked.filter(one => one !== name) : [...marked, name],
            )
          }
        />
      </Sample>
    </SamplePage>
  );
}
