import {StyleSheet, Text} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {PersonLine} from '@/components/lists/PersonLine';
import {FoldingText} from '@/components/text/FoldingText';
import {IconText} from '@/components/text/IconText';
import type {StaffInspection} from '@/contract/stafftools';
import {formatDay} from '@/lib/dates';
import {chipColours, paleColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

/** The bands of the cards in turn; their letters are dark enough to read. */
const bands = [
  {fill: paleColours.info, text: chipColours.info.color},
  {fill: paleColours.open, text: Colors.primaryText},
  {fill: paleColours.waiting, text: chipColours.waiting.color},
  {fill: paleColours.good, text: chipColours.good.color},
];

type Props = {inspection: StaffInspection; place: number};

/** What somebody has observed, and where a long remark can be read whole. */
export const InspectionCard = ({inspection, place}: Props) => {
  const {inspectiontype, remarks = '', creationdate, inspectedby, image_path} = inspection;
  const {fill, text} = bands[place % bands.length]!;
  return (
    <ListCard
      headerColour={fill}
      header={
        <Text style={[styles.type, {color: text}]}>Inspections: {inspectiontype || 'NA'}</Text>
      }
      footer={<PersonLine name={inspectedby} photo={image_path} />}
    >
      <FoldingText text={remarks} lines={3} shortest={100} less="Read less" style={texts.body} />
      <IconText icon={calendarIcon}>{formatDay(creationdate, 'DD MMM, YY', 'NA')}</IconText>
    </ListCard>
  );
};

const styles = StyleSheet.create({type: {...texts.name, flex: 1}});
