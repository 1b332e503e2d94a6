import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';

import calendarIcon from '@/Assets/Images/calendar-theme-icon.png';
import headerPicture from '@/Assets/Images/leaveHeader.png';
import {AttachmentTile} from '@/components/files/AttachmentTile';
import {useFileViewer} from '@/components/files/useFileViewer';
import {CollapsibleHeaderLayout} from '@/components/headers/CollapsibleHeaderLayout';
import {StatusChip} from '@/components/lists/StatusChip';
import {DateTimeRow} from '@/components/text/DateTimeRow';
import {IconText} from '@/components/text/IconText';
import type {LeaveRecordEntry} from '@/contract/leave';
import {formatMoment} from '@/lib/dates';
import {readStoredFiles} from '@/lib/readStoredFiles';
import type {ScreenProps} from '@/navigation/params';
import {texts} from '@/styling/texts';
import {Colors} from '@/styling/variables';

import {coloursOf, decisionOf, longDay} from './leaveRecords';

const Block = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" style={texts.label}>
      {title}
    </Text>
    {children}
  </View>
);

const Moment = ({of}: {of?: string}) => <DateTimeRow date={longDay(of)} time={formatMoment(of)} />;

const Attachment = ({record}: {record: LeaveRecordEntry}) => {
  const {openFile, opening, viewer} = useFileViewer();
  const {leave_img_universalurl: name = '', filename = name, servingUrl, content_type} = record;
  const [file] = readStoredFiles({filename, servingUrl, content_type});
  return (
    <Block title="Attachment">
      <View style={styles.tile}>
        <AttachmentTile
          fileName={name}
          bannerSource={servingUrl}
          content_type={file?.type}
          isOpening={!!opening && opening === file?.url}
          onPress={() => file && void openFile(file)}
        />
      </View>
      {viewer}
    </Block>
  );
};

/** One leave of one of the staff, and what was decided. */
export default function LeaveRecordDetails({navigation, route}: ScreenProps<'LeaveRecordDetails'>) {
  const {item} = route.params;
  const decision = decisionOf(item.status);
  return (
    <CollapsibleHeaderLayout
      source={headerPicture}
      text3="Leave Record Detail"
      onPress={() => navigation.goBack()}
    >
      <View style={styles.page}>
        <View>
          <View style={styles.line}>
            <Text style={styles.name}>{item.employee_name}</Text>
            {item.status && <StatusChip text={item.status} colours={coloursOf(item.status)} />}
          </View>
          <Text style={texts.detail}>{item.employee_code}</Text>
        </View>
        <Block title="Leave Date">
          <View style={[styles.line, styles.wrapped]}>
            <IconText icon={calendarIcon} textStyle={texts.value}>
              From: {item.fromdate}
            </IconText>
            <Text style={texts.value}>To: {item.todate}</Text>
          </View>
        </Block>
        <Block title="Reason">
          <Text style={texts.body}>{item.reason}</Text>
        </Block>
        <Block title="Applied On">
          <Moment of={item.creation_date_time} />
        </Block>
        {decision && (
          <>
            <Block title={`${decision} On`}>
              <Moment of={item.approvalDate} />
            </Block>
            <Block title={`${decision} By`}>
              <Text style={texts.value}>{item.approval_name || 'N/A'}</Text>
            </Block>
            <Block title="Remarks">
              <Text style={texts.body}>{item.approve_reject_remarks || 'N/A'}</Text>
            </Block>
          </>
        )}
        {item.leave_img_universalurl ? <Attachment record={item} /> : null}
      </View>
    </CollapsibleHeaderLayout>
  );
}

const styles = StyleSheet.create({
  page: {gap: 18, padding: 20},
  line: {flexDirection: 'row', alignItems: 'center', gap: 20},
  wrapped: {flexWrap: 'wrap', columnGap: 20, rowGap: 0},
  name: {...texts.title, flex: 1, color: Colors.primaryText},
  block: {gap: 2},
  tile: {width: '50%', marginTop: 6},
});
