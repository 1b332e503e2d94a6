import {Pressable, StyleSheet, Text, View} from 'react-native';

import {PersonRow} from '@/components/lists/PersonRow';
import type {EmployeeRecord} from '@/contract/employee';
import type {StaffAttendanceMonth} from '@/contract/staffAttendance';
import {mostGrowth} from '@/styling/responsive';
import {statusFills} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {counters, twoDigits} from './staffDays';

type ClockInProps = {employee: EmployeeRecord; onClockIn: () => void};

/** Whose month it is, and the button that begins the day. */
export const ClockInCard = ({employee, onClockIn}: ClockInProps) => (
  <PersonRow
    image_url={employee.image_path}
    name={employee.name ?? ''}
    lines={[String(employee.employeeId ?? '')]}
    right={
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Clock-In"
        onPress={onClockIn}
        style={({pressed}) => [styles.clockIn, pressed && styles.pressed]}
      >
        <View style={styles.disc}>
          <Text maxFontSizeMultiplier={mostGrowth} style={texts.value}>
            IN
          </Text>
        </View>
        <Text style={texts.small}>Clock-In</Text>
      </Pressable>
    }
  />
);

/** How often each status stands in the month; zeros until it has arrived. */
export const MonthCounters = ({month, busy}: {month?: StaffAttendanceMonth; busy: boolean}) => (
  <View style={styles.tiles}>
    {counters.map(({name, count, colour}) => {
      const number = twoDigits(month ? month[count] : busy ? 0 : undefined);
      return (
        <View
          key={name}
          accessible
          accessibilityLabel={`${name}: ${number}`}
          style={[styles.tile, {backgroundColor: colour}]}
        >
          <Text maxFontSizeMultiplier={mostGrowth} style={styles.number}>
            {number}
          </Text>
          <Text maxFontSizeMultiplier={mostGrowth} style={styles.name}>
            {name}
          </Text>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  clockIn: {alignItems: 'center', gap: 4, paddingHorizontal: 6},
  pressed: {opacity: 0.6},
  disc: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: statusFills.good,
  },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    padding: 16,
    borderBottomWidth: 1,
    borderColor: Colors.line,
  },
  tile: {
    // three in a row, whatever the phone's width
    flexBasis: '30%',
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 60,
    paddingVertical: 8,
    paddingHorizontal: 6,
    borderRadius: 8,
  },
  number: texts.title,
  name: {...texts.fact, textAlign: 'center'},
});
