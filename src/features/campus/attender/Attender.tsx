import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import noAttenders from '@/Assets/Images/CommonIcon/ptm_no_data_found.png';
import classIcon from '@/Assets/Images/CommonIcon/board_blue_icon.png';
import {ActionHeader} from '@/components/headers/ActionHeader';
import {ListBody} from '@/components/states/ListBody';
import {useFeatureTitle} from '@/components/states/useFeatureTitle';
import {useStoredList} from '@/components/states/useStoredList';
import type {AttenderRecord} from '@/contract/campus';
import type {ScreenProps} from '@/navigation/params';
import {useStudent} from '@/Store/people';
import {attenders} from '@/Store/slices/attenders';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {FactLine} from '../FactLine';
import {AttenderCard, CodeCard, LargePhoto, PhotoButton} from './AttenderCards';
import {fetchAttender} from './attenderService';

/** Who may fetch the student from school, each with the code that the gate scans. */
export default function Attender({navigation}: ScreenProps<'Attender'>) {
  const {studentname = '', studentimage, enrollmentno, classname} = useStudent();
  const load = useStoredList({
    request: fetchAttender,
    rowsOf: reply => reply.data?.studentdataarray ?? [],
    stored: state => state.attenders.attenderData,
    store: attenders.actions.setattenders,
  });
  const isKnown = load.hasRows || (!load.busy && !load.failure);
  const [photo, setPhoto] = useState('');
  const [shown, setShown] = useState<AttenderRecord>();
  return (
    <View style={globalStyles.page}>
      <ActionHeader heading={useFeatureTitle('attender')} navigation={navigation} />
      <ListBody
        {...load}
        head={
          <>
            <View style={styles.student}>
              <PhotoButton address={studentimage} name={studentname} onOpen={setPhoto} />
              <View style={styles.facts}>
                <Text style={texts.heading}>{studentname}</Text>
                <Text style={texts.detail}>Admission No : {enrollmentno || 'NA'}</Text>
                <FactLine icon={classIcon} label="Class : " value={classname} />
              </View>
            </View>
            <Text accessibilityRole="header" style={styles.heading}>
              Attender List{isKnown && ` (${load.rows.length})`}
            </Text>
          </>
        }
        renderRow={attender => (
          <AttenderCard attender={attender} onPhoto={setPhoto} onCode={() => setShown(attender)} />
        )}
        empty={{
          imgSource: noAttenders,
          heading: 'Attender Data Not Found!',
          subheading: 'What you are looking for has not been added yet, so check back soon',
          searchNotFoundPageStyle: styles.empty,
        }}
      />
      {shown && <CodeCard attender={shown} onClose={() => setShown(undefined)} />}
      {photo !== '' && <LargePhoto address={photo} onClose={() => setPhoto('')} />}
    </View>
  );
}

const styles = StyleSheet.create({
  student: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    backgroundColor: Colors.tint,
  },
  facts: {flex: 1, gap: 2},
  heading: {...texts.heading, marginTop: 16, marginHorizontal: 16},
  empty: {minHeight: 480},
});
