import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {GroupedBarChart} from '@/components/charts/GroupedBarChart';
import {ReportTable} from '@/components/charts/ReportTable';
import {PrimaryButton} from '@/components/forms/PrimaryButton';
import {SampleNote} from '@/components/states/SampleNote';
import {IconText} from '@/components/text/IconText';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {sampleChart, sampleTable} from './attendanceSamples';

/** Groups of bars over sample figures. */
export const AttendanceChart = () => (
  <>
    <SampleNote />
    <View style={styles.content}>
      <GroupedBarChart chartData={sampleChart} height={220} />
    </View>
  </>
);

const AttendanceTable = () => (
  <>
    <SampleNote />
    <View style={styles.content}>
      <View style={styles.line}>
        <Text accessibilityRole="header" style={texts.heading}>
          Attendance Status
        </Text>
        <IconText icon={calendarIcon} textStyle={texts.fact}>
          {sampleTable.range}
        </IconText>
      </View>
      <ReportTable columns={sampleTable.columns} rows={sampleTable.rows} columnWidth={100} />
    </View>
  </>
);

const views = {'Chart View': AttendanceChart, 'Table View': AttendanceTable};
type ViewName = keyof typeof views;

/** The staff's attendance by department, as a chart or as a table. */
export const DepartmentReport = () => {
  const [shown, setShown] = useState<ViewName>('Chart View');
  const Shown = views[shown];
  return (
    <>
      <View style={styles.buttons}>
        {(Object.keys(views) as ViewName[]).map(name => (
          <PrimaryButton
            key={name}
            buttonTitle={name}
            onPress={() => setShown(name)}
            buttonStyle={[styles.button, name !== shown && styles.other]}
            buttonTextStyle={name !== shown && styles.otherText}
          />
        ))}
      </View>
      <Shown />
    </>
  );
};

const styles = StyleSheet.create({
  buttons: {flexDirection: 'row', gap: 12, padding: 16},
  button: {flex: 1, borderWidth: 1, borderColor: Colors.primary},
  other: {backgroundColor: Colors.white},
  otherText: {color: Colors.primaryText},
  content: {gap: 12, padding: 16},
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
});
