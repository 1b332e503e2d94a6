import {StyleSheet, Text, View} from 'react-native';

import minusIcon from '@/Assets/Images/CommonIcon/decrement_icon.png';
import plusIcon from '@/Assets/Images/CommonIcon/increment_icon.png';
import {PictureButton} from '@/components/forms/PictureButton';
import {mostGrowth} from '@/styling/responsive';
import {rowColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

export type LeaveTypeRow = {
  leave_type: string;
  /** the days that are left, with two digits */
  due_leave: string;
  /** the days to apply for */
  apply_leave_no: number;
};

type Props = {
  item: LeaveTypeRow;
  /** its place in the list, which gives it a colour */
  index: number;
  onPress: (count: number) => void;
};

const colours = [Colors.primary, rowColours.green, rowColours.red, '#C8BDFF'];

/** A type of leave with its days, and a stepper for how many of them to take. */
export const LeaveTypeItem = ({item, index, onPress}: Props) => {
  const {leave_type, due_leave, apply_leave_no} = item;
  return (
    <View style={styles.row}>
      <View style={[styles.badge, {backgroundColor: colours[index % colours.length]}]}>
        <Text maxFontSizeMultiplier={mostGrowth} style={styles.days}>
          {due_leave}
        </Text>
      </View>
      <View style={styles.texts}>
        <Text style={texts.name}>{leave_type}</Text>
        <Text style={texts.detail}>days available</Text>
      </View>
      <View style={styles.stepper}>
        <PictureButton
          name={`Less ${leave_type}`}
          source={minusIcon}
          size={14}
          onPress={() => onPress(apply_leave_no - 1)}
        />
        <Text maxFontSizeMultiplier={mostGrowth} style={styles.count}>
          {apply_leave_no}
        </Text>
        <PictureButton
          name={`More ${leave_type}`}
          source={plusIcon}
          size={14}
          onPress={() => onPress(apply_leave_no + 1)}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: `${Colors.borderColor}33`,
  },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  days: {...texts.name, color: Colors.white},
  texts: {flex: 1},
  stepper: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 36,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.primary,
  },
  count: {...texts.value, minWidth: 22, textAlign: 'center'},
});
