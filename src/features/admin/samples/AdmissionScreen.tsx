import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';

import downIcon from '@/Assets/Images/CommonIcon/down_icon.png';
import filterIcon from '@/Assets/Images/filterSecondaryIcon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {BlueHeader} from '@/components/headers/BlueHeader';
import {TabRow} from '@/components/lists/TabRow';
import {SampleNote} from '@/components/states/SampleNote';
import {IconText} from '@/components/text/IconText';
import type {ScreenProps} from '@/navigation/params';
import {groundColours} from '@/styling/colours';
import {globalStyles} from '@/styling/shared';
import {getColor} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {AdmissionFilter} from './AdmissionFilter';
import {days, statuses, summary, values} from './admissionSamples';

/** A sample of the admissions in figures. */
export default function AdmissionScreen({navigation}: ScreenProps<'AdmissionScreen'>) {
  const {width} = useWindowDimensions();
  const [view, setView] = useState(1);
  const [shown, show] = useState<'filter' | 'calendar'>();
  return (
    <View style={globalStyles.page}>
      <BlueHeader heading="Admission" navigation={navigation} />
      <ScrollView contentContainerStyle={styles.page}>
        <SampleNote />
        <IconText icon={downIcon} textStyle={texts.fact} style={styles.year}>
          2019-2020
        </IconText>
        <Text accessibilityRole="header" style={styles.heading}>
          Today's Admission Status
        </Text>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tiles}
        >
          {statuses.map(([count, label], index) => (
            <View
              key={label}
              style={[
                styles.tile,
                {minWidth: width / 3.8, backgroundColor: getColor(index).backgroundColor},
              ]}
            >
              <Text style={styles.count}>{count}</Text>
              <Text style={styles.label}>{label}</Text>
            </View>
          ))}
        </ScrollView>
        <TabRow tabs={['Chart View', 'Table View']} selected={view} onSelect={setView} />
        <View style={styles.line}>
          <Text accessibilityRole="header" style={texts.heading}>
            Admission Info
          </Text>
          <PictureButton name="Filter" source={filterIcon} onPress={() => show('filter')} />
        </View>
        <ScrollView horizontal contentContainerStyle={styles.table}>
          {days.map((day, column) => (
            <View key={day} style={styles.column}>
              <Text style={[texts.value, styles.cell, styles.band]}>{day}</Text>
              {values.map((value, row) =>
                row ? (
                  <Text key={value} style={[styles.cell, column ? texts.fact : texts.label]}>
                    {value}
                  </Text>
                ) : (
                  <Pressable
                    key={value}
                    accessibilityRole="button"
                    onPress={() => navigation.navigate('AdmissionSummaryScreen')}
                  >
                    <Text style={[styles.cell, texts.link]}>{value}</Text>
                  </Pressable>
                ),
              )}
            </View>
          ))}
        </ScrollView>
        <View style={styles.summary}>
          {[['Admission Summary', 'Total'] as const, ...summary].map(([label, number], row) => (
            <View key={label} style={[styles.sum, !row && styles.band]}>
              <Text style={row ? texts.fact : texts.value}>{label}</Text>
              <Text style={texts.value}>{number}</Text>
            </View>
          ))}
        </View>
      </ScrollView>
      <AdmissionFilter shown={shown} show={show} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: {gap: 12, paddingBottom: 24},
  heading: {...texts.heading, marginHorizontal: 16},
  year: {
    alignSelf: 'flex-start',
    flexDirection: 'row-reverse',
    marginHorizontal: 16,
    padding: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.line,
  },
  tiles: {gap: 10, paddingHorizontal: 16},
  tile: {alignItems: 'center', gap: 8, padding: 10, borderRadius: 10},
  count: {
    ...texts.value,
    minWidth: 36,
    paddingVertical: 8,
    borderRadius: 18,
    textAlign: 'center',
    backgroundColor: Colors.white,
  },
  label: {...texts.fact, textAlign: 'center'},
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
  },
  table: {paddingHorizontal: 16},
  column: {minWidth: 84},
  cell: {padding: 12, textAlign: 'center', borderBottomWidth: 1, borderColor: Colors.line},
  band: {backgroundColor: groundColours.tableBand},
  summary: {marginHorizontal: 16, borderWidth: 1, borderRadius: 8, borderColor: Colors.line},
  sum: {flexDirection: 'row', justifyContent: 'space-between', padding: 12},
});
