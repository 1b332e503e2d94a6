import {useState} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import result1 from '@/Assets/Images/Result/result1.png';
import result2 from '@/Assets/Images/Result/result2.png';
import result4 from '@/Assets/Images/Result/result4.png';
import noResults from '@/Assets/Images/syllbusNotFound.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListCard} from '@/components/lists/ListCard';
import {ShowAlert} from '@/components/popups/ShowAlert';
import {YearSheet} from '@/components/popups/YearSheet';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import {IconText} from '@/components/text/IconText';
import type {Id} from '@/contract/common';
import type {ResultRecord} from '@/contract/progress';
import {activeSession} from '@/lib/activeSession';
import {formatDay} from '@/lib/dates';
import {sameId} from '@/lib/sameId';
import type {ScreenProps} from '@/navigation/params';
import {openAddress} from '@/platform/openAddress';
import {getDomain} from '@/services/http/apiClient';
import {joined} from '@/services/http/createClient';
import {useAppSelector} from '@/Store/hooks';
import {useStudent} from '@/Store/people';
import {result} from '@/Store/slices/result';
import {globalStyles} from '@/styling/shared';
import {subjectTints} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

import {fetchResult} from './resultService';

const pictures = [result1, result2, result4, result1];

const ResultCard = ({report, index}: {report: ResultRecord; index: number}) => {
  const domain = useAppSelector(getDomain);
  const open = async () => {
    if (!report.report || !(await openAddress(joined(domain, report.report)))) {
      ShowAlert('This report cannot be opened.');
    }
  };
  return (
    <ListCard
      onPress={() => void open()}
      style={[styles.card, {backgroundColor: subjectTints[index % 4]}]}
    >
      <Text style={texts.name}>{report.reportname}</Text>
      <IconText icon={calendarIcon}>{formatDay(report.publishdate, 'DD MMM, YY')}</IconText>
      <Image source={pictures[index % 4]} resizeMode="contain" style={styles.picture} />
    </ListCard>
  );
};

/** The reports of one school year. */
export default function ResultScreen({navigation}: ScreenProps<'ResultScreen'>) {
  const {studentprofileid, academicyear_array} = useStudent();
  const years = academicyear_array ?? [];
  const current: Id = activeSession(years)?.id ?? -1;
  const [chosen, setChosen] = useState<Id>();
  const [isChoosing, setIsChoosing] = useState(false);
  const toggleYears = () => setIsChoosing(!isChoosing);
  const year = chosen ?? current;
  const load = useStoredList({
    request: () => fetchResult(studentprofileid, year),
    rowsOf: reply => reply.data?.resultdata ?? [],
    stored: state => state.result.resultData,
    store: result.actions.setResult,
    deps: [year],
    keeps: sameId(year, current),
  });
  return (
    <View style={globalStyles.page}>
      <ActionHeader
        heading={useFeatureTitle('results', 'Results')}
        navigation={navigation}
        onFilterPress={toggleYears}
      />
      {load.hasRows && <Text style={[texts.heading, styles.heading]}>All Results</Text>}
      <ListBody
        {...load}
        key={year}
        renderRow={(report, index) => <ResultCard report={report} index={index} />}
        empty={{
          imgSource: noResults,
          heading: 'Result Not Found!',
          subheading: 'What you are looking for has not been added yet, so check back soon',
        }}
      />
      <YearSheet
        isModalVisible={isChoosing}
        toggleModal={toggleYears}
        years={years}
        year={year}
        setYear={setChosen}
        reload={load.reload}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: {marginTop: 16, marginHorizontal: 16, marginBottom: 4},
  card: {minHeight: 104, paddingRight: 96},
  picture: {position: 'absolute', right: 8, bottom: 8, width: 76, height: 76},
});
