import {useState, type ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import nobody from '@/Assets/Images/E-connect/EconnectNDF.png';
import {PersonRow} from '@/components/lists/PersonRow';
import {TabRow} from '@/components/lists/TabRow';
import type {BodyStateProps} from '@/components/states/BodyState';
import {ListBody} from '@/components/states/ListBody';
import type {HomeworkStudentStatus} from '@/contract/coursework';
import {globalStyles} from '@/styling/shared';
import {texts} from '@/styling/texts';

export const noData = {message: 'No Data Found', icon: nobody};

type Props = {
  header: ReactNode;
  load?: BodyStateProps;
  rows: readonly HomeworkStudentStatus[];
  /** stands beside a pupil who has not seen it */
  unseenNote?: string;
};

/** The pupils of a homework on two tabs: who has seen it, and who has not. */
export const SeenList = ({header, load, rows, unseenNote}: Props) => {
  const [tab, setTab] = useState(0);
  const isSeen = tab === 0;
  const wanted = isSeen ? 'Seen' : 'Not Seen';
  return (
    <View style={globalStyles.page}>
      {header}
      <TabRow tabs={['Seen', 'Unseen']} selected={tab} onSelect={setTab} />
      <ListBody
        {...load}
        key={tab}
        inPlace
        rows={rows.filter(({seen_status}) => seen_status === wanted)}
        hasRows={rows.length > 0}
        renderRow={({studentname = '', studentimage, seendatetime}) => (
          <PersonRow
            image_url={studentimage}
            name={studentname}
            lines={[isSeen ? seendatetime : undefined]}
            right={!isSeen && unseenNote ? <Text style={styles.note}>{unseenNote}</Text> : null}
          />
        )}
        empty={noData}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  note: texts.link,
});
