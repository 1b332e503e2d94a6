import {StyleSheet, Text} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {PersonLine} from '@/components/lists/PersonLine';
import {StatusChip} from '@/components/lists/StatusChip';
import {FoldingText} from '@/components/text/FoldingText';
import {IconText} from '@/components/text/IconText';
import type {RemarkRecord} from '@/contract/progress';
import {formatDay} from '@/lib/dates';
import {groundColours} from '@/styling/colours';
import {statusFills} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

const positive = {edge: '#5AD84C', band: '#8AE3801A', chip: {color: '#1F7A14'}};
const negative = {
  edge: statusFills.bad,
  band: `${groundColours.runningHead}80`,
  chip: {color: '#C4232F'},
};

/** A remark under its category, or, in the staff's own list, under the teacher who wrote it. */
export const RemarkCard = ({remark, isStaff}: {remark: RemarkRecord; isStaff?: boolean}) => {
  const {remarktype, category, remarks, remarksdate} = remark;
  const look = remarktype === 'Positive' ? positive : negative;
  const teacher = <PersonLine name={remark.createdby} photo={remark.image_path} />;
  const heading = <Text style={[texts.name, styles.name]}>{category}</Text>;
  const chip = {...look.chip, borderColor: look.edge, backgroundColor: Colors.white};
  return (
    <ListCard
      edge={look.edge}
      headerColour={look.band}
      header={
        <>
          {isStaff ? teacher : heading}
          {remarktype ? <StatusChip text={remarktype} colours={chip} /> : null}
        </>
      }
      footer={
        <>
          {!isStaff && teacher}
          <IconText icon={calendarIcon}>
            {isStaff ? formatDay(remarksdate, 'DD MMM, YYYY', 'N/A') : remarksdate}
          </IconText>
        </>
      }
    >
      {isStaff && heading}
      <FoldingText text={remarks || 'NA'} shortest={100} more="Read More" less="Read Less" />
    </ListCard>
  );
};

const styles = StyleSheet.create({
  name: {flexShrink: 1},
});
