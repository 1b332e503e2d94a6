import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import {ListCard} from '@/components/lists/ListCard';
import {ProfileImageView} from '@/components/lists/ProfileImageView';
import {StatusChip, type ChipColours} from '@/components/lists/StatusChip';
import {IconText} from '@/components/text/IconText';
import {formatDay} from '@/lib/dates';
import {groundColours} from '@/styling/colours';
import {chipColours} from '@/styling/statusColours';
import {texts} from '@/styling/texts';
import {useLargeLetters} from '@/styling/useLargeLetters';
import {Colors} from '@/styling/variables';

/** Who asks for which days, in whichever record it stands. */
export type LeaveShown = {
  name?: string;
  photo?: string;
  /** "Enrollment no: GV-1001" */
  idLine: string;
  statusname?: string;
  colours?: ChipColours;
  title?: string;
  /** "3 Days" */
  length: string;
  fromdate?: string;
  todate?: string;
  /** what the days are called */
  dateLabel: string;
};

type Props = {
  leave: LeaveShown;
  onPress?: () => void;
  /** beside the status */
  action?: ReactNode;
  footer?: ReactNode;
  /** what stands under the days */
  children: ReactNode;
};

/** The blanks are such that no line ends within a day. */
const shown = (day?: string) => formatDay(day, 'DD\u00a0MMM,\u00a0YY');

/** A request for leave as those see it who decide on it, and the staff's own. */
export const LeaveCard = ({leave, onPress, action, footer, children}: Props) => {
  const isLarge = useLargeLetters();
  const chip = leave.statusname ? (
    // its pale ground is for white, not for the blue of the head
    <View style={[styles.status, isLarge && styles.start]}>
      <StatusChip text={leave.statusname} colours={leave.colours} />
    </View>
  ) : null;
  return (
    <ListCard
      onPress={onPress}
      headerColour={groundColours.leaveHead}
      header={
        <>
          <ProfileImageView image_url={leave.photo} imageHeight={46} imageWidth={46} />
          <View style={styles.person}>
            <Text numberOfLines={isLarge ? 2 : 1} style={texts.name}>
              {leave.name}
            </Text>
            <Text numberOfLines={2} style={texts.detail}>
              {leave.idLine}
            </Text>
            {isLarge && chip}
          </View>
          {!isLarge && chip}
          {action}
        </>
      }
      footer={footer}
    >
      <View style={[styles.row, isLarge && styles.column]}>
        <Text numberOfLines={isLarge ? 2 : 1} style={[texts.name, !isLarge && styles.title]}>
          {leave.title}
        </Text>
        <StatusChip text={leave.length} colours={chipColours.info} />
      </View>
      {leave.fromdate && (
        <>
          <Text style={texts.label}>{leave.dateLabel}</Text>
          <IconText icon={calendarIcon} textStyle={texts.value}>
            {`${shown(leave.fromdate)} to ${shown(leave.todate)}`}
          </IconText>
        </>
      )}
      {children}
    </ListCard>
  );
};

/** What was given as the reason, under its heading; staff need not give any. */
export const LeaveReason = ({reason, children}: {reason?: string; children: ReactNode}) =>
  reason ? (
    <>
      <Text style={styles.reason}>Reason</Text>
      {children}
    </>
  ) : null;

const styles = StyleSheet.create({
  person: {flex: 1, gap: 2},
  status: {borderRadius: 20, backgroundColor: Colors.white},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  column: {flexDirection: 'column', alignItems: 'flex-start', gap: 6},
  title: {flex: 1},
  start: {alignSelf: 'flex-start'},
  reason: {...texts.label, marginTop: 4, color: Colors.primaryText},
});
