/*
 * Shows how many students the school has in the employee's current academic year, in two boxes and
 * a table. The chosen tab decides which of two wrapper components is mounted, and with it which
 * request runs. The wrapper's CountTable looks for a year first, and CountsOfYear then loads the
 * summary, from which the boxes and the table are both filled.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import {ReportTable} from '@/components/charts/ReportTable';
import {HeaderWithOutIcon} from '@/components/headers/HeaderWithOutIcon';
import {TabRow} from '@/components/lists/TabRow';
import {PageBody} from '@/components/states/PageBody';
import {useLoad} from '@/components/states/useLoad';
import type {StudentCountSummary} from '@/contract/admin';
import type {Id} from '@/contract/common';
import type {ScreenProps} from '@/navigation/params';
import {partOf} from '@/services/http/partOf';
import {useEmployee} from '@/Store/people';
import {globalStyles} from '@/styling/shared';

import {countTable} from './countTable';
import {CountView} from './CountView';
import {fetchStudentInfoClsWise, fetchStudentInfoSecWise} from './studentCountService';

/**
 * Both requests take a year and are read by the same reply contract, so the type of one stands for
 * either.
 */
type Request = typeof fetchStudentInfoClsWise;

const Counts = ({summary}: {summary: StudentCountSummary}) => (
  <>
    <CountView
      total_student={summary.total_student_count}
      inactive_student={summary.inactive_student_count}
    />
    <ReportTable {...countTable(summary)} />
  </>
);

/**
 * Split from CountTable because hooks can't be called conditionally: useLoad runs here, where a
 * year is certain.
 */
const CountsOfYear = ({request, year}: {request: Request; year: Id}) => {
  // The summary is the first entry of the reply's data. The year is the one dependency listed;
  // request isn't, so a different request needs a fresh mount.
  const load = useLoad(
    () => partOf(request({academicyearid: year}), ({data}) => data?.[0]),
    [year],
  );
  return (
    <PageBody
      {...load}
      inPlace
      contentContainerStyle={styles.page}
      empty={{message: 'No Data Found'}}
    >
      {summary => <Counts summary={summary} />}
    </PageBody>
  );
};

/** Without a school year there is nothing to ask for. */
const CountTable = ({request}: {request: Request}) => {
  const {currentacademicyearid: year} = useEmployee();
  // An undefined, empty or zero year ends here: both boxes appear without figures and no request
  // is sent.
  return year ? (
    <CountsOfYear request={request} year={year} />
  ) : (
    <ScrollView contentContainerStyle={styles.page}>
      <CountView />
    </ScrollView>
  );
};

/**
 * Two components rather than one with a changing prop: React sees another type when the tab
 * changes, unmounts the old table and mounts the new one, so its load starts afresh.
 */
const ClassWiseCountTable = () => <CountTable request={fetchStudentInfoClsWise} />;
const SectionWiseCountTable = () => <CountTable request={fetchStudentInfoSecWise} />;

/** For administrators: the students of the present year by class or section. Each choice asks anew. */
export default function StudentCount({navigation}: ScreenProps<'StudentCount'>) {
  const [tab, setTab] = useState(0);
  return (
    <View style={globalStyles.page}>
      <HeaderWithOutIcon text3="Student Count" onPress={navigation.goBack} />
      <TabRow tabs={['Class Wise', 'Section Wise']} selected={tab} onSelect={setTab} />
      {tab ? <SectionWiseCountTable /> : <ClassWiseCountTable />}
    </View>
  );
}

const styles = StyleSheet.create({page: {gap: 16, padding: 16}});
