/*
 * Draws one meeting as a pressable card, with class and date in the header and the venue text and
 * employee below. The screen passes the meeting with its place in the list, and that place alone
 * picks the colours of edge, icons and header. The card keeps no state and hands each press to its
 * caller.
 */
import {StyleSheet, Text, View} from 'react-native';

import boardIcon from '@/Assets/Images/CommonIcon/board_blue_icon.png';
import calendarIcon from '@/Assets/Images/CommonIcon/ptm_calendar_icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {IconText} from '@/components/text/IconText';
import type {PtmRecord} from '@/contract/meetings';
import {GetMonth} from '@/lib/dates';
import {shade} from '@/styling/schoolColour';
import {StatusPalette} from '@/styling/statusColours';
import {texts} from '@/styling/texts';

/** They only tell neighbours apart. */
const looks = [
  {colour: StatusPalette.blue, ground: shade('#f5fcff')},
  {colour: StatusPalette.reject_outline_color, ground: '#fef3f3'},
  {colour: StatusPalette.approved_outline_color, ground: '#fefffe'},
] as const;

type Props = {meeting: PtmRecord; place: number; onPress: () => void};

/** One meeting with the parents of a section. */
export const PTMCard = ({meeting, place, onPress}: Props) => {
  // The remainder repeats the three looks down the list: places 0, 1 and 2 take them in order, and
  // place 4 gives 4 % 3 = 1, the second look again. Place must be a whole number from 0 up,
  // because a negative one would find no entry and the destructuring would throw.
  const {colour, ground} = looks[place % looks.length]!;
  // The default covers only an undefined `classsection`; without it the header would read "Class:
  // undefined".
  const {classsection = '', ptmdate, ptmvenue, imagefilepath, employeename} = meeting;
  return (
    <ListCard
      onPress={onPress}
      edge={colour}
      headerColour={ground}
      header={
        <View style={styles.header}>
          <IconText icon={boardIcon} tintColor={colour} textStyle={texts.value}>
            {`Class: ${classsection}`}
          </IconText>
          <IconText icon={calendarIcon} tintColor={colour} textStyle={texts.fact}>
            {GetMonth(ptmdate, 'DDMM,YY')}
          </IconText>
        </View>
      }
    >
      <Text style={texts.body}>
        <Text style={texts.label}>Description: </Text>
        {ptmvenue}
      </Text>
      <View style={styles.teacher}>
        <ProfileImageView
          image_url={imagefilepath}
          imageHeight={24}
          imageWidth={24}
          borderRadius={2.5}
        />
        <Text style={[texts.fact, styles.name]}>{employeename}</Text>
      </View>
    </ListCard>
  );
};

const styles = StyleSheet.create({
  // large letters put the date below
  header: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 12,
  },
  teacher: {flexDirection: 'row', alignItems: 'center', gap: 8},
  name: {flexShrink: 1},
});
