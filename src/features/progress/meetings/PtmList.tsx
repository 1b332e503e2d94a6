import {StyleSheet, Text} from 'react-native';

import noMeetings from '@/Assets/Images/CommonIcon/ptm_no_data_found.png';
import headerPicture from '@/Assets/Images/ptmHeader.png';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {ListCard} from '@/components/lists/ListCard';
import {BodyState} from '@/components/states/BodyState';
import {useLoad} from '@/components/states/useLoad';
import {useReloadIfOld} from '@/components/states/useReloadIfOld';
import {LabelValue} from '@/components/text/LabelValue';
import {LinkText} from '@/components/text/LinkText';
import {returnTo} from '@/navigation/container';
import type {ScreenProps} from '@/navigation/params';
import {useAppDispatch} from '@/Store/hooks';
import {studentPtm} from '@/Store/slices/studentPtm';
import {texts} from '@/styling/texts';

import {meetingRows} from './meetingRows';
import {fetchStudentPtm} from './studentPtmService';

const empty = {
  imgSource: noMeetings,
  heading: 'Ptm Data Not Found!',
  subheading: 'What you are looking for has not been added yet , so please check back soon',
};

/** The meetings of parents and teachers about the student. */
export default function PtmList({navigation}: ScreenProps<'PtmList'>) {
  const dispatch = useAppDispatch();
  const {data, ...load} = useLoad(fetchStudentPtm, [], reply => {
    dispatch(studentPtm.actions.setPtm(reply.data?.ptm_details_list ?? []));
    dispatch(studentPtm.actions.setAttendByList(reply.data?.ptmattendbylist ?? []));
  });
  useReloadIfOld(load.reload);
  const rows = data ? meetingRows(data) : [];
  return (
    <CollapsibleHeaderLayout
      source={headerPicture}
      text3="PTM"
      onPress={() => returnTo('Dashboard')}
    >
      {rows.length ? (
        <>
          <Text style={[texts.heading, styles.heading]}>Meeting&apos;s History</Text>
          {rows.map((row, place) => (
            <ListCard
              key={place}
              footer={
                <LinkText
                  text="Read More"
                  role="button"
                  onPress={() =>
                    navigation.navigate('PtmDetails', {
                      teacherRemark: row.teacher_remark,
                      parentRemark: row.parent_remark,
                      recomandation: row.recommendation,
                      attenderName: row.attenderName,
                    })
                  }
                  style={styles.more}
                />
              }
            >
              <LabelValue label="Attended by :" value={row.attenderName} missing="" />
              <Text numberOfLines={2} style={texts.body}>
                <Text style={texts.label}>Teacher Remarks: </Text>
                {row.teacher_remark}
              </Text>
              <Text numberOfLines={2} style={texts.body}>
                <Text style={texts.label}>Parents Remarks: </Text>
                {row.parent_remark}
              </Text>
            </ListCard>
          ))}
        </>
      ) : (
        <BodyState {...load} empty={empty} />
      )}
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  heading: {marginTop: 16, marginHorizontal: 16},
  more: {marginVertical: 0},
});
